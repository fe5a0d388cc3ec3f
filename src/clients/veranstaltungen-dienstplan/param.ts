// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".
export type { Param } from 'vrek/rest';
