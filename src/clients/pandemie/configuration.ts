// Generated from api/pandemie.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
