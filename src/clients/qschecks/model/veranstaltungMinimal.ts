// Generated from api/qschecks.yaml by "npm run generate".
export type VeranstaltungMinimal = Record<string, unknown>;
