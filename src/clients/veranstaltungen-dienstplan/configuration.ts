// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
