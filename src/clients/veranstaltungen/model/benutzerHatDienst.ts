// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BenutzerHatDienst = Record<string, unknown>;
