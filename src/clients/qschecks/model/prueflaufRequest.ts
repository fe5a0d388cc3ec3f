// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufRequest {
  prueflauf_id: string;
  pruefobjekt_id?: string | null;
  pruefplan_id: string;
  veranstaltung_id: string;
  rolle_id: string;
  zeitpunkt_utc: string;
}
