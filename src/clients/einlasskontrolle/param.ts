// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
