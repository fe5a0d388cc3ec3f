// Generated from api/incidents.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
