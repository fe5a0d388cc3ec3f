// Generated from api/api.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
