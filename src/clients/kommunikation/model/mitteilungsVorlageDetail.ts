// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlageDetail = Record<string, unknown>;
