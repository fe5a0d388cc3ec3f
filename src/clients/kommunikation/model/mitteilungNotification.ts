// Generated from api/kommunikation.yaml by "npm run generate".

export interface MitteilungNotification {
  absender: string;
  betreff: string;
  text: string;
}
