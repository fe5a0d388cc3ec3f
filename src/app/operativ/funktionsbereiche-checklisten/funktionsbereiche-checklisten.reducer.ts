/*
 * Keeps the state of a page that shows an event's function areas with their checklists, grouped by
 * phase. A request notes its event id, and an answer or failure counts only while that id is still
 * the one asked for, so late replies to an earlier request change nothing. The expanded areas are
 * held apart from the loaded list, as a set of keys, and therefore outlive a reload and a page
 * reset. The selectors at the end join the two again for display.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { nachReihenfolge } from '../aufgaben-gemeinsam/nach-reihenfolge';
import * as ui from './funktionsbereiche-checklisten.actions.ui';

/**
 * Key of this slice in the store. getModuleState looks it up under this name, so the slice has to
 * be registered with the same constant.
 */
export const FunktionsbereicheChecklistenFeature = 'FunktionsbereicheChecklistenPage';

/** The phase that stands for the event as a whole. */
const GANZE_VERANSTALTUNG = 'VERANSTALTUNG';

export interface PageState {
  /** The event asked for last: the answer for any other one would put its function areas under the wrong event. */
  angefragteVeranstaltungId: string | null;
  /**
   * Null until an answer has come, and again after a page reset or a request for a different
   * event. An empty array means that an answer came without phases.
   */
  phasenVeranstaltungFunktionsbereiche: op.PhasenVeranstaltungFunktionsbereiche[] | null;
  /**
   * Taken from the phase for the whole event; null when the answer has no such phase.
   */
  veranstaltungStatus: op.VeranstaltungStatus | null;
  uiZeigePhasenVeranstaltungFunktionsbereicheLaden: boolean;
  /**
   * Can be true while an older list of the same event is still held, since a failure does not
   * remove the list.
   */
  uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler: boolean;
  /** The expanded function areas, each by its open key. */
  activeFunktionsbereiche: ReadonlySet<string>;
  /** The event whose function areas were expanded when it was first loaded. */
  activeFunktionsbereicheVeranstaltungsId: string | null;
}

/**
 * Both resets build on this one object, so its set must not be changed in place; the toggle works
 * on a copy for that reason.
 */
