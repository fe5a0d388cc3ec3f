// Generated from api/kommunikation.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
