// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichAdminBenutzer = Record<string, unknown>;
