// Generated from api/incidents.yaml by "npm run generate".

import type { Abteilung } from './abteilung';
import type { Rolle } from './rolle';

export interface AbteilungRollen {
  abteilung: Abteilung;
  rollen?: Rolle[] | null;
}
