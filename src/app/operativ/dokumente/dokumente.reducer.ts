/*
 * Keeps the documents of one event together with the search text, the open groups and the loading
 * flags, and derives the grouped lists from them. A request notes its event, and answers are
 * accepted for that event alone. The selectors work in a chain: loaded list, then search, then
 * split into match day and general, then groups. The functions behind them are exported so that
 * the page can apply them to a list of its own.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { toggled } from 'vrek/toggled';
import * as ui from './dokumente.actions.ui';

export const DokumenteFeature = 'DokumentePage';
/** Where documents without a group name stand; the name puts them first. */
export const OHNE_GRUPPE = '....';

export interface PageState {
  /** The event asked for last: the documents of any other one have no business here. */
  veranstaltungId: string | null;
  /** Null until a list has arrived; an empty list means that there are no documents. */
  dokumente: op.Dokument[] | null;
  uiZeigeVeranstaltungDokumenteLaden: boolean;
  /**
   * Stays set during a retry for the same event and is cleared once a list arrives.
   */
  uiZeigeVeranstaltungDokumenteLadefehler: boolean;
  /**
   * Both counts are taken from the whole list when it arrives, regardless of the search.
   */
  anzahlSpieltagDokumente: number;
  anzahlAllgemeineDokumente: number;
  filterString: string;
  /**
   * Group names, shared by both sections: a name found in both is open or closed in both.
   */
  activeDokumenteGroups: string[];
}

export interface DokumenteGroup {
  key: string;
  value: op.Dokument[];
  open: boolean;
}

export const initialPageState: PageState = {
  veranstaltungId: null,
  dokumente: null,
  uiZeigeVeranstaltungDokumenteLaden: false,
  uiZeigeVeranstaltungDokumenteLadefehler: false,
  anzahlSpieltagDokumente: 0,
  anzahlAllgemeineDokumente: 0,
  filterString: '',
  activeDokumenteGroups: [],
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.DokumentSuchenAction
  | ui.ToggleDokumenteGroupAction
  | op.GetVeranstaltungDokumenteActions;

/** A document that does not say so is one for the match day. */
const istAllgemein = (dokument: op.Dokument) => dokument.ist_allgemeines_dokument === true;
/**
 * Defined as the opposite of istAllgemein, so each document falls into exactly one section and the
 * two counts add up to the list's length.
 */
const istFuerSpieltag = (dokument: op.Dokument) => !istAllgemein(dokument);

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_VERANSTALTUNG_DOKUMENTE:
      // For the same event this is a reload, and the old list stays in view until the answer.
      // Another event starts from the initial state and takes along just the search text and the
      // open groups.
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, uiZeigeVeranstaltungDokumenteLaden: true }
        : {
            ...initialPageState,
            filterString: state.filterString,
            activeDokumenteGroups: state.activeDokumenteGroups,
            veranstaltungId: action.veranstaltung_id,
            uiZeigeVeranstaltungDokumenteLaden: true,
          };
    case op.GET_VERANSTALTUNG_DOKUMENTE_ERFOLGREICH: {
      // An answer that was overtaken by a request for another event, or by a reset, is dropped
      // here.
      if (action.veranstaltung_id !== state.veranstaltungId) {
        return state;
      }
      // An answer without a list counts as loaded and empty; null would mean that nothing has
      // arrived yet.
      const dokumente = action.payload ?? [];
      return {
        ...state,
        dokumente,
        uiZeigeVeranstaltungDokumenteLaden: false,
        uiZeigeVeranstaltungDokumenteLadefehler: false,
        anzahlSpieltagDokumente: dokumente.filter(istFuerSpieltag).length,
        anzahlAllgemeineDokumente: dokumente.filter(istAllgemein).length,
      };
    }
    case op.GET_VERANSTALTUNG_DOKUMENTE_FEHLER:
      // The documents and their counts remain, so a failed reload sets the error flag beside the
      // old list.
      return action.veranstaltung_id === state.veranstaltungId
        ? { ...state, uiZeigeVeranstaltungDokumenteLaden: false, uiZeigeVeranstaltungDokumenteLadefehler: true }
        : state;
    case ui.TOGGEL_DOKUMENTE_GROUP_ACTION:
      return { ...state, activeDokumenteGroups: toggled(state.activeDokumenteGroups, action.dokumenteGroupKey) };
    case ui.DOKUMENT_SUCHEN:
      return { ...state, filterString: action.filterString };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

/**
 * The name must be the one the module registers the slice under, or the selector finds no state.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(DokumenteFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getUiZeigeVeranstaltungDokumenteLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeVeranstaltungDokumenteLaden,
);
export const getUiZeigeVeranstaltungDokumenteLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeVeranstaltungDokumenteLadefehler,
);
export const getAnzahlSpieltagDokumente = createSelector(getPageState, (state) => state.anzahlSpieltagDokumente);
export const getAnzahlAllgemeineDokumente = createSelector(getPageState, (state) => state.anzahlAllgemeineDokumente);
export const getFilterString = createSelector(getPageState, (state) => state.filterString);
export const getActiveDokumenteGroups = createSelector(getPageState, (state) => state.activeDokumenteGroups);

export const getGeladeneDokumente = createSelector(getPageState, (state) => state.dokumente);

/**
 * These three hand over functions declared further down, which works because function declarations
 * are hoisted. As const arrow functions they would fail while the module loads.
 */
export const getDokumente = createSelector(getGeladeneDokumente, getFilterString, sucheDokumente);
export const getSpieltagsDokumente = createSelector(getDokumente, getActiveDokumenteGroups, gruppiereSpieltag);
export const getAllgemeineDokumente = createSelector(getDokumente, getActiveDokumenteGroups, gruppiereAllgemeine);

// The screen calls these three itself: it goes on showing its last list while the slice begins anew.

export function sucheDokumente(dokumente: op.Dokument[] | null, filterString: string): op.Dokument[] {
  // The search text is not trimmed, and a missing title is treated as empty, so such a document is
  // found by an empty search alone.
  const suche = filterString.toLowerCase();
  return (dokumente ?? []).filter(({ titel }) => (titel ?? '').toLowerCase().includes(suche));
}

export function gruppiereSpieltag(dokumente: op.Dokument[], active: string[]): DokumenteGroup[] {
  return gruppieren(dokumente.filter(istFuerSpieltag), active);
}

export function gruppiereAllgemeine(dokumente: op.Dokument[], active: string[]): DokumenteGroup[] {
  return gruppieren(dokumente.filter(istAllgemein), active);
}

/**
 * Punctuation sorts before letters, which puts "...." first, and caseFirst puts "Plan" before
 * "plan". The compare function comes bound to its collator, so it can be taken out and used alone.
 */
const { compare } = new Intl.Collator(undefined, { caseFirst: 'upper' });

function gruppieren(dokumente: op.Dokument[], active: string[]): DokumenteGroup[] {
  const gruppen = new Map<string, op.Dokument[]>();
  for (const dokument of dokumente) {
    // An empty group name is treated like a missing one. Names are otherwise taken exactly, so
    // "Plan" and "plan" form two groups.
    const key = dokument.gruppierung || OHNE_GRUPPE;
    gruppen.set(key, [...(gruppen.get(key) ?? []), dokument]);
  }
  // Sorting concerns the groups; within a group the documents keep the order of the list.
  return [...gruppen]
    .map(([key, value]) => ({ key, value, open: active.includes(key) }))
    .sort((a, b) => compare(a.key, b.key));
}
