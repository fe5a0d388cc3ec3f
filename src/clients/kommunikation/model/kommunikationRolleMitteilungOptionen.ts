// Generated from api/kommunikation.yaml by "npm run generate".
export type KommunikationRolleMitteilungOptionen = Record<string, unknown>;
