/*
 * Holds what the page knows about its function area and sorts each answer on arrival. A visit runs
 * from reset through naming area and checklist to loading; the answer then fills the list and
 * fixes the index of the first slide. Answers and failures carry the id of their area and are
 * dropped if it isn't the current one. The selectors at the end build on one another, from the
 * feature slice down to single fields.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { nachReihenfolge } from '../aufgaben-gemeinsam/nach-reihenfolge';
import * as ui from './funktionsbereich-checklisten-aufgaben.actions.ui';

export const FunktionsbereichChecklistenAufgabenFeature = 'FunktionsbereichChecklistenAufgabenPage';

export interface PageState {
  /**
   * Null means that there is no answer to show, while an empty array is an answer without
   * checklists.
   */
  phasenChecklistenAufgaben: op.PhasenChecklistenAufgaben[] | null;
  uiZeigeFbChecklistenAufgabenLaden: boolean;
  uiZeigeFbChecklistenAufgabenLadenFehler: boolean;
  aktuelleCheckliste: ui.ChecklisteId | null;
  /**
   * Answers are checked against this id, so it has to be set before the loading begins.
   */
  aktuellerFunktionsbereich: ui.FunktionsbereichId | null;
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
  | ui.PageStateResetAction
  | ui.SetzeFunktionsbereichAction
  | ui.SetzeChecklisteAction
  | op.GetFunktionsbereichChecklistenAufgabenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.SETZE_FUNKTIONSBEREICH:
      return { ...state, aktuellerFunktionsbereich: action.funktionsbereich };
    case ui.SETZE_CHECKLISTE:
      return { ...state, aktuelleCheckliste: action.checkliste };

    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN:
      // List and error flag stay as they are: a reload doesn't empty the screen, and an earlier
      // failure stands until an answer succeeds.
      return { ...state, uiZeigeFbChecklistenAufgabenLaden: true };

    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH: {
      if (action.funktionsbereich_id !== state.aktuellerFunktionsbereich?.funktionsbereich_id) {
        return state; // the user has moved on to another function area
      }
      const geladen = {
        ...state,
        uiZeigeFbChecklistenAufgabenLaden: false,
        uiZeigeFbChecklistenAufgabenLadenFehler: false,
      };
      // An answer without content ends the loading but leaves no list; the index of the first
      // slide stays as it was.
      if (!action.payload) {
        return { ...geladen, phasenChecklistenAufgaben: null };
      }
      // Sorts the checklists, then the tasks within each phase; the phases keep the order of the
      // answer. Entries and phases are copied, so the objects in the action don't receive the
      // sorted tasks.
      const checklisten = nachReihenfolge(action.payload, ({ checkliste }) => checkliste).map((eintrag) => ({
        ...eintrag,
        phasen: eintrag.phasen.map((phase) => ({
          ...phase,
          aufgaben: nachReihenfolge(phase.aufgaben, (aufgabe) => aufgabe),
        })),
      }));
      // Searched in the sorted list, as the index is used for the slides. An answer of C2, C1, C3
      // becomes C1, C2, C3, and C2 gives 1.
      const aktuelle = checklisten.findIndex(
        ({ checkliste }) => checkliste.checkliste_id === state.aktuelleCheckliste?.checkliste_id,
      );
      // A checklist that isn't in the list gives -1, which would be no slide; it becomes 0, the
      // first one.
      return { ...geladen, phasenChecklistenAufgaben: checklisten, initialSlide: Math.max(aktuelle, 0) };
    }

    // A failed load touches only the two flags, so a list loaded before stays. A failure for
    // another area changes nothing.
    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER:
      return action.funktionsbereich_id === state.aktuellerFunktionsbereich?.funktionsbereich_id
        ? { ...state, uiZeigeFbChecklistenAufgabenLaden: false, uiZeigeFbChecklistenAufgabenLadenFehler: true }
        : state;

    default:
      return state;
  }
}

/**
 * The key page is the one that getPageState reads.
 */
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
/**
 * Memoised, so the same object is handed out until the index changes. The index is null before the
 * first answer.
 */
export const getSlideOps = createSelector(getInitialSlide, (initialSlide) => ({ initialSlide, slidesPerView: 1 }));
