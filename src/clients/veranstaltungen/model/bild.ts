// Generated from api/veranstaltungen.yaml by "npm run generate".
export type Bild = Record<string, unknown>;
