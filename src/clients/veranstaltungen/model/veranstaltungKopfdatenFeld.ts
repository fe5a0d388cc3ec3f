// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface VeranstaltungKopfdatenFeld {
  key: string;
  wert?: string | null;
  feld_typ?: string | null;
  daten_typ?: string | null;
  children?: VeranstaltungKopfdatenFeld[] | null;
  bezeichnung?: string | null;
}
