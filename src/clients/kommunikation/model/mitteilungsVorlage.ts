// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlage = Record<string, unknown>;
