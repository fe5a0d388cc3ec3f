// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FehlerBeschreibung {
  beschreibung: string;
}
