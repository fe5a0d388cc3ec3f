// Generated from api/incidents.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
