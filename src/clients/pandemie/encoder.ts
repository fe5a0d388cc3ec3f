// Generated from api/pandemie.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
