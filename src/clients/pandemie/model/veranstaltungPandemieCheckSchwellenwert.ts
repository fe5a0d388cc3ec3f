// Generated from api/pandemie.yaml by "npm run generate".
export type VeranstaltungPandemieCheckSchwellenwert = Record<string, unknown>;
