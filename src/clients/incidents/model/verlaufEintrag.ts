// Generated from api/incidents.yaml by "npm run generate".

import type { Benutzer } from './benutzer';

export interface VerlaufEintrag {
  meldung_id: string;
  text: string;
  angelegt_benutzer?: Benutzer | null;
  angelegt_zeitpunkt_utc?: string | null;
  ist_system_meldung?: boolean | null;
}
