/*
 * Keeps the saved remark of one run along with its loading and error flags. A request notes the
 * run's id, and answers and failures for another run leave the state untouched. This way answers
 * may arrive in a different order from the requests without mixing up two runs.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import * as ui from './qschecks-prueflauf-bemerkung.actions.ui';

export const QsChecksPrueflaufBemerkungFeature = 'QsChecksPrueflaufBemerkungPage';

export interface PageState {
  /** The run asked for last: the remark of any other one would be sent as this one's. */
  prueflaufId: string | null;
  /** Null until the server has said what it has; an empty one if it has none. */
  prueflaufBemerkung: op.PrueflaufBemerkung | null;
  prueflaufBemerkungLaden: boolean;
  prueflaufBemerkungFehler: boolean;
}

/**
 * The null id also serves the reset: an answer that comes in afterwards finds no run to match and
 * is ignored.
 */
export const initialPageState: PageState = {
  prueflaufId: null,
  prueflaufBemerkung: null,
  prueflaufBemerkungLaden: false,
  prueflaufBemerkungFehler: false,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetPrueflaufBemerkungActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;

    case op.GET_PRUEFLAUF_BEMERKUNG:
      // A repeated request for the same run keeps the remark while it loads. For another run the
      // state starts empty: after L1, a request for L2 gives a null remark until L2's answer is
      // there.
      return {
        ...(action.prueflauf_id === state.prueflaufId ? state : initialPageState),
        prueflaufId: action.prueflauf_id,
        prueflaufBemerkungLaden: true,
        prueflaufBemerkungFehler: false,
      };
    case op.GET_PRUEFLAUF_BEMERKUNG_ERFOLGREICH:
      // If the server has no remark, one with empty text is stored, so that null goes on meaning
      // that nothing was heard yet.
      return action.prueflauf_id === state.prueflaufId
        ? {
            ...state,
            prueflaufBemerkung: action.payload ?? { prueflauf_id: action.prueflauf_id, bemerkung: '' },
            prueflaufBemerkungLaden: false,
            prueflaufBemerkungFehler: false,
          }
        : state;
    case op.GET_PRUEFLAUF_BEMERKUNG_FEHLER:
      // The failure sets the flag but keeps a remark from an earlier load; the next request clears
      // the flag again.
      return action.prueflauf_id === state.prueflaufId
        ? { ...state, prueflaufBemerkungLaden: false, prueflaufBemerkungFehler: true }
        : state;

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(QsChecksPrueflaufBemerkungFeature);
/**
 * There is no fallback to the initial state, so this may be read only once the module has
 * registered the feature.
 */
export const getPageState = createSelector(getModuleState, (state) => state.page);
/**
 * Returns the same object while only the flags change, which spares subscribers a new value at the
 * start of a reload.
 */
export const getPrueflaufBemerkung = createSelector(getPageState, (state) => state.prueflaufBemerkung);
export const getPrueflaufBemerkungLaden = createSelector(getPageState, (state) => state.prueflaufBemerkungLaden);
export const getPrueflaufBemerkungFehler = createSelector(getPageState, (state) => state.prueflaufBemerkungFehler);
