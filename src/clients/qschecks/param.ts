// Generated from api/qschecks.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
