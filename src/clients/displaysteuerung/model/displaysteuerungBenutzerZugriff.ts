// Generated from api/displaysteuerung.yaml by "npm run generate".

export interface DisplaysteuerungBenutzerZugriff {
  ist_aktiv?: boolean | null;
}
