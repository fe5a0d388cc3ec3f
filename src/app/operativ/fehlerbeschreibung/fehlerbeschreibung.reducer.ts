import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';
import * as ui from './fehlerbeschreibung.actions.ui';

export const FehlerbeschreibungFeature = 'FehlerbeschreibungPage';

export interface PageState {
  /** Answers for any other task are dropped: its fault would be sent as this one's. */
  aktuelleAufgabe: AufgabeIds | null;
  fehlerBeschreibung: op.FehlerBeschreibung | null;
  fehlerBeschreibungLaden: boolean;
  fehlerBeschreibungFehler: boolean;
  fehlerBildIds: op.FehlerBildIds | null;
  fehlerBildIdsLaden: boolean;
  fehlerBildIdsFehler: boolean;
}

export const initialPageState: PageState = {
  aktuelleAufgabe: null,
  fehlerBeschreibung: null,
  fehlerBeschreibungLaden: false,
  fehlerBeschreibungFehler: false,
  fehlerBildIds: null,
  fehlerBildIdsLaden: false,
  fehlerBildIdsFehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.AktuelleAufgabeSetzenAction
  | op.GetAufgabeFehlerBeschreibungActions
  | op.GetAufgabeFehlerBildIdsActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.AKTUELLE_AUFGABE_SETZEN:
      return { ...state, aktuelleAufgabe: action.aufgabe };

    case op.GET_AUFGABE_FEHLER_BESCHREIBUNG:
      return { ...state, fehlerBeschreibungLaden: true, fehlerBeschreibungFehler: false };
    case op.GET_AUFGABE_FEHLER_BESCHREIBUNG_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? {
            ...state,
            fehlerBeschreibung: action.payload,
            fehlerBeschreibungLaden: false,
            fehlerBeschreibungFehler: false,
          }
        : state;
    case op.GET_AUFGABE_FEHLER_BESCHREIBUNG_FEHLER:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, fehlerBeschreibungLaden: false, fehlerBeschreibungFehler: true }
        : state;

    case op.GET_AUFGABE_FEHLER_BILD_IDS:
      return { ...state, fehlerBildIdsLaden: true, fehlerBildIdsFehler: false };
    case op.GET_AUFGABE_FEHLER_BILD_IDS_ERFOLGREICH:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, fehlerBildIds: action.payload, fehlerBildIdsLaden: false, fehlerBildIdsFehler: false }
        : state;
    case op.GET_AUFGABE_FEHLER_BILD_IDS_FEHLER:
      return action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
        ? { ...state, fehlerBildIdsLaden: false, fehlerBildIdsFehler: true }
        : state;

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(FehlerbeschreibungFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getAktuelleAufgabe = createSelector(getPageState, (state) => state.aktuelleAufgabe);
export const getFehlerBeschreibung = createSelector(getPageState, (state) => state.fehlerBeschreibung);
export const getFehlerBeschreibungLaden = createSelector(getPageState, (state) => state.fehlerBeschreibungLaden);
export const getFehlerBeschreibungFehler = createSelector(getPageState, (state) => state.fehlerBeschreibungFehler);
export const getFehlerBildIds = createSelector(getPageState, (state) => state.fehlerBildIds);
export const getFehlerBildIdsLaden = createSelector(getPageState, (state) => state.fehlerBildIdsLaden);
export const getFehlerBildIdsFehler = createSelector(getPageState, (state) => state.fehlerBildIdsFehler);

export const getLaden = createSelector(getFehlerBeschreibungLaden, getFehlerBildIdsLaden, (...laden) =>
  laden.includes(true),
);
export const getLadefehler = createSelector(getFehlerBeschreibungFehler, getFehlerBildIdsFehler, (...fehler) =>
  fehler.includes(true),
);
export const getTextFehlt = createSelector(getFehlerBeschreibungLaden, getFehlerBeschreibungFehler, (...fehlt) =>
  fehlt.includes(true),
);
