/*
 * Holds the current events for the page on which one is chosen, with a flag for loading and one
 * for a failed load. A query sets the first flag, and its outcome clears it: success replaces the
 * list and removes the error, failure keeps the list and sets the error. The page resets all this
 * each time it is entered, before it loads.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './veranstaltung-auswaehlen.actions.ui';

export const VeranstaltungAuswaehlenFeature = 'VeranstaltungAuswaehlenPage';

export interface PageState {
  /** Null until a list has arrived; an empty list means that there are no events. */
  veranstaltungenAktuelle: op.Veranstaltung[] | null;
  /**
   * True from the start of a query until its success, its failure or a reset.
   */
  uiZeigeVeranstaltungenAktuelleLaden: boolean;
  uiZeigeVeranstaltungenAktuelleLadefehler: boolean;
}

export const initialPageState: PageState = {
  veranstaltungenAktuelle: null,
  uiZeigeVeranstaltungenAktuelleLaden: false,
  uiZeigeVeranstaltungenAktuelleLadefehler: false,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetVeranstaltungenAktuelleActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_VERANSTALTUNGEN_AKTUELLE:
      // An error of the last query stays set while the next one runs, until that succeeds or a
      // reset comes.
      return { ...state, uiZeigeVeranstaltungenAktuelleLaden: true };
    case op.GET_VERANSTALTUNGEN_AKTUELLE_ERFOLGREICH:
      // Needs nothing of the former state, since it sets all three fields.
      return {
        veranstaltungenAktuelle: action.payload,
        uiZeigeVeranstaltungenAktuelleLaden: false,
        uiZeigeVeranstaltungenAktuelleLadefehler: false,
      };
    case op.GET_VERANSTALTUNGEN_AKTUELLE_FEHLER:
      // Keeps the list, so events loaded before a failed refresh are still there, beside the error
      // flag.
      return {
        ...state,
        uiZeigeVeranstaltungenAktuelleLaden: false,
        uiZeigeVeranstaltungenAktuelleLadefehler: true,
      };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

/**
 * Finds the slice by the same constant that the module registers it with, so the two cannot drift
 * apart.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(VeranstaltungAuswaehlenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getVeranstaltungenAktuelle = createSelector(getPageState, (state) => state.veranstaltungenAktuelle);
export const getUiZeigeVeranstaltungenAktuelleLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeVeranstaltungenAktuelleLaden,
);
export const getUiZeigeVeranstaltungenAktuelleLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeVeranstaltungenAktuelleLadefehler,
);
