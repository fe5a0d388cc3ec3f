// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Aufgabe } from './aufgabe';
import type { Fehler } from './fehler';

export interface AufgabeDetail {
  aufgabe?: Aufgabe | null;
  fehler?: Fehler | null;
}
