// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlageTypMultiRequest = Record<string, unknown>;
