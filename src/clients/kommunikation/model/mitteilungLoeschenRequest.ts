// Generated from api/kommunikation.yaml by "npm run generate".

export interface MitteilungLoeschenRequest {
  mitteilung_id: string;
  zeitpunkt_utc: string;
}
