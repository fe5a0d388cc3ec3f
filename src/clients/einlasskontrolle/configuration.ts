// Generated from api/einlasskontrolle.yaml by "npm run generate".
export { Configuration } from 'vrek/rest';
