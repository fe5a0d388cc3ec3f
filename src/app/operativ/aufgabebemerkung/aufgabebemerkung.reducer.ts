import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';
import * as ui from './aufgabebemerkung.actions.ui';

export const AufgabebemerkungFeature = 'AufgabebemerkungPage';

export interface PageState {
  /** Answers for any other task are dropped: its remark would be sent as this one's. */
  aktuelleAufgabe: AufgabeIds | null;
  aufgabeBemerkung: op.AufgabeBemerkung | null;
  aufgabeBemerkungLaden: boolean;
  aufgabeBemerkungFehler: boolean;
  bildIds: op.AufgabeBildIds | null;
  bildIdsLaden: boolean;
  bildIdsFehler: boolean;
}

export const initialPageState: PageState = {
  aktuelleAufgabe: null,
  aufgabeBemerkung: null,
  aufgabeBemerkungLaden: false,
  aufgabeBemerkungFehler: false,
  bildIds: null,
  bildIdsLaden: false,
  bildIdsFehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.AktuelleAufgabeSetzenAction
  | op.GetAufgabeBemerkungActions
  | op.GetAufgabeBildIdsActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.AKTUELLE_AUFGABE_SETZEN:
      return { ...state, aktuelleAufgabe: action.aufgabe };

    case op.GET_AUFGABE_BEMERKUNG:
      return { ...state, aufgabeBemerkungLaden: true, aufgabeBemerkungFehler: false };
    case op.GET_AUFGABE_BEMERKUNG_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? {
            ...state,
            aufgabeBemerkung: action.payload,
            aufgabeBemerkungLaden: false,
            aufgabeBemerkungFehler: false,
          }
        : state;
    case op.GET_AUFGABE_BEMERKUNG_FEHLER:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, aufgabeBemerkungLaden: false, aufgabeBemerkungFehler: true }
        : state;

    case op.GET_AUFGABE_BILD_IDS:
      return { ...state, bildIdsLaden: true, bildIdsFehler: false };
    case op.GET_AUFGABE_BILD_IDS_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, bildIds: action.payload, bildIdsLaden: false, bildIdsFehler: false }
        : state;
    case op.GET_AUFGABE_BILD_IDS_FEHLER:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, bildIdsLaden: false, bildIdsFehler: true }
        : state;

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(AufgabebemerkungFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getAktuelleAufgabe = createSelector(getPageState, (state) => state.aktuelleAufgabe);
export const getAufgabeBemerkung = createSelector(getPageState, (state) => state.aufgabeBemerkung);
export const getAufgabeBemerkungLaden = createSelector(getPageState, (state) => state.aufgabeBemerkungLaden);
export const getAufgabeBemerkungFehler = createSelector(getPageState, (state) => state.aufgabeBemerkungFehler);
export const getAufgabeBildIds = createSelector(getPageState, (state) => state.bildIds);
export const getAufgabeBildIdsLaden = createSelector(getPageState, (state) => state.bildIdsLaden);
export const getAufgabeBildIdsFehler = createSelector(getPageState, (state) => state.bildIdsFehler);

export const getLaden = createSelector(getAufgabeBemerkungLaden, getAufgabeBildIdsLaden, (...laden) =>
  laden.includes(true),
);
export const getLadefehler = createSelector(getAufgabeBemerkungFehler, getAufgabeBildIdsFehler, (...fehler) =>
  fehler.includes(true),
);
export const getTextFehlt = createSelector(getAufgabeBemerkungLaden, getAufgabeBemerkungFehler, (...fehlt) =>
  fehlt.includes(true),
);
