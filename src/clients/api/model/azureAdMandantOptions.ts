// Generated from api/api.yaml by "npm run generate".
export type AzureAdMandantOptions = Record<string, unknown>;
