// Generated from api/qschecks.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
