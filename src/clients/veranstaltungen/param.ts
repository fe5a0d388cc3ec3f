// Generated from api/veranstaltungen.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
