// Generated from api/api.yaml by "npm run generate".

export interface UploadResponse {
  upload_id: string;
}
