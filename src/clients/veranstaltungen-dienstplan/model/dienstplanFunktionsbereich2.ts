// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import type { DienstplanEintrag2 } from './dienstplanEintrag2';

export interface DienstplanFunktionsbereich2 {
  funktionsbereich_id: string;
  funktionsbereich_titel: string;
  elemente: DienstplanEintrag2[];
}
