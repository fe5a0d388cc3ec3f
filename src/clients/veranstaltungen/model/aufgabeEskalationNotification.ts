// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeEskalationNotification {
  aufgabe_titel: string;
  funktionsbereich_titel: string;
  checkliste_titel: string;
  eskalation_zeitpunkt_utc: string;
}
