// Generated from api/incidents.yaml by "npm run generate".
export type Veranstaltung = Record<string, unknown>;
