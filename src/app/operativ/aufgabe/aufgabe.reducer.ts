/*
 * Keeps the state of the task page: the ids of what is open, the loaded detail and checklists, and
 * how far each kind of report has come. The page sends the reset, the ids and the load; answers
 * come back as op actions and are taken only if their id matches the stored one. Reports share one
 * helper, which sets three flags from the state of the request. The selectors at the end build on
 * getPageState and serve the page and its effects.
 */
import { Action, ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { operationOf } from 'vrek/store';
import * as ui from './aufgabe.actions.ui';

/**
 * Key of the slice in the store. The module registers the reducers under it and getModuleState
 * reads by it, so both must use this constant.
 */
export const AufgabeFeature = 'AufgabePage';

/**
 * The flags for reports come in threes, and gemeldet puts their names together from text. A field
 * renamed here must be renamed there too, as the compiler does not notice the difference.
 */
export interface PageState {
  phasenChecklistenAufgaben: op.PhasenChecklistenAufgaben[] | null;
  uiZeigeFbChecklistenAufgabenLaden: boolean;
  uiZeigeFbChecklistenAufgabenLadenFehler: boolean;
  aufgabeDetail: op.AufgabeDetail | null;
  /**
   * True from the request until an answer for the open task, be it a success or a failure.
   */
  aufgabeDetailLaden: boolean;
  aufgabeDetailLadeFehler: boolean;
  veranstaltungId: string | null;
  /**
   * Decides which answer with checklists is taken, as aufgabeId does for the detail.
   */
  funktionsbereichId: string | null;
  checklisteId: string | null;
  /** The task on screen: an answer for any other one would have the wrong task reported. */
  aufgabeId: string | null;
  aufgabeNichtOkGemeldet: boolean;
  uiZeigeAufgabeNichtOkMeldenLaden: boolean;
  uiZeigeAufgabeNichtOkMeldenLadefehler: boolean;
  aufgabeOkGemeldet: boolean;
  uiZeigeAufgabeOkMeldenLaden: boolean;
  uiZeigeAufgabeOkMeldenLadefehler: boolean;
  aufgabeFreigebenGemeldet: boolean;
  uiZeigeAufgabeFreigebenMeldenLaden: boolean;
  uiZeigeAufgabeFreigebenMeldenLadefehler: boolean;
  /**
   * Filled by the separate fault query. getFehler reads the fault inside aufgabeDetail and not
   * this one.
   */
  fehler: op.Fehler | null;
}

/**
 * A reset returns this very object, so nothing may change it in place.
 */
export const initialPageState: PageState = {
  phasenChecklistenAufgaben: null,
  uiZeigeFbChecklistenAufgabenLaden: false,
  uiZeigeFbChecklistenAufgabenLadenFehler: false,
  aufgabeDetail: null,
  aufgabeDetailLaden: false,
  aufgabeDetailLadeFehler: false,
  veranstaltungId: null,
  funktionsbereichId: null,
  checklisteId: null,
  aufgabeId: null,
  aufgabeNichtOkGemeldet: false,
  uiZeigeAufgabeNichtOkMeldenLaden: false,
  uiZeigeAufgabeNichtOkMeldenLadefehler: false,
  aufgabeOkGemeldet: false,
  uiZeigeAufgabeOkMeldenLaden: false,
  uiZeigeAufgabeOkMeldenLadefehler: false,
  aufgabeFreigebenGemeldet: false,
  uiZeigeAufgabeFreigebenMeldenLaden: false,
  uiZeigeAufgabeFreigebenMeldenLadefehler: false,
  fehler: null,
};

/**
 * Each member has a literal type, by which the switch below knows the fields of each action.
 */
type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.SetzeVeranstaltungIdAction
  | ui.SetzeFunktionsbereichIdAction
  | ui.SetzeChecklisteIdAction
  | ui.SetzeAufgabeIdAction
  | op.GetAufgabeDetailActions
  | op.GetAufgabeFehlerActions
  | op.GetFunktionsbereichChecklistenAufgabenActions
  | op.PostAufgabeOkErfassenActions
  | op.PostAufgabeNichtOkErfassenActions
  | op.PostAufgabeFreigebenActions;

/**
 * Returns the same object when an action does not concern the page, so the selectors need not
 * compute anew.
 */
export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.SETZE_VERANSTALTUNG_ID:
      return { ...state, veranstaltungId: action.veranstaltungId };
    case ui.SETZE_FUNKTIONSBEREICH_ID:
      return { ...state, funktionsbereichId: action.funktionsbereichId };
    case ui.SETZE_CHECKLISTE_ID:
      return { ...state, checklisteId: action.checklisteId };
    case ui.SETZE_AUFGABE_ID:
      // Changes only the id: the detail of an earlier task would stay, which is why a reset has to
      // come before.
      return { ...state, aufgabeId: action.aufgabeId };

    case op.GET_AUFGABE_DETAIL:
      // Leaves the old detail and an old failure in place. The detail stays readable during a
      // reload, and the failure goes with the next success.
      return { ...state, aufgabeDetailLaden: true };
    case op.GET_AUFGABE_DETAIL_ERFOLGREICH:
      // With B open, an answer for A changes nothing, and loading stays true, as B's own answer is
      // still to come.
      return action.aufgabe_id === state.aufgabeId
        ? { ...state, aufgabeDetail: action.payload, aufgabeDetailLaden: false, aufgabeDetailLadeFehler: false }
        : state;
    case op.GET_AUFGABE_DETAIL_FEHLER:
      // Keeps a detail that was loaded before, so a failed reload sets only the flags.
      return action.aufgabe_id === state.aufgabeId
        ? { ...state, aufgabeDetailLaden: false, aufgabeDetailLadeFehler: true }
        : state;
    case op.GET_AUFGABE_FEHLER_ERFOLGREICH:
      return action.aufgabe_id === state.aufgabeId ? { ...state, fehler: action.payload } : state;

    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN:
      return { ...state, uiZeigeFbChecklistenAufgabenLaden: true };
    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH:
      // Compared by Funktionsbereich, as this list covers all its checklists; getChecklisteStatus
      // later picks the right one.
      return action.funktionsbereich_id === state.funktionsbereichId
        ? {
            ...state,
            phasenChecklistenAufgaben: action.payload,
            uiZeigeFbChecklistenAufgabenLaden: false,
            uiZeigeFbChecklistenAufgabenLadenFehler: false,
          }
        : state;
    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER:
      return action.funktionsbereich_id === state.funktionsbereichId
        ? { ...state, uiZeigeFbChecklistenAufgabenLaden: false, uiZeigeFbChecklistenAufgabenLadenFehler: true }
        : state;

    // Request, success and failure take the same way for each kind of report; gemeldet tells them
    // apart by the state of the operation.
    case op.POST_AUFGABE_OK_ERFASSEN:
    case op.POST_AUFGABE_OK_ERFASSEN_ERFOLGREICH:
    case op.POST_AUFGABE_OK_ERFASSEN_FEHLER:
      return gemeldet(state, action, 'Ok', action.aufgabeRequest);
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN:
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH:
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN_FEHLER:
      return gemeldet(state, action, 'NichtOk', action.aufgabeRequest);
    case op.POST_AUFGABE_FREIGEBEN:
    case op.POST_AUFGABE_FREIGEBEN_ERFOLGREICH:
    case op.POST_AUFGABE_FREIGEBEN_FEHLER:
      return gemeldet(state, action, 'Freigeben', action.aufgabeFreigebenRequest);

    default:
      return state;
  }
}

