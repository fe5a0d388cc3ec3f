// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufCheckliste } from './prueflaufCheckliste';

export interface PrueflaufDetail {
  prueflauf_id: string;
  pruefobjekt_id: string;
  pruefplan_id: string;
  checklisten?: PrueflaufCheckliste[] | null;
  pruefobjekt_titel?: string | null;
}
