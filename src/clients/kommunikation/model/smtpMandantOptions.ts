// Generated from api/kommunikation.yaml by "npm run generate".
export type SmtpMandantOptions = Record<string, unknown>;
