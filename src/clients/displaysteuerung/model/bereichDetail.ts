// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTrigger } from './bereichTrigger';

export interface BereichDetail {
  titel?: string | null;
  trigger?: BereichTrigger[] | null;
}
