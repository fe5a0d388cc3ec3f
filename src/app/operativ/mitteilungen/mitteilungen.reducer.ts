/*
 * Keeps the received and the sent messages of one event, grouped by day, along with a loading and
 * a failure flag for each list. Both lists share one veranstaltungId, which a request sets and
 * against which answers and failures are checked. That makes the order of answers harmless when
 * the user changes events quickly. The two lists are otherwise independent: one can fail while the
 * other is shown.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './mitteilungen.actions.ui';

export const MitteilungenFeature = 'MitteilungenPage';

export interface PageState {
  /** The event asked for last: the messages of any other one have no business here. */
  veranstaltungId: string | null;
  /**
   * Null means no answer yet for this event; an empty array means the server has answered and
   * there are none.
   */
  mitteilungen: op.DatumGruppeMitteilungen[] | null;
  uiZeigeMitteilungenLaden: boolean;
  uiZeigeMitteilungenLadefehler: boolean;
  mitteilungenGesendet: op.DatumGruppeMitteilungen[] | null;
  uiZeigeMitteilungenGesendetLaden: boolean;
  uiZeigeMitteilungenGesendetLadefehler: boolean;
}

/**
 * Also the value that a reset returns by identity, so it must never be changed in place.
 */
export const initialPageState: PageState = {
  veranstaltungId: null,
  mitteilungen: null,
  uiZeigeMitteilungenLaden: false,
  uiZeigeMitteilungenLadefehler: false,
  mitteilungenGesendet: null,
  uiZeigeMitteilungenGesendetLaden: false,
  uiZeigeMitteilungenGesendetLadefehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | op.GetMitteilungenGruppiertActions
  | op.GetMitteilungenGesendetGruppiertActions;

/** The lists of the event that is now asked for: those of another one go at once. */
const fuer = (state: PageState, veranstaltungId: string): PageState =>
  veranstaltungId === state.veranstaltungId ? state : { ...initialPageState, veranstaltungId };

/**
 * Every case returns either the given state or a new object, never a changed one; selectors and
 * signals notice changes by identity.
 */
export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_MITTEILUNGEN_GRUPPIERT:
      // Sets only the flag when the event is the same, so the old messages stay visible during a
      // reload, and an earlier failure stays noted until an answer succeeds. For a new event both
      // lists go, the sent one too, though only the received one was asked for.
      return { ...fuer(state, action.veranstaltung_id), uiZeigeMitteilungenLaden: true };
    case op.GET_MITTEILUNGEN_GRUPPIERT_ERFOLGREICH:
      // If B was asked for after A, the answer for A is dropped here and the loading flag stays on
      // until B answers.
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            mitteilungen: action.payload ?? [],
            uiZeigeMitteilungenLaden: false,
            uiZeigeMitteilungenLadefehler: false,
          }
        : state;
    case op.GET_MITTEILUNGEN_GRUPPIERT_FEHLER:
      // Leaves the messages alone: after a failed reload the list loaded before can still be shown
      // beside the error.
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, uiZeigeMitteilungenLaden: false, uiZeigeMitteilungenLadefehler: true }
        : state;
    case op.GET_MITTEILUNGEN_GESENDET_GRUPPIERT:
      return { ...fuer(state, action.veranstaltung_id), uiZeigeMitteilungenGesendetLaden: true };
    case op.GET_MITTEILUNGEN_GESENDET_GRUPPIERT_ERFOLGREICH:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            mitteilungenGesendet: action.payload ?? [],
            uiZeigeMitteilungenGesendetLaden: false,
            uiZeigeMitteilungenGesendetLadefehler: false,
          }
        : state;
    case op.GET_MITTEILUNGEN_GESENDET_GRUPPIERT_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, uiZeigeMitteilungenGesendetLaden: false, uiZeigeMitteilungenGesendetLadefehler: true }
        : state;
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

/**
 * Looks the state up by the name under which the module registers the reducers; the selectors
 * below build on it and recompute only when their input changes.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(MitteilungenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getMitteilungen = createSelector(getPageState, (state) => state.mitteilungen);
export const getMitteilungenGesendet = createSelector(getPageState, (state) => state.mitteilungenGesendet);
export const getUiZeigeMitteilungenLaden = createSelector(getPageState, (state) => state.uiZeigeMitteilungenLaden);
export const getUiZeigeMitteilungenLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeMitteilungenLadefehler,
);
export const getUiZeigeMitteilungenGesendetLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeMitteilungenGesendetLaden,
);
export const getUiZeigeMitteilungenGesendetLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeMitteilungenGesendetLadefehler,
);
