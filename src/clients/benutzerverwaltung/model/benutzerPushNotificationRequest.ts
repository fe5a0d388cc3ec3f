// Generated from api/benutzerverwaltung.yaml by "npm run generate".

export interface BenutzerPushNotificationRequest {
  registration_id: string;
  zeitpunkt_utc: string;
}
