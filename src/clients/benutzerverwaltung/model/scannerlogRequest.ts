// Generated from api/benutzerverwaltung.yaml by "npm run generate".

export interface ScannerlogRequest {
  device_id?: string | null;
  zeitpunkt_utc: string;
}
