// Generated from api/api.yaml by "npm run generate".
export type BenutzerTelefon = Record<string, unknown>;
