/*
 * Defines what the central control room page can tell the store: one type string and one class per
 * event. Reducers and effects compare the string, so it has to be unique in the whole store; the
 * prefix in brackets sees to that.
 */
import type { IncidentKopf } from '@lumra-app/clients/incidents';

export const PAGE_STATE_RESET = '[ZentralerLeitstandPage] Page State reset';
export const INCIDENT_AUSGEWAEHLT = '[ZentralerLeitstandPage] Incident ausgewählt';
export const SETZE_ABGESCHLOSSENE_ANZEIGEN = '[ZentralerLeitstandPage] Setze Abgeschlossene anzeigen';
export const SETZE_LETZTE_MELDUNGEN_ANZEIGEN = '[ZentralerLeitstandPage] Setze Letzte Meldungen anzeigen';
export const SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN = '[ZentralerLeitstandPage] Setze Letzte System-Meldungen anzeigen';
export const SETZE_SUCHTEXT = '[ZentralerLeitstandPage] Setze Suchtext';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class IncidentAusgewaehltAction {
  readonly type = INCIDENT_AUSGEWAEHLT;
  constructor(readonly payload: IncidentKopf) {}
}

/**
 * Carries no value, like the two actions after it: whether the entries are shown afterwards cannot
 * be read from the action alone.
 */
export class SetzeAbgeschlosseneAnzeigenAction {
  readonly type = SETZE_ABGESCHLOSSENE_ANZEIGEN;
}

export class SetzeLetzteMeldungenAnzeigenAction {
  readonly type = SETZE_LETZTE_MELDUNGEN_ANZEIGEN;
}

export class SetzeLetzteSystemMeldungenAnzeigenAction {
  readonly type = SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN;
}

export class SetzeSuchtextAction {
  readonly type = SETZE_SUCHTEXT;
  constructor(readonly payload: string) {}
}
