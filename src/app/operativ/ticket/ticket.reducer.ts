/*
 * Keeps two flags about the sending of a ticket: whether it is under way and whether it failed.
 * The send action sets the first, a failure swaps it for the second, and success or a reset clears
 * both, so they are never true together. The selectors at the end read the slice under the name
 * with which the module registers it.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/kommunikation';
import * as ui from './ticket.actions.ui';

export const TicketFeature = 'TicketPage';

export interface PageState {
  uiZeigeTicketSenden: boolean;
  uiZeigeTicketSendefehler: boolean;
}

export const initialPageState: PageState = { uiZeigeTicketSenden: false, uiZeigeTicketSendefehler: false };

type Actions = AppResetAction | ui.PageStateResetAction | op.PostTroubleTicketSendenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
    case op.POST_TROUBLE_TICKET_SENDEN_ERFOLGREICH:
      return initialPageState;
    case op.POST_TROUBLE_TICKET_SENDEN:
      // Sets both flags, so that a new attempt also takes away the error of the last one.
      return { uiZeigeTicketSenden: true, uiZeigeTicketSendefehler: false };
    case op.POST_TROUBLE_TICKET_SENDEN_FEHLER:
      return { uiZeigeTicketSenden: false, uiZeigeTicketSendefehler: true };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(TicketFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getUiZeigeTicketSenden = createSelector(getPageState, (state) => state.uiZeigeTicketSenden);
export const getUiZeigeTicketSendefehler = createSelector(getPageState, (state) => state.uiZeigeTicketSendefehler);
