// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
