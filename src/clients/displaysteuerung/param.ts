// Generated from api/displaysteuerung.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
