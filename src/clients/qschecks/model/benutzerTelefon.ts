// Generated from api/qschecks.yaml by "npm run generate".
export type BenutzerTelefon = Record<string, unknown>;
