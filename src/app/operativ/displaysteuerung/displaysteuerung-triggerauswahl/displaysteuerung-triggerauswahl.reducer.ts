import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/displaysteuerung';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';

export const DisplaysteuerungTriggerauswahlFeature = 'DisplaysteuerungTriggerauswahlPage';

export interface PageState {
  /** The area asked for last: the answer for any other one would put its triggers under the wrong name. */
  bereichId: string | null;
  bereich: op.BereichDetail | null;
  bereichLaden: boolean;
  bereichFehler: boolean;
}

export const initialPageState: PageState = {
  bereichId: null,
  bereich: null,
  bereichLaden: false,
  bereichFehler: false,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetBereichDetailActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_BEREICH_DETAIL:
      return { ...state, bereichId: action.bereich_id, bereichLaden: true, bereichFehler: false };
    case op.GET_BEREICH_DETAIL_ERFOLGREICH:
      return action.bereich_id === state.bereichId
        ? { ...state, bereich: action.payload, bereichLaden: false, bereichFehler: false }
        : state;
    case op.GET_BEREICH_DETAIL_FEHLER:
      return action.bereich_id === state.bereichId ? { ...state, bereichLaden: false, bereichFehler: true } : state;
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DisplaysteuerungTriggerauswahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getBereich = createSelector(getPageState, (state) => state.bereich);
export const getBereichLaden = createSelector(getPageState, (state) => state.bereichLaden);
export const getBereichFehler = createSelector(getPageState, (state) => state.bereichFehler);
