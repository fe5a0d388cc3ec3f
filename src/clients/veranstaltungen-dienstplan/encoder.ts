// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
