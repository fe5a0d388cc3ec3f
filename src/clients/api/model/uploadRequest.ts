// Generated from api/api.yaml by "npm run generate".
export type UploadRequest = Record<string, unknown>;
