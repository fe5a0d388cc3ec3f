// Generated from api/displaysteuerung.yaml by "npm run generate".
export { CustomHttpParameterCodec } from 'vrek/rest';
