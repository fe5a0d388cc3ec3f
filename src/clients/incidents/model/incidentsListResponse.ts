// Generated from api/incidents.yaml by "npm run generate".

import type { Abteilung } from './abteilung';
import type { IncidentKopf } from './incidentKopf';
import type { Rolle } from './rolle';

export interface IncidentsListResponse {
  items?: IncidentKopf[] | null;
  abteilungen?: Abteilung[] | null;
  rollen?: Rolle[] | null;
}
