// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Benutzer } from './benutzer';
import type { Rolle } from './rolle';

export interface RolleBenutzer {
  rolle: Rolle;
  benutzer?: Benutzer[] | null;
}
