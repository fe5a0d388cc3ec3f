// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
