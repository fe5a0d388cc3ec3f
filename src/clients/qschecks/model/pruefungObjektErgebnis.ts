// Generated from api/qschecks.yaml by "npm run generate".
export type PruefungObjektErgebnis = Record<string, unknown>;
