// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlageRolleMultiRequest = Record<string, unknown>;
