// Generated from api/incidents.yaml by "npm run generate".
export type IncidentsFunktionsbereichAbteilungRequest = Record<string, unknown>;
