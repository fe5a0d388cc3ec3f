import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/displaysteuerung';
import type { Betreff } from 'app/failed-command.effects';
import { WS_COMMAND_FAILED, WsCommandFailedAction } from 'app/websocket.actions';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';

export const DisplaysteuerungTriggerauswahlFeature = 'DisplaysteuerungTriggerauswahlPage';

/** "ungewiss": the answer was lost, and only the display itself can tell. */
type Stand = 'wirdGesendet' | 'gesendet' | 'ungewiss' | undefined;

export interface PageState {
  /** The area asked for last: the answer for any other one would put its triggers under the wrong name. */
  bereichId: string | null;
  bereich: op.BereichDetail | null;
  bereichLaden: boolean;
  bereichFehler: boolean;
  /** What became of the triggers that the user has fired, by their ids. Whoever sees nothing of it fires a second time. */
  ausgeloeste: Readonly<Record<string, Stand>>;
  zuletztAusgeloest: op.BereichTriggerRequest | null;
}

export const initialPageState: PageState = {
  bereichId: null,
  bereich: null,
  bereichLaden: false,
  bereichFehler: false,
  ausgeloeste: {},
  zuletztAusgeloest: null,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | op.GetBereichDetailActions
  | op.PostBereichTriggerAusloesenActions
  | WsCommandFailedAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET: {
      const { ausgeloeste, zuletztAusgeloest } = state;
      const gezeigte = Object.entries(ausgeloeste).filter(
        ([, stand]) => action.waehrendBesuch || stand === 'wirdGesendet',
      );
      return { ...initialPageState, ausgeloeste: Object.fromEntries(gezeigte), zuletztAusgeloest };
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
      return {
        ...mitStand(state, action.bereichTriggerRequest, 'wirdGesendet'),
        zuletztAusgeloest: action.bereichTriggerRequest,
      };
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH:
      return state.ausgeloeste[action.bereichTriggerRequest.trigger_id]
        ? mitStand(state, action.bereichTriggerRequest, 'gesendet')
        : state;
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER: {
      const istUngewiss = !!(action.optPayload as Betreff | null)?.gesagtIn && !action.payload.status;
      return mitStand(state, action.bereichTriggerRequest, istUngewiss ? 'ungewiss' : undefined);
    }
    // The server refuses a command just before or after its answer, and does not say which one.
    case WS_COMMAND_FAILED:
      return state.zuletztAusgeloest ? mitStand(state, state.zuletztAusgeloest, undefined) : state;
    default:
      return state;
  }
}

const mitStand = (state: PageState, { trigger_id }: op.BereichTriggerRequest, stand: Stand): PageState => ({
  ...state,
  ausgeloeste: { ...state.ausgeloeste, [trigger_id]: stand },
});

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DisplaysteuerungTriggerauswahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getBereich = createSelector(getPageState, (state) => state.bereich);
export const getBereichLaden = createSelector(getPageState, (state) => state.bereichLaden);
export const getBereichFehler = createSelector(getPageState, (state) => state.bereichFehler);
export const getAusgeloeste = createSelector(getPageState, (state) => state.ausgeloeste);
