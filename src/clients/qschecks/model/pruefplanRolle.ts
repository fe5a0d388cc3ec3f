// Generated from api/qschecks.yaml by "npm run generate".

import type { Rolle } from './rolle';

export interface PruefplanRolle {
  rolle?: Rolle | null;
}
