/*
 * Keeps, for one event at a time, the areas to choose from and the message templates, each with
 * its own loading and failure flag. A request names the event and sets the loading flag; the
 * answer or the failure that follows counts only if it names that same event. Asking for another
 * event empties both lists, so nothing from the former event is offered under the new one. The
 * selectors at the end read from the feature state registered under MitteilungFeature.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './mitteilung.actions.ui';

export const MitteilungFeature = 'MitteilungPage';

export interface PageState {
  /** The event asked for last: another one has other areas and templates. */
  veranstaltungId: string | null;
  uiZeigeFunktionsbereicheLaden: boolean;
  uiZeigeFunktionsbereicheLadefehler: boolean;
  /**
   * Null until the first answer for this event has come, whereas the templates start as an empty
   * list; there only the flags tell "not loaded yet" from "none there".
   */
  uiFunktionsbereicheZurAuswahl: op.Funktionsbereich[] | null;
  mitteilungsVorlagen: op.VeranstaltungMitteilungsVorlage[];
  mitteilungsVorlagenLaden: boolean;
  mitteilungsVorlagenFehler: boolean;
}

export const initialPageState: PageState = {
  veranstaltungId: null,
  uiZeigeFunktionsbereicheLaden: false,
  uiZeigeFunktionsbereicheLadefehler: false,
  uiFunktionsbereicheZurAuswahl: null,
  mitteilungsVorlagen: [],
  mitteilungsVorlagenLaden: false,
  mitteilungsVorlagenFehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | op.GetVeranstaltungFunktionsbereicheActions
  | op.GetVeranstaltungMitteilungsVorlagenActions;

/**
 * Gives back the same state for the event already asked for, so a reload keeps what is shown. With
 * A loaded, a request for B starts from the initial values with veranstaltungId B, and the areas
 * and templates of A are gone before B has answered.
 */
const fuer = (state: PageState, veranstaltungId: string): PageState =>
  veranstaltungId === state.veranstaltungId ? state : { ...initialPageState, veranstaltungId };

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      // This also sets veranstaltungId to null, so an answer still under way matches no event and
      // is dropped.
      return initialPageState;
    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE:
      return { ...fuer(state, action.veranstaltung_id), uiZeigeFunktionsbereicheLaden: true };
    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ERFOLGREICH:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            uiFunktionsbereicheZurAuswahl: action.payload,
            uiZeigeFunktionsbereicheLaden: false,
            uiZeigeFunktionsbereicheLadefehler: false,
          }
        : state;
    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE_FEHLER:
      // Touches the flags only: areas loaded before stay available when a reload fails.
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, uiZeigeFunktionsbereicheLaden: false, uiZeigeFunktionsbereicheLadefehler: true }
        : state;
    case op.GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN:
      return {
        ...fuer(state, action.veranstaltung_id),
        mitteilungsVorlagenLaden: true,
        mitteilungsVorlagenFehler: false,
      };
    case op.GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_ERFOLGREICH:
      // After A and then B were asked for, a late answer for A fails this test and leaves the
      // state object as it is. A missing payload becomes an empty list, so readers need no null
      // check.
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            mitteilungsVorlagen: action.payload ?? [],
            mitteilungsVorlagenLaden: false,
            mitteilungsVorlagenFehler: false,
          }
        : state;
    case op.GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, mitteilungsVorlagenLaden: false, mitteilungsVorlagenFehler: true }
        : state;
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

/**
 * Finds the state by name: the reducers must be registered under the same MitteilungFeature.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(MitteilungFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getUiZeigeFunktionsbereicheLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeFunktionsbereicheLaden,
);
export const getUiZeigeFunktionsbereicheLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeFunktionsbereicheLadefehler,
);
export const getUiFunktionsbereicheZurAuswahl = createSelector(
  getPageState,
  (state) => state.uiFunktionsbereicheZurAuswahl,
);
export const getMitteilungsVorlagen = createSelector(getPageState, (state) => state.mitteilungsVorlagen);
export const getMitteilungsVorlagenLaden = createSelector(getPageState, (state) => state.mitteilungsVorlagenLaden);
export const getMitteilungsVorlagenFehler = createSelector(getPageState, (state) => state.mitteilungsVorlagenFehler);
