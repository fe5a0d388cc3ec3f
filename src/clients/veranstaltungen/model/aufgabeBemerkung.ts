// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeBemerkung {
  bemerkung: string;
}
