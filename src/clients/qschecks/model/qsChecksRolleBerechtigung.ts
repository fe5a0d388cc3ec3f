// Generated from api/qschecks.yaml by "npm run generate".
export type QsChecksRolleBerechtigung = Record<string, unknown>;
