// Generated from api/qschecks.yaml by "npm run generate".
export type Pruefaufgabe = Record<string, unknown>;
