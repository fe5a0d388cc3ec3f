// Generated from api/incidents.yaml by "npm run generate".

import type { Rolle } from './rolle';

export interface AbteilungBerechtigung {
  funktionsbereich_id: string;
  bezeichnung?: string | null;
  rollen?: Rolle[] | null;
}
