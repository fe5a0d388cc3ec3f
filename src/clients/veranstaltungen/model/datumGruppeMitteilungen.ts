// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Mitteilung } from './mitteilung';

export interface DatumGruppeMitteilungen {
  datum_utc?: string | null;
  mitteilungen?: Mitteilung[] | null;
}
