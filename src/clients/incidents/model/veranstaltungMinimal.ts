// Generated from api/incidents.yaml by "npm run generate".

export interface VeranstaltungMinimal {
  veranstaltung_id: string;
  titel: string;
  ist_beendet: boolean;
}
