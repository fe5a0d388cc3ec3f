// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentsCounter {
  anzahl_zentrale?: number | null;
  anzahl_abteilung?: number | null;
  anzahl_meine?: number | null;
}
