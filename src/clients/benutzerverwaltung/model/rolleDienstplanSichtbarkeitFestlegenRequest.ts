// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleDienstplanSichtbarkeitFestlegenRequest = Record<string, unknown>;
