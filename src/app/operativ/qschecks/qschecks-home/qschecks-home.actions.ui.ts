/*
 * Actions by which the home screen loads its status and leads on to a run. Loading names the plan
 * and role; the other two carry either a run that exists or the object a new one is for.
 */
import type { Prueflauf, PruefobjektAnzahl } from '@lumra-app/clients/qschecks';

export const PAGE_STATE_RESET = '[QsChecksHomePage] Page State reset';
export const PAGE_DATEN_LADEN = '[QsChecksHomePage] Page Daten Laden';
export const SETZE_AKTUELLEN_PRUEFLAUF = '[QsChecksHomePage] Setze aktuellen Prüflauf';
export const SETZE_AKTUELLES_PRUEFOBJEKT_ANZAHL = '[QsChecksHomePage] Setze aktuelles Prüfobjekt Anzahl';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

/**
 * Either id may be null as long as it is not chosen. The effect then sends no request.
 */
export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
  constructor(
    readonly pruefplanId: string | null,
    readonly rolleId: string | null,
  ) {}
}

/** Goes on with a run. */
export class SetzeAktuellenPrueflaufAction {
  readonly type = SETZE_AKTUELLEN_PRUEFLAUF;
  constructor(readonly payload: Prueflauf) {}
}

/** Begins a new run for an object. */
export class SetzeAktuellesPruefobjektAnzahlAction {
  readonly type = SETZE_AKTUELLES_PRUEFOBJEKT_ANZAHL;
  constructor(readonly payload: PruefobjektAnzahl) {}
}
