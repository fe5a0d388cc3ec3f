// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungIdentifier = Record<string, unknown>;
