// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ChecklisteAufgabenAdmin2 = Record<string, unknown>;
