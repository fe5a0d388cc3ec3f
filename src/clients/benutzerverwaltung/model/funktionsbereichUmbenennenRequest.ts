// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichUmbenennenRequest = Record<string, unknown>;
