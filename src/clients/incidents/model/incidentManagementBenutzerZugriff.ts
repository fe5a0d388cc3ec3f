// Generated from api/incidents.yaml by "npm run generate".

import type { Abteilung } from './abteilung';
import type { AnlegenBerechtigung } from './anlegenBerechtigung';

export interface IncidentManagementBenutzerZugriff {
  ist_aktiv: boolean;
  hat_zentrale_leitstand: boolean;
  hat_abteilung_leitstand: boolean;
  leitstand_abteilungen?: Abteilung[] | null;
  anlegen?: AnlegenBerechtigung | null;
}
