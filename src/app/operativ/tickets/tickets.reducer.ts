/*
 * Holds the list of sent tickets and whether it is being loaded or could not be. A query goes from
 * loading to either success, which replaces the list, or failure, which keeps the list and raises
 * the error flag. A reset of the app or of the page goes back to the start.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/kommunikation';
import * as ui from './tickets.actions.ui';

export const TicketsFeature = 'TicketsPage';

export interface PageState {
  /**
   * Null until an answer has arrived. An answer without a payload is stored as an empty list, so
   * null does not stand for "no tickets".
   */
  troubleTicketsGesendete: op.TroubleTicket[] | null;
  uiZeigeTroubleTicketsGesendeteLaden: boolean;
  uiZeigeTroubleTicketsGesendeteLadefehler: boolean;
}

export const initialPageState: PageState = {
  troubleTicketsGesendete: null,
  uiZeigeTroubleTicketsGesendeteLaden: false,
  uiZeigeTroubleTicketsGesendeteLadefehler: false,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetTroubleTicketsGesendeteActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_TROUBLE_TICKETS_GESENDETE:
      // List and error flag stay as they are during loading, so the former tickets remain in view.
      // Success is what clears the error.
      return { ...state, uiZeigeTroubleTicketsGesendeteLaden: true };
    case op.GET_TROUBLE_TICKETS_GESENDETE_ERFOLGREICH:
      return {
        ...state,
        troubleTicketsGesendete: action.payload ?? [],
        uiZeigeTroubleTicketsGesendeteLaden: false,
        uiZeigeTroubleTicketsGesendeteLadefehler: false,
      };
    case op.GET_TROUBLE_TICKETS_GESENDETE_FEHLER:
      // The list of the last success survives a failed query. After a first query that fails it is
      // still null.
      return { ...state, uiZeigeTroubleTicketsGesendeteLaden: false, uiZeigeTroubleTicketsGesendeteLadefehler: true };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(TicketsFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getTroubleTicketsGesendete = createSelector(getPageState, (state) => state.troubleTicketsGesendete);
export const getUiZeigeTroubleTicketsGesendeteLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeTroubleTicketsGesendeteLaden,
);
export const getUiZeigeTroubleTicketsGesendeteLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeTroubleTicketsGesendeteLadefehler,
);
