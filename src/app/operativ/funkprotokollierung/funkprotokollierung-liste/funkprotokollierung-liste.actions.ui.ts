/*
 * Names what can happen on the radio log list, as action classes for the store. The reducer and
 * the UI effects tell them apart by the type strings, which need to be unique across the app
 * because the store shows each action to all reducers.
 */
import type * as op from '@lumra-app/clients/veranstaltungen';

export const PAGE_STATE_RESET = '[FunkprotokollierungListePage] Page State reset';
export const IGNORE_WS_ACTION = '[FunkprotokollierungListePage] WS Action ignoriert';
export const LISTE_NEU_LADEN = '[FunkprotokollierungListePage] Liste neu laden';
export const FALL_AUSGEWAEHLT = '[FunkprotokollierungListePage] Fall ausgewählt';
export const FALL_HINZUFUEGEN = '[FunkprotokollierungListePage] Fall hinzufügen';
export const FALL_LOESCHEN = '[FunkprotokollierungListePage] Fall löschen';
export const SETZE_SUCHTEXT = '[FunkprotokollierungListePage] Setze Suchtext';

/**
 * Empties the page state, search text and chosen case included; an effect then loads the list
 * again.
 */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class IgnoreWSAction {
  readonly type = IGNORE_WS_ACTION;
  constructor(public payload: unknown) {}
}

/**
 * Loads again without the reset, so search text and chosen case outlast the request.
 */
export class ListeNeuLadenAction {
  readonly type = LISTE_NEU_LADEN;
}

export class FallAusgewaehltAction {
  readonly type = FALL_AUSGEWAEHLT;
  constructor(public payload: op.FunkprotokollFall) {}
}

export class FallHinzufuegenAction {
  readonly type = FALL_HINZUFUEGEN;
}

export class FallLoeschenAction {
  readonly type = FALL_LOESCHEN;
}

/**
 * Carries the text as typed; sucheFaelle trims it and ignores case.
 */
export class SetzeSuchtextAction {
  readonly type = SETZE_SUCHTEXT;
  constructor(public payload: string) {}
}
