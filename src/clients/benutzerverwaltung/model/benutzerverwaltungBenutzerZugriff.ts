// Generated from api/benutzerverwaltung.yaml by "npm run generate".

export interface BenutzerverwaltungBenutzerZugriff {
  ist_admin?: boolean | null;
  ist_funktionsbereich_admin?: boolean | null;
  incidentmanagement_sichtbar?: boolean | null;
  troubletickets_sichtbar?: boolean | null;
}
