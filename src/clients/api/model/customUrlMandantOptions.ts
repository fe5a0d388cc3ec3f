// Generated from api/api.yaml by "npm run generate".

export interface CustomUrlMandantOptions {
  api_url?: string | null;
}
