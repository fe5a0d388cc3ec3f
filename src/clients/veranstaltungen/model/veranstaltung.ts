// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Veranstaltung {
  veranstaltung_id: string;
  titel: string;
  typ_bezeichnung?: string | null;
  beginn_utc?: string | null;
}
