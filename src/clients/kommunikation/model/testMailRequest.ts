// Generated from api/kommunikation.yaml by "npm run generate".
export type TestMailRequest = Record<string, unknown>;