export const initialPageState: PageState = {
  angefragteVeranstaltungId: null,
  phasenVeranstaltungFunktionsbereiche: null,
  veranstaltungStatus: null,
  uiZeigePhasenVeranstaltungFunktionsbereicheLaden: false,
  uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler: false,
  activeFunktionsbereiche: new Set(),
  activeFunktionsbereicheVeranstaltungsId: null,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.ToggleFunktionsbereichAction
  | op.GetVeranstaltungFunktionsbereicheChecklistenActions;

/**
 * The same function area can occur in several phases and is expanded in each separately. Area 12
 * in phase 3 gives "12-3", in phase 4 "12-4".
 */
const openKey = ({ funktionsbereich_id, phase_id }: op.FunktionsbereichStatus) => `${funktionsbereich_id}-${phase_id}`;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;

    // Drops the list and the flags but keeps the requested id, so an answer still on its way is
    // accepted. What the user has expanded or collapsed is kept too.
    case ui.PAGE_STATE_RESET: {
      const { angefragteVeranstaltungId, activeFunktionsbereiche, activeFunktionsbereicheVeranstaltungsId } = state;
      return {
        ...initialPageState,
        angefragteVeranstaltungId,
        activeFunktionsbereiche,
        activeFunktionsbereicheVeranstaltungsId,
      };
    }

    // Asking again for the same event leaves its list in place during loading; for another event
    // the list becomes null at once.
    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN:
      return {
        ...state,
        angefragteVeranstaltungId: action.veranstaltung_id,
        phasenVeranstaltungFunktionsbereiche:
          action.veranstaltung_id === state.angefragteVeranstaltungId
            ? state.phasenVeranstaltungFunktionsbereiche
            : null,
        uiZeigePhasenVeranstaltungFunktionsbereicheLaden: true,
        uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler: false,
      };

    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ERFOLGREICH: {
      if (action.veranstaltung_id !== state.angefragteVeranstaltungId) {
        return state;
      }
      // A missing payload counts as loaded and empty, which keeps it distinct from null, the sign
      // for not loaded.
      const phasen = action.payload ?? [];
      const status = phasen.find(({ phase }) => phase.phase_id === GANZE_VERANSTALTUNG)?.veranstaltung_status ?? null;
      const bisher = state.activeFunktionsbereicheVeranstaltungsId;
      // Everything is expanded only when an event comes in for the first time or after a different
      // one. If event 7 is loaded, an area collapsed and 7 loaded again, the area stays collapsed.
      // If 8 is loaded next, its keys are added to those already there, and a return to 7 expands
      // all areas of 7 again.
      const istNeu = bisher === null || (!!status?.veranstaltung_id && status.veranstaltung_id !== bisher);
      return {
        ...state,
        phasenVeranstaltungFunktionsbereiche: phasen,
        veranstaltungStatus: status,
        uiZeigePhasenVeranstaltungFunktionsbereicheLaden: false,
        activeFunktionsbereiche: istNeu
          ? new Set([
              ...state.activeFunktionsbereiche,
              ...phasen.flatMap((phase) =>
                phase.funktionsbereiche.map((each) => openKey(each.funktionsbereich_status)),
              ),
            ])
          : state.activeFunktionsbereiche,
        activeFunktionsbereicheVeranstaltungsId: status?.veranstaltung_id ?? '',
      };
    }

    case op.GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_FEHLER:
      return action.veranstaltung_id === state.angefragteVeranstaltungId
        ? {
            ...state,
            uiZeigePhasenVeranstaltungFunktionsbereicheLaden: false,
            uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler: true,
          }
        : state;

    case ui.TOGGLE_FUNKTIONSBEREICH_ACTION: {
      const key = openKey({ funktionsbereich_id: action.funktionsbereichId, phase_id: action.phaseId });
      const activeFunktionsbereiche = new Set(state.activeFunktionsbereiche);
      // Set.delete tells whether the key was there: if so the area is now collapsed, otherwise it
      // is added. The copy gives the state a new reference, without which the memoized selectors
      // would not notice the change.
      if (!activeFunktionsbereiche.delete(key)) {
        activeFunktionsbereiche.add(key);
      }
      return { ...state, activeFunktionsbereiche };
    }

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(FunktionsbereicheChecklistenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getVeranstaltungStatus = createSelector(getPageState, (state) => state.veranstaltungStatus);
export const getActiveFunktionsbereiche = createSelector(getPageState, (state) => state.activeFunktionsbereiche);
export const getUiZeigePhasenVeranstaltungFunktionsbereicheLaden = createSelector(
  getPageState,
  (state) => state.uiZeigePhasenVeranstaltungFunktionsbereicheLaden,
);
export const getUiZeigePhasenVeranstaltungFunktionsbereicheLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler,
);

/** The list as it came, null while there is none. */
export const getGeladenePhasen = createSelector(getPageState, (state) => state.phasenVeranstaltungFunktionsbereiche);

/** The phases with their checklists in order and with what is expanded. */
export const anzeigePhasen = (
  phasen: op.PhasenVeranstaltungFunktionsbereiche[] | null,
  activeFunktionsbereiche: ReadonlySet<string>,
) =>
  (phasen ?? []).map((phase) => ({
    ...phase,
    funktionsbereiche: phase.funktionsbereiche.map((eintrag) => ({
      ...eintrag,
      checklisten: nachReihenfolge(eintrag.checklisten, ({ checkliste }) => checkliste),
      open: activeFunktionsbereiche.has(openKey(eintrag.funktionsbereich_status)),
    })),
  }));

/**
 * Recomputed only when the list or the set gets a new reference, so a change of the loading flags
 * alone does not build new phase objects.
 */
export const getPhasenVeranstaltungFunktionsbereiche = createSelector(
  getGeladenePhasen,
  getActiveFunktionsbereiche,
  anzeigePhasen,
);
