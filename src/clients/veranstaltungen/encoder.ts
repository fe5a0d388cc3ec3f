// Generated from api/veranstaltungen.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
