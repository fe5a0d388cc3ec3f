// Generated from api/kommunikation.yaml by "npm run generate".
export type KommunikationRolleMitteilungOptionenRequest = Record<string, unknown>;
