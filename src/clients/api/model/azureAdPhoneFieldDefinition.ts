// Generated from api/api.yaml by "npm run generate".
export type AzureAdPhoneFieldDefinition = Record<string, unknown>;
