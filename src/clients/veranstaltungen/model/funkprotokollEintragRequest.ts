// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunkprotokollEintragRequest {
  fall_id?: string | null;
  eintrag_id: string;
  veranstaltung_id: string;
  melde_zeitpunkt_utc?: string | null;
  melder?: string | null;
  text?: string | null;
  zeitpunkt_utc: string;
}
