/*
 * Defines what can happen on the control room page of a department as action classes for the
 * store. The page's reducer receives this module as a whole, while its effects load data anew on
 * the reset and on the choice of a department.
 */
import type { Abteilung, IncidentKopf } from '@lumra-app/clients/incidents';

/**
 * The store sends every action to all reducers, so these strings must be unique in the app; the
 * prefix in brackets sees to that.
 */
export const PAGE_STATE_RESET = '[AbteilungsLeitstandPage] Page State reset';
export const SETZE_ABTEILUNG = '[AbteilungsLeitstandPage] Setze Abteilung';
export const INCIDENT_AUSGEWAEHLT = '[AbteilungsLeitstandPage] Incident ausgewählt';
export const SETZE_ABGESCHLOSSENE_ANZEIGEN = '[AbteilungsLeitstandPage] Setze Abgeschlossene anzeigen';
export const SETZE_LETZTE_MELDUNGEN_ANZEIGEN = '[AbteilungsLeitstandPage] Setze Letzte Meldungen anzeigen';
export const SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN =
  '[AbteilungsLeitstandPage] Setze Letzte System-Meldungen anzeigen';
export const SETZE_SUCHTEXT = '[AbteilungsLeitstandPage] Setze Suchtext';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class SetzeAbteilungAction {
  readonly type = SETZE_ABTEILUNG;
  constructor(readonly payload: Abteilung) {}
}

export class IncidentAusgewaehltAction {
  readonly type = INCIDENT_AUSGEWAEHLT;
  constructor(readonly payload: IncidentKopf) {}
}

/**
 * Carries no value, so the new setting has to come from the reducer.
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
