// Generated from api/incidents.yaml by "npm run generate".
export type BenutzerTelefon = Record<string, unknown>;
