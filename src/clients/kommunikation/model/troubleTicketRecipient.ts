// Generated from api/kommunikation.yaml by "npm run generate".

export interface TroubleTicketRecipient {
  name: string;
  empfaenger: unknown[];
}
