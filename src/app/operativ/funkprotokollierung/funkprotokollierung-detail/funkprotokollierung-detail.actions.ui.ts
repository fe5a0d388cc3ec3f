/*
 * Defines the actions the detail page dispatches for what its user does. Effects and reducers pick
 * them by the `type` string, so each string has to stay unique in the whole store. Since the
 * constants have literal types, comparing `type` with one of them also narrows a union of actions
 * to the matching class and its payload.
 */
import type { Fall, Meldung } from './funkprotokollierung-detail.reducer';

export const PAGE_STATE_RESET = '[FunkprotokollierungDetailPage] Page State reset';
export const IGNORE_WS_ACTION = '[FunkprotokollierungDetailPage] WS Action ignoriert';
export const FALL_NEU_LADEN = '[FunkprotokollierungDetailPage] Fall neu laden';
export const PROTOKOLL_FALL_EINGABE = '[FunkprotokollierungDetailPage] ProtokollFall Eingabe';
export const PROTOKOLL_FALL_ENTFERNEN = '[FunkprotokollierungDetailPage] ProtokollFall Entfernen';
export const PROTOKOLL_FALL_SPEICHERN = '[FunkprotokollierungDetailPage] ProtokollFall speichern';
export const PROTOKOLL_FALL_ABSCHLIESSEN = '[FunkprotokollierungDetailPage] Fall abschließen';
export const PROTOKOLL_FALL_REAKTIVIEREN = '[FunkprotokollierungDetailPage] ProtokollFall reaktivieren';
export const NEUE_MELDUNG = '[FunkprotokollierungDetailPage] Neue Meldung';
export const MELDUNG_AUSGEWAEHLT = '[FunkprotokollierungDetailPage] Meldung ausgewaehlt';
export const MELDUNG_EINGABE = '[FunkprotokollierungDetailPage] Meldung Eingabe';
export const MELDUNG_SPEICHERN = '[FunkprotokollierungDetailPage] Meldung speichern';
export const MELDUNG_ENTFERNEN = '[FunkprotokollierungDetailPage] Meldung entfernen';
export const PROTOKOLL_FALL_UND_MELDUNG_SPEICHERN =
  '[FunkprotokollierungDetailPage] Protokoll-Fall und Meldung speichern';
export const NEUER_FALL = '[FunkprotokollierungDetailPage] Neuer Fall';
export const NEUER_INCIDENT = '[FunkprotokollierungDetailPage] Neuer Incident';

/** Begins the page anew for the case with the given id, or for a new one if it is empty. */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
  constructor(public payload: string) {}
}

export class IgnoreWSAction {
  readonly type = IGNORE_WS_ACTION;
  constructor(public payload: unknown) {}
}

export class FallNeuLadenAction {
  readonly type = FALL_NEU_LADEN;
  constructor(public payload: string) {}
}

/**
 * Carries the whole case, not just the changed field. Whoever dispatches it copies the current
 * case and overrides what was typed, or the other fields are lost.
 */
export class ProtokollFallEingabeAction {
  readonly type = PROTOKOLL_FALL_EINGABE;
  constructor(public payload: Fall) {}
}

/**
 * Has no payload, so a handler has to take the case from the page state.
 */
export class ProtokollFallEntfernenAction {
  readonly type = PROTOKOLL_FALL_ENTFERNEN;
}

export class ProtokollFallSpeichernAction {
  readonly type = PROTOKOLL_FALL_SPEICHERN;
  constructor(public neu: boolean) {}
}

export class ProtokollFallAbschliessenAction {
  readonly type = PROTOKOLL_FALL_ABSCHLIESSEN;
}

export class ProtokollFallReaktivierenAction {
  readonly type = PROTOKOLL_FALL_REAKTIVIEREN;
}

export class NeueMeldungAction {
  readonly type = NEUE_MELDUNG;
}

export class MeldungAusgewaehltAction {
  readonly type = MELDUNG_AUSGEWAEHLT;
  constructor(public payload: Meldung) {}
}

/**
 * Carries the whole entry, like the input action for the case. It is also dispatched when a draft
 * is restored.
 */
export class MeldungEingabeAction {
  readonly type = MELDUNG_EINGABE;
  constructor(public payload: Meldung) {}
}

export class MeldungSpeichernAction {
  readonly type = MELDUNG_SPEICHERN;
  constructor(public neu: boolean) {}
}

/**
 * The entry to remove is the current one in the page state, whose `eintrag_id` goes into the
 * request.
 */
export class MeldungEntfernenAction {
  readonly type = MELDUNG_ENTFERNEN;
}

/**
 * Leads to two requests, first the case and then the entry. Both flags travel with each of them as
 * `optPayload`, so `(false, true)` arrives as `neuerFall: false, neuerEintrag: true`. As both are
 * booleans, the compiler does not notice when they are swapped.
 */
export class ProtokollFallUndMeldungSpeichernAction {
  readonly type = PROTOKOLL_FALL_UND_MELDUNG_SPEICHERN;
  constructor(
    public neuerFall: boolean,
    public neuerEintrag: boolean,
  ) {}
}

export class NeuerFallAction {
  readonly type = NEUER_FALL;
}

/**
 * Sends nothing while the case on screen is a new one that has not been saved.
 */
export class NeuerIncidentAction {
  readonly type = NEUER_INCIDENT;
}
