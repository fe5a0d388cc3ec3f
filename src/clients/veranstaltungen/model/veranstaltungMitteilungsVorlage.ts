// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RolleBenutzer } from './rolleBenutzer';

export interface VeranstaltungMitteilungsVorlage {
  beschreibung?: string | null;
  empfaenger_rollen: RolleBenutzer[];
  titel?: string | null;
}
