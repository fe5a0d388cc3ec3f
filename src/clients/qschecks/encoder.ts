// Generated from api/qschecks.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
