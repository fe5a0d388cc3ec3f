// Generated from api/veranstaltungen.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
