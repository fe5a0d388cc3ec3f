// Generated from api/kommunikation.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
