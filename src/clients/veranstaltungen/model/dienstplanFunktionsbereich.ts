// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DienstplanFunktionsbereich = Record<string, unknown>;
