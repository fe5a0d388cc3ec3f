// Generated from api/kommunikation.yaml by "npm run generate".

export interface TroubleTicketSendenRequest {
  betreff: string;
  empfaenger: unknown[];
  image_upload_ids: string[];
  text: string;
  troubleticket_id: string;
  zeitpunkt_utc: string;
}
