// Generated from api/kommunikation.yaml by "npm run generate".
export type VeranstaltungsTyp = Record<string, unknown>;
