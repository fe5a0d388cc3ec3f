// Generated from api/kommunikation.yaml by "npm run generate".
export type MitteilungsVorlageDatenRequest = Record<string, unknown>;
