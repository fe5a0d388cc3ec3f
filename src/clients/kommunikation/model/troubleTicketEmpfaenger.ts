// Generated from api/kommunikation.yaml by "npm run generate".
export type TroubleTicketEmpfaenger = Record<string, unknown>;
