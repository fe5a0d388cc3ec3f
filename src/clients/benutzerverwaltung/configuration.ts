// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
