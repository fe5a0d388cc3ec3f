// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeErinnerungNotification {
  aufgabe_titel: string;
  funktionsbereich_titel: string;
  checkliste_titel: string;
}
