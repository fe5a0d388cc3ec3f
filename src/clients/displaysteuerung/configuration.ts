// Generated from api/displaysteuerung.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
