// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabe } from './prueflaufAufgabe';

export interface PrueflaufCheckliste {
  pruefcheckliste_id: string;
  titel?: string | null;
  aufgaben?: PrueflaufAufgabe[] | null;
}
