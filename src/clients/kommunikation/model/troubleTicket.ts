// Generated from api/kommunikation.yaml by "npm run generate".

export interface TroubleTicket {
  troubleticket_id: string;
  text?: string | null;
  empfaenger_text?: string | null;
  zeitpunkt_utc?: string | null;
}
