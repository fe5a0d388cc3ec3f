// Generated from api/benutzerverwaltung.yaml by "npm run generate".

export interface BenutzerNutzungsBedingungen {
  benutzer_id: string;
  text?: string | null;
  ist_akzeptiert?: boolean | null;
  zeitpunkt_utc?: string | null;
}
