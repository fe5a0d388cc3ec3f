import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN,
  GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH,
  GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER,
  GetFunktionsbereichChecklistenAufgabenAction,
  GetFunktionsbereichChecklistenAufgabenErfolgreichAction,
  GetFunktionsbereichChecklistenAufgabenFehlerAction,
  PhasenChecklistenAufgaben,
} from '@lumra-app/clients/veranstaltungen';
import { nachReihenfolge } from '../aufgaben-gemeinsam/nach-reihenfolge';
import {
  ChecklisteId,
  FunktionsbereichId,
  PAGE_STATE_RESET,
  PageStateResetAction,
  SETZE_CHECKLISTE,
  SETZE_FUNKTIONSBEREICH,
  SetzeChecklisteAction,
  SetzeFunktionsbereichAction,
} from './funktionsbereich-checklisten-aufgaben.actions.ui';

export const FunktionsbereichChecklistenAufgabenFeature = 'FunktionsbereichChecklistenAufgabenPage';

export interface PageState {
  phasenChecklistenAufgaben: PhasenChecklistenAufgaben[] | null;
  uiZeigeFbChecklistenAufgabenLaden: boolean;
  uiZeigeFbChecklistenAufgabenLadenFehler: boolean;
  aktuelleCheckliste: ChecklisteId | null;
  aktuellerFunktionsbereich: FunktionsbereichId | null;
  /** Where the current checklist stands in the list. */
  initialSlide: number | null;
}

export const initialPageState: PageState = {
  phasenChecklistenAufgaben: null,
  uiZeigeFbChecklistenAufgabenLaden: false,
  uiZeigeFbChecklistenAufgabenLadenFehler: false,
  aktuelleCheckliste: null,
  aktuellerFunktionsbereich: null,
  initialSlide: null,
};

type Actions =
  | AppResetAction
  | PageStateResetAction
  | SetzeFunktionsbereichAction
  | SetzeChecklisteAction
  | GetFunktionsbereichChecklistenAufgabenAction
  | GetFunktionsbereichChecklistenAufgabenErfolgreichAction
  | GetFunktionsbereichChecklistenAufgabenFehlerAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case PAGE_STATE_RESET:
      return initialPageState;
    case SETZE_FUNKTIONSBEREICH:
      return { ...state, aktuellerFunktionsbereich: action.funktionsbereich };
    case SETZE_CHECKLISTE:
      return { ...state, aktuelleCheckliste: action.checkliste };

    case GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN:
      return { ...state, uiZeigeFbChecklistenAufgabenLaden: true };

    case GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH: {
      if (action.funktionsbereich_id !== state.aktuellerFunktionsbereich?.funktionsbereich_id) {
        return state; // the user has moved on to another function area
      }
      const geladen = {
        ...state,
        uiZeigeFbChecklistenAufgabenLaden: false,
        uiZeigeFbChecklistenAufgabenLadenFehler: false,
      };
      if (!action.payload) {
        return { ...geladen, phasenChecklistenAufgaben: null };
      }
      const checklisten = nachReihenfolge(action.payload, ({ checkliste }) => checkliste).map((eintrag) => ({
        ...eintrag,
        phasen: eintrag.phasen.map((phase) => ({
          ...phase,
          aufgaben: nachReihenfolge(phase.aufgaben, (aufgabe) => aufgabe),
        })),
      }));
      const aktuelle = checklisten.findIndex(
        ({ checkliste }) => checkliste.checkliste_id === state.aktuelleCheckliste?.checkliste_id,
      );
      return { ...geladen, phasenChecklistenAufgaben: checklisten, initialSlide: Math.max(aktuelle, 0) };
    }

    case GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER:
      return action.funktionsbereich_id === state.aktuellerFunktionsbereich?.funktionsbereich_id
        ? { ...state, uiZeigeFbChecklistenAufgabenLaden: false, uiZeigeFbChecklistenAufgabenLadenFehler: true }
        : state;

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(FunktionsbereichChecklistenAufgabenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getPhasenChecklistenAufgaben = createSelector(getPageState, (state) => state.phasenChecklistenAufgaben);
export const getUiZeigeFbChecklistenAufgabenLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeFbChecklistenAufgabenLaden,
);
export const getUiZeigeFbChecklistenAufgabenLadenFehler = createSelector(
  getPageState,
  (state) => state.uiZeigeFbChecklistenAufgabenLadenFehler,
);
export const getAktuellerFunktionsbereich = createSelector(getPageState, (state) => state.aktuellerFunktionsbereich);
export const getAktuelleCheckliste = createSelector(getPageState, (state) => state.aktuelleCheckliste);
export const getInitialSlide = createSelector(getPageState, (state) => state.initialSlide);
export const getSlideOps = createSelector(getInitialSlide, (initialSlide) => ({ initialSlide, slidesPerView: 1 }));
