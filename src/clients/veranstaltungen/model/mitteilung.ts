// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Mitteilung {
  mitteilung_id: string;
  absender?: string | null;
  empfaenger_text?: string | null;
  text?: string | null;
  zeitpunkt_utc?: string | null;
}
