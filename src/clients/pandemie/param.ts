// Generated from api/pandemie.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
