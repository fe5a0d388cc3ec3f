// Generated from api/api.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
