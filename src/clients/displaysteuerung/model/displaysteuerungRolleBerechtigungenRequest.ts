// Generated from api/displaysteuerung.yaml by "npm run generate".
export type DisplaysteuerungRolleBerechtigungenRequest = Record<string, unknown>;
