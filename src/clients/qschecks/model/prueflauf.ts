// Generated from api/qschecks.yaml by "npm run generate".

import type { Benutzer } from './benutzer';

export interface Prueflauf {
  prueflauf_id: string;
  pruefobjekt_id?: string | null;
  pruefobjekt_titel?: string | null;
  angelegt_benutzer?: Benutzer | null;
  angelegt_zeitpunkt_utc?: string | null;
}
