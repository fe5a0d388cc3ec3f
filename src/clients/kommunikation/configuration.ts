// Generated from api/kommunikation.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
