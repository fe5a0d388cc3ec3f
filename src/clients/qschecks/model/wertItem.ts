// Generated from api/qschecks.yaml by "npm run generate".
export type WertItem = Record<string, unknown>;
