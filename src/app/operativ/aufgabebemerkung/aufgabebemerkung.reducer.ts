import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  type AufgabeBemerkung,
  type AufgabeBildIds,
  GET_AUFGABE_BEMERKUNG,
  GET_AUFGABE_BEMERKUNG_ERFOLGREICH,
  GET_AUFGABE_BEMERKUNG_FEHLER,
  GET_AUFGABE_BILD_IDS,
  GET_AUFGABE_BILD_IDS_ERFOLGREICH,
  GET_AUFGABE_BILD_IDS_FEHLER,
  type GetAufgabeBemerkungAction,
  type GetAufgabeBemerkungErfolgreichAction,
  type GetAufgabeBemerkungFehlerAction,
  type GetAufgabeBildIdsAction,
  type GetAufgabeBildIdsErfolgreichAction,
  type GetAufgabeBildIdsFehlerAction,
} from '@lumra-app/clients/veranstaltungen';
import { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';
import {
  AKTUELLE_AUFGABE_SETZEN,
  AktuelleAufgabeSetzenAction,
  PAGE_STATE_RESET,
  PageStateResetAction,
} from './aufgabebemerkung.actions.ui';

export const AufgabebemerkungFeature = 'AufgabebemerkungPage';

export interface PageState {
  /** Answers for any other task are dropped: its remark would be sent as this one's. */
  aktuelleAufgabe: AufgabeIds | null;
  aufgabeBemerkung: AufgabeBemerkung | null;
  aufgabeBemerkungLaden: boolean;
  aufgabeBemerkungFehler: boolean;
  bildIds: AufgabeBildIds | null;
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
  | PageStateResetAction
  | AktuelleAufgabeSetzenAction
  | GetAufgabeBemerkungAction
  | GetAufgabeBemerkungErfolgreichAction
  | GetAufgabeBemerkungFehlerAction
  | GetAufgabeBildIdsAction
  | GetAufgabeBildIdsErfolgreichAction
  | GetAufgabeBildIdsFehlerAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case PAGE_STATE_RESET:
      return initialPageState;
    case AKTUELLE_AUFGABE_SETZEN:
      return { ...state, aktuelleAufgabe: action.aufgabe };

    case GET_AUFGABE_BEMERKUNG:
      return { ...state, aufgabeBemerkungLaden: true, aufgabeBemerkungFehler: false };
    case GET_AUFGABE_BEMERKUNG_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? {
            ...state,
            aufgabeBemerkung: action.payload,
            aufgabeBemerkungLaden: false,
            aufgabeBemerkungFehler: false,
          }
        : state;
    case GET_AUFGABE_BEMERKUNG_FEHLER:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, aufgabeBemerkungLaden: false, aufgabeBemerkungFehler: true }
        : state;

    case GET_AUFGABE_BILD_IDS:
      return { ...state, bildIdsLaden: true, bildIdsFehler: false };
    case GET_AUFGABE_BILD_IDS_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, bildIds: action.payload, bildIdsLaden: false, bildIdsFehler: false }
        : state;
    case GET_AUFGABE_BILD_IDS_FEHLER:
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
