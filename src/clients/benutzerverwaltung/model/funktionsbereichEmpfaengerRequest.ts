// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichEmpfaengerRequest = Record<string, unknown>;
