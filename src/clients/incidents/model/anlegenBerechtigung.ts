// Generated from api/incidents.yaml by "npm run generate".

import type { AbteilungBerechtigung } from './abteilungBerechtigung';
import type { Rolle } from './rolle';

export interface AnlegenBerechtigung {
  rollen_zentrale?: Rolle[] | null;
  abteilungen?: AbteilungBerechtigung[] | null;
}
