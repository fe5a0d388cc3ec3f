// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufAufgabeAntwortRequest {
  prueflauf_id: string;
  antwort_id: string;
  pruefplan_id: string;
  pruefaufgabe_id: string;
  pruefobjekt_id: string;
  rolle_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
