// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunkprotokollMeldeartRequest = Record<string, unknown>;
