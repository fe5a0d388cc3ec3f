// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFall } from './funkprotokollFall';

export interface Funkprotokoll {
  faelle?: FunkprotokollFall[] | null;
}
