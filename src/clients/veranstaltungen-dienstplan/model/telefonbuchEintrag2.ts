// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

export interface TelefonbuchEintrag2 {
  nummer: string;
  bezeichnung: string;
}
