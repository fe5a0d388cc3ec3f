// Generated from api/veranstaltungen.yaml by "npm run generate".
export type MandantInfo = Record<string, unknown>;
