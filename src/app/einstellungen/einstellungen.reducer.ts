/*
 * Keeps a state without any fields for the screen. Both resets return the same initial object and
 * other actions the state they were given, so once set up it never changes and wakes no selector.
 */
import { ActionReducerMap } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as ui from './einstellungen.actions.ui';

export const EinstellungenFeature = 'EinstellungenPage';

/** What the screen shows belongs to the settings service. */
export type PageState = Record<string, never>;

export const initialPageState: PageState = {};

type Actions = AppResetAction | ui.PageStateResetAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };
