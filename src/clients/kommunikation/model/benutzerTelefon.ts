// Generated from api/kommunikation.yaml by "npm run generate".
export type BenutzerTelefon = Record<string, unknown>;
