// Generated from api/incidents.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
