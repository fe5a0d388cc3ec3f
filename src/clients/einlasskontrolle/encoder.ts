// Generated from api/einlasskontrolle.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
