/*
 * Defines the actions of the remark page: clearing its state, setting the task it works on, and
 * telling that a remark was recorded. The reducer passes this module as a whole to
 * aufgabeFormularSlice, so export names matter.
 */
import { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';

export const PAGE_STATE_RESET = '[AufgabebemerkungPage] Page State reset';
export const AKTUELLE_AUFGABE_SETZEN = '[AufgabebemerkungPage] Aktuelle Aufgabe setzen';
export const AUFGABEBEMERKUNG_ERFOLGREICH_HINZUGEFUEGT =
  '[AufgabebemerkungPage] Aufgabebemerkung erfolgreich hinzugefügt';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class AktuelleAufgabeSetzenAction {
  readonly type = AKTUELLE_AUFGABE_SETZEN;
  constructor(readonly aufgabe: AufgabeIds) {}
}

export class AufgabebemerkungErfolgreichVersendetAction {
  readonly type = AUFGABEBEMERKUNG_ERFOLGREICH_HINZUGEFUEGT;
}
