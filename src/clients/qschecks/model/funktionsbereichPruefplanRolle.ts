// Generated from api/qschecks.yaml by "npm run generate".

import type { Pruefplan } from './pruefplan';
import type { Rolle } from './rolle';

export interface FunktionsbereichPruefplanRolle {
  id: string;
  pruefplan: Pruefplan;
  pruefer_rolle: Rolle;
}
