// Generated from api/veranstaltungen.yaml by "npm run generate".
export type MeinDienstplanNotification = Record<string, unknown>;
