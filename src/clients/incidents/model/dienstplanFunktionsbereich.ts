// Generated from api/incidents.yaml by "npm run generate".
export type DienstplanFunktionsbereich = Record<string, unknown>;
