// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type Funktionsbereich = Record<string, unknown>;
