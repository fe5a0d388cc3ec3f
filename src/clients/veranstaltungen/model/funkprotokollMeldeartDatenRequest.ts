// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunkprotokollMeldeartDatenRequest = Record<string, unknown>;
