// Generated from api/kommunikation.yaml by "npm run generate".
export type Funktionsbereich = Record<string, unknown>;
