// Generated from api/incidents.yaml by "npm run generate".
export type FunktionsbereichAbteilung = Record<string, unknown>;
