/*
 * Keeps two things apart: the list of events the dialog offers, which is fetched anew, and the
 * selection, which is stored and shared by the lists of the area. Each list registers
 * pageSaveReducer in its own feature and reads its copy through selektionSelectors. Answers from
 * the server touch both: they fill the offered list if they fit the latest question, and they
 * remove selected events that are no longer offered.
 */
import { ActionReducerMap, createFeatureSelector, createSelector, Selector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import type { VrekListEntry } from 'app/shared/vrek-list/vrek-list.model';
import { parseRecord } from 'vrek/json';
import * as ui from './veranstaltungselektion.actions.ui';

export const VeranstaltungselektionFeature = 'VeranstaltungselektionPage';

/** The choice outlives the app, whoever signs in next. */
export const VERANSTALTUNGSELEKTION_KEY = 'veranstaltungselektionPage';

/** The id that stands for no event. */
const OHNE_VERANSTALTUNG = '00000000-0000-0000-0000-000000000000';

export interface PageState {
  /** Whether the list asked for last holds only events with open incidents. */
  nurMitIncidents: boolean | null;
  veranstaltungen: op.VeranstaltungMinimal[];
  veranstaltungenLaden: boolean;
  veranstaltungenFehler: boolean;
}

/**
 * With null for the filter no answer fits, so one that arrives after a reset and before the next
 * question is ignored.
 */
export const initialPageState: PageState = {
  nurMitIncidents: null,
  veranstaltungen: [],
  veranstaltungenLaden: false,
  veranstaltungenFehler: false,
};

/** The events whose incidents the whole area shows. */
export interface PageSaveState {
  nurVeranstaltungenMitOffenenIncidents: boolean;
  selectedVeranstaltungsIds: string[];
}

/**
 * Used when nothing usable is stored: filter on, no event chosen.
 */
export const initialPageSaveState: PageSaveState = {
  nurVeranstaltungenMitOffenenIncidents: true,
  selectedVeranstaltungsIds: [],
};

type PageActions = ui.PageStateResetAction | op.GetVeranstaltungenActions;
type PageSaveActions =
  | ui.SetzeSelektierteVeranstaltungAction
  | ui.NurVeranstaltungenMitOffenenIncidentsSetzenAction
  | op.GetVeranstaltungenActions;

export function pageReducer(state = initialPageState, action: PageActions): PageState {
  switch (action.type) {
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    // Notes the filter with the question, so that the answer can be compared with it. A missing
    // flag counts as false. The former list stays in place while the new one loads.
    case op.GET_VERANSTALTUNGEN:
      // The report form asks for the active events alone, which would be the wrong list here.
      return action.nur_aktive
        ? state
        : {
            ...state,
            nurMitIncidents: !!action.nur_mit_incidents,
            veranstaltungenLaden: true,
            veranstaltungenFehler: false,
          };
    case op.GET_VERANSTALTUNGEN_ERFOLGREICH:
      return istGefragt(state, action)
        ? {
            ...state,
            veranstaltungen: action.payload ?? [],
            veranstaltungenLaden: false,
            veranstaltungenFehler: false,
          }
        : state;
    // A failure empties the list, so events fetched under another filter do not stand beside the
    // error.
    case op.GET_VERANSTALTUNGEN_FEHLER:
      return istGefragt(state, action)
        ? { ...state, veranstaltungen: [], veranstaltungenLaden: false, veranstaltungenFehler: true }
        : state;
    default:
      return state;
  }
}

/**
 * Tells whether an answer belongs to the latest question. If the filter went from true to false,
 * the late answer for true compares true with false and is dropped. Two questions with the same
 * filter cannot be told apart, and either answer counts.
 */
const istGefragt = (
  { nurMitIncidents }: PageState,
  { nur_aktive, nur_mit_incidents }: op.GetVeranstaltungenErfolgreichAction | op.GetVeranstaltungenFehlerAction,
) => !nur_aktive && !!nur_mit_incidents === nurMitIncidents;

/**
 * Each list of the area holds a copy of the selection, and all copies hear the same actions. One that is made later
 * begins with what is stored.
 */
export function pageSaveReducer(state = gespeicherteSelektion(), action: PageSaveActions): PageSaveState {
  switch (action.type) {
    case ui.SETZE_SELEKTIERTE_VERANSTALTUNG_IDS:
      return { ...state, selectedVeranstaltungsIds: action.payload };
    case ui.NUR_VERANSTALTUNGEN_MIT_OFFENEN_INCIDENTS:
      return { ...state, nurVeranstaltungenMitOffenenIncidents: action.payload };
    case op.GET_VERANSTALTUNGEN_ERFOLGREICH: {
      const angebot = action.payload;
      const ids = state.selectedVeranstaltungsIds;
      // Without a list in the answer every id stays. An empty list, in contrast, offers nothing,
      // so every id goes.
      const bleibt = (id: string) => !Array.isArray(angebot) || angebot.some((each) => each.veranstaltung_id === id);
      // With C, X, A selected and A, B, C offered, C and A remain in the order of the selection.
      // If nothing is lost the same object is returned, so selectors do not fire and nothing is
      // written to storage.
      return ids.every(bleibt) ? state : { ...state, selectedVeranstaltungsIds: ids.filter(bleibt) };
    }
    default:
      return state;
  }
}

/**
 * Runs as the default value of the state, thus once for each copy when its slice is created.
 * Stored text can have any shape, so both fields are checked, and one bad field discards both: an
 * id list without the filter flag gives the initial selection. An empty id list passes, as every
 * is true for it.
 */
function gespeicherteSelektion(): PageSaveState {
  const stored = parseRecord<Record<keyof PageSaveState, unknown>>(localStorage.getItem(VERANSTALTUNGSELEKTION_KEY));
  const { nurVeranstaltungenMitOffenenIncidents, selectedVeranstaltungsIds } = stored ?? {};
  return typeof nurVeranstaltungenMitOffenenIncidents === 'boolean' &&
    Array.isArray(selectedVeranstaltungsIds) &&
    selectedVeranstaltungsIds.every((id) => typeof id === 'string')
    ? { nurVeranstaltungenMitOffenenIncidents, selectedVeranstaltungsIds }
    : initialPageSaveState;
}

/** The part of a list's feature that holds its copy of the selection. */
export interface MitSelektion {
  /**
   * The reducer maps of the lists have to use this very key, as the selectors below read it.
   */
  veranstaltungselektionPage: PageSaveState;
}

/** How a list reads its copy. */
export function selektionSelectors(getModuleState: Selector<object, MitSelektion>) {
  const getPageVeranstaltungsselektionState = createSelector(
    getModuleState,
    (state) => state.veranstaltungselektionPage,
  );
  // Each call makes selectors of its own, so every list has its own memory of the last result.
  return {
    getPageVeranstaltungsselektionState,
    getSelectedVeranstaltungsIds: createSelector(
      getPageVeranstaltungsselektionState,
      (state) => state.selectedVeranstaltungsIds,
    ),
  };
}

interface ModuleState extends MitSelektion {
  page: PageState;
}

/**
 * never as the action type lets two reducers with different actions share one map.
 */
export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

export const getModuleState = createFeatureSelector<ModuleState>(VeranstaltungselektionFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
/**
 * This is the dialog's own copy, and the one the effects write to storage.
 */
export const { getPageVeranstaltungsselektionState: getPageSaveState, getSelectedVeranstaltungsIds } =
  selektionSelectors(getModuleState);
export const getNurVeranstaltungenMitOffenenIncidents = createSelector(
  getPageSaveState,
  (state) => state.nurVeranstaltungenMitOffenenIncidents,
);

export const getVeranstaltungen = createSelector(getPageState, (state) => state.veranstaltungen);
export const getVeranstaltungenLaden = createSelector(getPageState, (state) => state.veranstaltungenLaden);
export const getVeranstaltungenFehler = createSelector(getPageState, (state) => state.veranstaltungenFehler);
/**
 * Turns the events into entries for the list component in the order of the server, without
 * sorting.
 */
export const getVeranstaltungenList = createSelector(getVeranstaltungen, (veranstaltungen) =>
  veranstaltungen.map((item): VrekListEntry<op.VeranstaltungMinimal, string> => {
    const { veranstaltung_id: itemId, titel: itemTitle, ist_beendet } = item;
    // Ended is tested first: an ended event is archived whatever its id. Of the others, the entry
    // for no event gets an empty group and the rest are active.
    const group = ist_beendet ? 'Archiviert' : itemId === OHNE_VERANSTALTUNG ? '' : 'Aktiv';
    return { group, groupId: group, groupTitle: group, itemId, itemTitle, item };
  }),
);
