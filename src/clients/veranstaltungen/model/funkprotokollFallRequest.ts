// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunkprotokollFallRequest {
  fall_id?: string | null;
  veranstaltung_id: string;
  titel?: string | null;
  zeitpunkt_utc: string;
  erinnerung_in_minuten?: number | null;
  erinnerung_zeitpunkt_utc?: string | null;
}
