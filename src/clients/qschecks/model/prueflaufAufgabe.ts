// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAntwort } from './prueflaufAntwort';

export interface PrueflaufAufgabe {
  pruefaufgabe_id: string;
  titel?: string | null;
  beschreibung?: string | null;
  antworten?: PrueflaufAntwort[] | null;
  antwort_id?: string | null;
  bemerkung?: string | null;
}
