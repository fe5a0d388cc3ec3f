// Generated from api/benutzerverwaltung.yaml by "npm run generate".

export interface BenutzerNutzungsBedingungenRequest {
  ist_akzeptiert: boolean;
  zeitpunkt_utc: string;
}
