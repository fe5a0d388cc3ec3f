/*
 * Keeps the saved remark of one check item along with its loading and error flags. A request notes
 * which run and item it is for, and an answer or failure changes the state only if it matches that
 * note. So a late answer for an item left behind cannot replace the current one.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import * as ui from './qschecks-prueflauf-aufgabe-bemerkung.actions.ui';

export const QsChecksPrueflaufAufgabeBemerkungFeature = 'QsChecksPrueflaufAufgabeBemerkungPage';

export interface PageState {
  /** The check item asked for last and its run: the remark of any other one would be sent as this one's. */
  prueflaufId: string | null;
  aufgabeId: string | null;
  /** Null until the server has said what it has; an empty one if it has none. */
  aufgabeBemerkung: op.PrueflaufAufgabeBemerkung | null;
  aufgabeBemerkungLaden: boolean;
  aufgabeBemerkungFehler: boolean;
}

/**
 * With both ids null, an answer still under way after a reset matches nothing and is dropped.
 */
export const initialPageState: PageState = {
  prueflaufId: null,
  aufgabeId: null,
  aufgabeBemerkung: null,
  aufgabeBemerkungLaden: false,
  aufgabeBemerkungFehler: false,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetPrueflaufAufgabeBemerkungActions;

/**
 * Both ids have to agree: the item alone does not tell in which run the remark was made.
 */
function istGefragt(state: PageState, action: { prueflauf_id: string; aufgabe_id: string }): boolean {
  return action.prueflauf_id === state.prueflaufId && action.aufgabe_id === state.aufgabeId;
}

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;

    case op.GET_PRUEFLAUF_AUFGABE_BEMERKUNG:
      // Asking again for the same item keeps its remark on hand during the reload. Going from item
      // A7 to A8 starts from the empty state, so A7's remark is gone before A8's arrives.
      return {
        ...(istGefragt(state, action) ? state : initialPageState),
        prueflaufId: action.prueflauf_id,
        aufgabeId: action.aufgabe_id,
        aufgabeBemerkungLaden: true,
        aufgabeBemerkungFehler: false,
      };
    case op.GET_PRUEFLAUF_AUFGABE_BEMERKUNG_ERFOLGREICH:
      // A missing payload becomes a remark with empty text, because null already stands for an
      // answer not yet received.
      return istGefragt(state, action)
        ? {
            ...state,
            aufgabeBemerkung: action.payload ?? {
              prueflauf_id: action.prueflauf_id,
              pruefaufgabe_id: action.aufgabe_id,
              bemerkung: '',
            },
            aufgabeBemerkungLaden: false,
            aufgabeBemerkungFehler: false,
          }
        : state;
    case op.GET_PRUEFLAUF_AUFGABE_BEMERKUNG_FEHLER:
      // A remark loaded earlier stays when a reload fails; only the flags change.
      return istGefragt(state, action)
        ? { ...state, aufgabeBemerkungLaden: false, aufgabeBemerkungFehler: true }
        : state;

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(QsChecksPrueflaufAufgabeBemerkungFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
/**
 * Changes of the flags leave this reference as it is, so a subscriber of the remark gets no new
 * value when a reload merely starts or fails.
 */
export const getAufgabeBemerkung = createSelector(getPageState, (state) => state.aufgabeBemerkung);
export const getAufgabeBemerkungLaden = createSelector(getPageState, (state) => state.aufgabeBemerkungLaden);
export const getAufgabeBemerkungFehler = createSelector(getPageState, (state) => state.aufgabeBemerkungFehler);
