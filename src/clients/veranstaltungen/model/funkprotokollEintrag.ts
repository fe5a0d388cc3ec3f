// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunkprotokollEintrag {
  eintrag_id: string;
  fall_id: string;
  melder: string;
  text: string;
  melde_zeitpunkt_utc: string;
}
