import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/displaysteuerung';
import type { Betreff } from 'app/shared/formular/command.service';
import { WS_COMMAND_FAILED, WsCommandFailedAction } from 'app/websocket.actions';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';

export const DisplaysteuerungTriggerauswahlFeature = 'DisplaysteuerungTriggerauswahlPage';

/** "ungewiss": the answer was lost, and only the display itself can tell. */
type Stand = 'wirdGesendet' | 'gesendet' | 'ungewiss' | undefined;

/** What a trigger's command carries along. Without a network it is certain that nothing has been switched. */
export interface Ausloesung extends Betreff {
  warOnline: boolean;
}

export interface PageState {
  /** The area asked for last: the answer for any other one would put its triggers under the wrong name. */
  bereichId: string | null;
  bereich: op.BereichDetail | null;
  bereichLaden: boolean;
  bereichFehler: boolean;
  /** What became of the triggers that the user has fired, by their ids. Whoever sees nothing of it fires a second time. */
  ausgeloeste: Readonly<Record<string, Stand>>;
  /** The commands for them that the server may still refuse. It does not say which. */
  widerrufliche: readonly op.BereichTriggerRequest[];
}

export const initialPageState: PageState = {
  bereichId: null,
  bereich: null,
  bereichLaden: false,
  bereichFehler: false,
  ausgeloeste: {},
  widerrufliche: [],
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.TriggerEndgueltigAction
  | op.GetBereichDetailActions
  | op.PostBereichTriggerAusloesenActions
  | WsCommandFailedAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET: {
      const unterwegs = Object.entries(state.ausgeloeste).filter(([, stand]) => stand === 'wirdGesendet');
      return { ...initialPageState, ausgeloeste: Object.fromEntries(unterwegs), widerrufliche: state.widerrufliche };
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
        ...mitStand(state, 'wirdGesendet', action.bereichTriggerRequest.trigger_id),
        widerrufliche: [...state.widerrufliche, action.bereichTriggerRequest],
      };
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH: {
      const { trigger_id } = action.bereichTriggerRequest;
      return state.ausgeloeste[trigger_id] === 'wirdGesendet' ? mitStand(state, 'gesendet', trigger_id) : state;
    }
    case op.POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER: {
      const istUngewiss = (action.optPayload as Ausloesung | null)?.warOnline && !action.payload.status;
      return mitStand(state, istUngewiss ? 'ungewiss' : undefined, action.bereichTriggerRequest.trigger_id);
    }
    // It comes just before or after the answer.
    case WS_COMMAND_FAILED: {
      const triggerIds = new Set(state.widerrufliche.map(({ trigger_id }) => trigger_id));
      const stand = triggerIds.size > 1 ? 'ungewiss' : undefined;
      return { ...mitStand(state, stand, ...triggerIds), widerrufliche: [] };
    }
    case ui.TRIGGER_ENDGUELTIG:
      return { ...state, widerrufliche: state.widerrufliche.filter((each) => each !== action.payload) };
    default:
      return state;
  }
}

const mitStand = (state: PageState, stand: Stand, ...triggerIds: string[]): PageState => ({
  ...state,
  ausgeloeste: { ...state.ausgeloeste, ...Object.fromEntries(triggerIds.map((id) => [id, stand])) },
});

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DisplaysteuerungTriggerauswahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getBereich = createSelector(getPageState, (state) => state.bereich);
export const getBereichLaden = createSelector(getPageState, (state) => state.bereichLaden);
export const getBereichFehler = createSelector(getPageState, (state) => state.bereichFehler);
export const getAusgeloeste = createSelector(getPageState, (state) => state.ausgeloeste);
