/*
 * Remembers which Aktionen are open and merges that with the globally loaded Deckblatt. Toggling
 * changes only the list of ids here; getAktionen then derives the entries with their open flag, so
 * the loaded data are not altered.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import { toggled } from 'vrek/toggled';
import { getVeranstaltungDeckblatt } from '../app-state/app.state.reducer';
import * as ui from './aktionen.actions.ui';

export const AktionenFeature = 'AktionenPage';

export interface PageState {
  /**
   * Ids and not records, so an entry stays open when the Deckblatt is loaded again with new
   * objects.
   */
  activeAktionen: string[];
}

export const initialPageState: PageState = { activeAktionen: [] };

type Actions = AppResetAction | ui.PageStateResetAction | ui.ToggleAktionAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.TOGGEL_AKTION_ACTION:
      return { activeAktionen: toggled(state.activeAktionen, action.aktionId) };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(AktionenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
/**
 * Without a Deckblatt the result is null, while a loaded one without Aktionen gives an empty list,
 * so the page can tell the two apart. With activeAktionen holding only x, the entries x and y come
 * out with open true and open false. An id that no longer occurs in the Deckblatt has no effect.
 */
export const getAktionen = createSelector(
  getPageState,
  getVeranstaltungDeckblatt,
  ({ activeAktionen }, deckblatt) =>
    deckblatt &&
    (deckblatt.aktionen ?? []).map((aktion) => ({ ...aktion, open: activeAktionen.includes(aktion.aktion_id) })),
);
