// Generated from api/api.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
