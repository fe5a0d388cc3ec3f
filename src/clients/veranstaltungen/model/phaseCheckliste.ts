// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Checkliste } from './checkliste';
import type { ChecklisteStatus } from './checklisteStatus';

export interface PhaseCheckliste {
  checkliste: Checkliste;
  checkliste_status?: ChecklisteStatus | null;
}
