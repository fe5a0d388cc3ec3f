/*
 * Defines the NgRx actions of this page. The page hands two of the classes to its base class, the
 * UI effects create the third, and the reducer receives the module as a whole, so its export names
 * matter.
 */
import { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';

export const PAGE_STATE_RESET = '[FehlerbeschreibungPage] Page State reset';
export const AKTUELLE_AUFGABE_SETZEN = '[FehlerbeschreibungPage] Aktuelle Aufgabe setzen';
export const FEHLERBESCHREIBUNG_ERFOLGREICH_HINZUGEFUEGT =
  '[FehlerbeschreibungPage] Fehlerbeschreibung erfolgreich hinzugefügt';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class AktuelleAufgabeSetzenAction {
  readonly type = AKTUELLE_AUFGABE_SETZEN;
  constructor(readonly aufgabe: AufgabeIds) {}
}

export class FehlerbeschreibungErfolgreichVersendetAction {
  readonly type = FEHLERBESCHREIBUNG_ERFOLGREICH_HINZUGEFUEGT;
}
