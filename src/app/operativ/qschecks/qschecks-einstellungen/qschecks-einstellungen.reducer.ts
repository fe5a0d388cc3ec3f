/*
 * Keeps the plan roles of one event, with flags for loading and failure. A request notes its
 * event's id, and an answer or failure counts only if it carries the same id. Resetting the app or
 * the page, or setting the event, puts everything back to the start, so that answers still under
 * way no longer match.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
} from '../../app-state/actions/veranstaltung.actions';
import * as ui from './qschecks-einstellungen.actions.ui';

export const QsChecksEinstellungenFeature = 'QsChecksEinstellungenPage';

export interface PageState {
  /** The event asked for last: plans of any other one must not be offered. */
  veranstaltungId: string | null;
  /**
   * Null until an answer has arrived since the last reset. A new request or a failure leaves it in
   * place.
   */
  pruefplanRollenListe: op.VeranstaltungPruefplanRollenListe | null;
  pruefplanRollenListeLaden: boolean;
  pruefplanRollenListeFehler: boolean;
}

export const initialPageState: PageState = {
  veranstaltungId: null,
  pruefplanRollenListe: null,
  pruefplanRollenListeLaden: false,
  pruefplanRollenListeFehler: false,
};

type Actions =
  | AppResetAction
  | AktuelleVeranstaltungSetzenAction
  | ui.PageStateResetAction
  | op.GetVeranstaltungPruefplanRollenListeActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    // This sets the noted id to null as well: an answer for A that comes after the change is
    // dropped even if B has not been asked for yet.
    case APP_RESET_ACTION:
    case AKTUELLE_VERANSTALTUNG_SETZEN:
    case ui.PAGE_STATE_RESET:
      return initialPageState;

    case op.GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE:
      return {
        ...state,
        veranstaltungId: action.veranstaltung_id,
        pruefplanRollenListeLaden: true,
        pruefplanRollenListeFehler: false,
      };
    case op.GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_ERFOLGREICH:
      // After requests for A and then B the noted id is B, so A's answer gives back the same state
      // object and the selectors see no change.
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            pruefplanRollenListe: action.payload,
            pruefplanRollenListeLaden: false,
            pruefplanRollenListeFehler: false,
          }
        : state;
    // Only the flags change, so a list loaded before can stand beside the error.
    case op.GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, pruefplanRollenListeLaden: false, pruefplanRollenListeFehler: true }
        : state;

    // The store passes every action to this reducer; those of other features must leave the state
    // as it is.
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(QsChecksEinstellungenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getPruefplanRollenListe = createSelector(getPageState, (state) => state.pruefplanRollenListe);
export const getPruefplanRollenListeLaden = createSelector(getPageState, (state) => state.pruefplanRollenListeLaden);
export const getPruefplanRollenListeFehler = createSelector(getPageState, (state) => state.pruefplanRollenListeFehler);
