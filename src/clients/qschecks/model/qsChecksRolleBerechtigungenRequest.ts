// Generated from api/qschecks.yaml by "npm run generate".
export type QsChecksRolleBerechtigungenRequest = Record<string, unknown>;
