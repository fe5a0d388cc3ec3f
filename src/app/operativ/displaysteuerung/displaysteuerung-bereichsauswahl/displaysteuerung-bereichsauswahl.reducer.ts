/*
 * Holds the list of display areas with its loading and error flags. A request sets the loading
 * flag, and its success or failure clears it again. The list carries no key to match against, so
 * an answer is accepted even if the page was reset meanwhile.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/displaysteuerung';
import * as ui from './displaysteuerung-bereichsauswahl.actions.ui';

export const DisplaysteuerungBereichsauswahlFeature = 'DisplaysteuerungBereichsauswahlPage';

export interface PageState {
  /** Null until a list has arrived; an empty list means that there are no areas. */
  bereiche: op.BereichListItem[] | null;
  bereicheLaden: boolean;
  bereicheFehler: boolean;
}

export const initialPageState: PageState = { bereiche: null, bereicheLaden: false, bereicheFehler: false };

type Actions = AppResetAction | ui.PageStateResetAction | op.GetBereicheListeActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    // Both resets lead back to the same start, as this page has no settings to keep.
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_BEREICHE_LISTE:
      // The previous list stays while a new one loads, but an earlier error is cleared at once.
      return { ...state, bereicheLaden: true, bereicheFehler: false };
    case op.GET_BEREICHE_LISTE_ERFOLGREICH:
      // Sets every field without spreading the old state, so a required field added to PageState
      // must be set here as well.
      return { bereiche: action.payload, bereicheLaden: false, bereicheFehler: false };
    case op.GET_BEREICHE_LISTE_FEHLER:
      // A list that has already arrived survives a failed reload; the error flag stands beside it.
      return { ...state, bereicheLaden: false, bereicheFehler: true };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DisplaysteuerungBereichsauswahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getBereiche = createSelector(getPageState, (state) => state.bereiche);
export const getBereicheLaden = createSelector(getPageState, (state) => state.bereicheLaden);
export const getBereicheFehler = createSelector(getPageState, (state) => state.bereicheFehler);
