// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufStatusRequest {
  pruefplan_id: string;
  rolle_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
