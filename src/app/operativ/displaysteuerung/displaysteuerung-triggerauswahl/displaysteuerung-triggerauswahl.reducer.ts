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
  /** What became of the triggers that the user has fired, by their ids. Whoever sees nothing of it fires a second time. */
  ausgeloeste: Readonly<Record<string, 'wirdGesendet' | 'gesendet' | undefined>>;
}

export const initialPageState: PageState = {
  bereichId: null,
  bereich: null,
  bereichLaden: false,
  bereichFehler: false,
  ausgeloeste: {},
};

type Actions =
  AppResetAction | ui.PageStateResetAction | op.GetBereichDetailActions | op.PostBereichTriggerAusloesenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET: {
      const unterwegs = Object.entries(state.ausgeloeste).filter(([, stand]) => stand === 'wirdGesendet');
      return { ...initialPageState, ausgeloeste: Object.fromEntries(unterwegs) };
    }
    case op.GET_BEREICH_DETAIL:
      return { ...state, bereichId: action.bereich_id, bereichLaden: true, bereichFehler: false };
    case op.GET_BEREICH_DETAIL_ERFOLGREICH:
      return action.bereich_id === state.bereichId
        ? { ...state, bereich: action.payload, bereichLaden: false, bereichFehler: false }
        : state;
    case op.GET_BEREICH_DETAIL_FEHLER:
      return action.bereich_id === state.bereichId ? { ...state, bereichLaden: false, bereichFehler: true } : state;
    case op.POST_BEREICH_TRIGGER_AUSLOESEN:
      return mitStand(state, action.bereichTriggerRequest, 'wirdGesendet');
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH:
      return mitStand(state, action.bereichTriggerRequest, 'gesendet');
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER:
      return mitStand(state, action.bereichTriggerRequest, undefined);
    default:
      return state;
  }
}

const mitStand = (
  state: PageState,
  { trigger_id }: op.BereichTriggerRequest,
  stand: 'wirdGesendet' | 'gesendet' | undefined,
): PageState => ({ ...state, ausgeloeste: { ...state.ausgeloeste, [trigger_id]: stand } });

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DisplaysteuerungTriggerauswahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getBereich = createSelector(getPageState, (state) => state.bereich);
export const getBereichLaden = createSelector(getPageState, (state) => state.bereichLaden);
export const getBereichFehler = createSelector(getPageState, (state) => state.bereichFehler);
export const getAusgeloeste = createSelector(getPageState, (state) => state.ausgeloeste);