/**
 * Sets the three flags of one kind of report together, so at most one of them is true. A failed
 * "Ok" gives aufgabeOkGemeldet false, uiZeigeAufgabeOkMeldenLaden false and
 * uiZeigeAufgabeOkMeldenLadefehler true. A new request thereby clears the outcome of the one
 * before.
 */
function gemeldet(
  state: PageState,
  action: Action,
  meldung: 'Ok' | 'NichtOk' | 'Freigeben',
  { aufgabe_id }: { aufgabe_id: string },
): PageState {
  // The "!" rests on the callers, which pass only the request, success and failure actions of the
  // three reports.
  const stand = operationOf(action)!.state;
  // A report can end after the user has opened another task; its outcome must not appear there.
  return aufgabe_id === state.aufgabeId
    ? {
        ...state,
        [`aufgabe${meldung}Gemeldet`]: stand === 'succeeded',
        [`uiZeigeAufgabe${meldung}MeldenLaden`]: stand === 'requested',
        [`uiZeigeAufgabe${meldung}MeldenLadefehler`]: stand === 'failed',
      }
    : state;
}

/**
 * The page's state lies one level down, under page, so a full state looks like { AufgabePage: {
 * page: ... } }.
 */
export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(AufgabeFeature);
/**
 * Base of the selectors below. They run again only when the page's state is a new object, and
 * their readers hear only of a changed result.
 */
export const getPageState = createSelector(getModuleState, (state) => state.page);

export const getAufgabeOkGemeldet = createSelector(getPageState, (state) => state.aufgabeOkGemeldet);
export const getUiZeigeAufgabeOkMeldenLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeOkMeldenLaden,
);
export const getUiZeigeAufgabeOkMeldenLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeOkMeldenLadefehler,
);
export const getAufgabeNichtOkGemeldet = createSelector(getPageState, (state) => state.aufgabeNichtOkGemeldet);
export const getUiZeigeAufgabeNichtOkMeldenLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeNichtOkMeldenLaden,
);
export const getUiZeigeAufgabeNichtOkMeldenLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeNichtOkMeldenLadefehler,
);
export const getAufgabeFreigebenGemeldet = createSelector(getPageState, (state) => state.aufgabeFreigebenGemeldet);
export const getUiZeigeAufgabeFreigebenMeldenLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeFreigebenMeldenLaden,
);
export const getUiZeigeAufgabeFreigebenMeldenLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeAufgabeFreigebenMeldenLadefehler,
);
export const getAufgabeDetailLaden = createSelector(getPageState, (state) => state.aufgabeDetailLaden);
export const getAufgabeDetailLadefehler = createSelector(getPageState, (state) => state.aufgabeDetailLadeFehler);
/**
 * Null until the first detail has come, also while the page already shows a task handed over by
 * navigation.
 */
export const getAufgabe = createSelector(getPageState, (state) => state.aufgabeDetail?.aufgabe ?? null);
export const getFehler = createSelector(getPageState, (state) => state.aufgabeDetail?.fehler ?? null);

/** The status of the checklist in the last of its phases that holds the task; null until its list was loaded. */
export const getChecklisteStatus = createSelector(
  getPageState,
  ({ phasenChecklistenAufgaben, checklisteId, aufgabeId }) =>
    (phasenChecklistenAufgaben ?? [])
      .filter(({ checkliste }) => checkliste?.checkliste_id === checklisteId)
      .map(
        ({ phasen }) =>
          phasen?.filter(({ aufgaben }) => aufgaben?.some((aufgabe) => aufgabe.aufgabe_id === aufgabeId)).at(-1)
            ?.checkliste_status,
      )
      .filter((status) => !!status)
      .at(-1) ?? null,
);
