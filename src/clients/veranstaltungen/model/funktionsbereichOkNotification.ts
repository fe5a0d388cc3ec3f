// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunktionsbereichOkNotification {
  funktionsbereich_titel: string;
  veranstaltung_titel: string;
}
