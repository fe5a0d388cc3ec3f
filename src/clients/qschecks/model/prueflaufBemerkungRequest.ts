// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufBemerkungRequest {
  bemerkung: string;
  prueflauf_id: string;
  pruefobjekt_id: string;
  pruefplan_id: string;
  rolle_id: string;
  veranstaltung_id: string;
  bild_ids: string[];
  zeitpunkt_utc: string;
}
