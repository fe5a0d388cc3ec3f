// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlageRequest = Record<string, unknown>;
