/*
 * Holds the state of the radio log list and derives from it what the page shows. A request notes
 * its event and sets the loading flag; the answer or failure is taken only if it belongs to that
 * event. Selectors add the latest entry to each case and split open from closed ones, and
 * sucheFaelle, called by the page, filters the result.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { keepEqualParts } from 'vrek/keep-equal-parts';
import * as ui from './funkprotokollierung-liste.actions.ui';

export const FunkprotokollierungListeFeature = 'FunkprotokollierungListePage';

export interface PageState {
  /** The event asked for last: answers for any other one would show its cases under the wrong name. */
  veranstaltungId?: string;
  /**
   * True from a request until its answer or failure; a list already there stays in place
   * meanwhile.
   */
  listeProtokollFaelleLaden: boolean;
  listeProtokollFaelleFehler: boolean;
  /** Null until the server has said whether there are any. */
  listeProtokollFaelle: op.FunkprotokollFall[] | null;
  /**
   * A copy of the case as last seen, which can outlive its place in the list.
   */
  selectedProtokollFall: op.FunkprotokollFall | null;
  suchText: string;
}

export const initialPageState: PageState = {
  listeProtokollFaelleLaden: false,
  listeProtokollFaelleFehler: false,
  listeProtokollFaelle: null,
  selectedProtokollFall: null,
  suchText: '',
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.FallAusgewaehltAction
  | ui.SetzeSuchtextAction
  | op.GetFunkprotokollActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    // This also forgets the event, so an answer still under way is dropped if it comes in before
    // the next request.
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case ui.FALL_AUSGEWAEHLT:
      return { ...state, selectedProtokollFall: action.payload };
    case ui.SETZE_SUCHTEXT:
      return { ...state, suchText: action.payload };

    case op.GET_FUNKPROTOKOLL:
      return {
        ...state,
        veranstaltungId: action.veranstaltung_id,
        listeProtokollFaelleLaden: true,
        listeProtokollFaelleFehler: false,
      };
    case op.GET_FUNKPROTOKOLL_ERFOLGREICH: {
      // Asked for V and then for W, the state holds W: a late answer for V changes nothing, and W
      // goes on loading.
      if (action.veranstaltung_id !== state.veranstaltungId) {
        return state;
      }
      // An answer without cases gives an empty list, since null is kept for not knowing.
      const listeProtokollFaelle = keepEqualParts(state.listeProtokollFaelle ?? [], action.payload?.faelle ?? []);
      const selected = state.selectedProtokollFall;
      // The chosen case is swapped for its new version if exactly one has its id. If it is missing
      // or doubled the old copy stays, so that an open case does not vanish.
      return {
        ...state,
        listeProtokollFaelleLaden: false,
        listeProtokollFaelleFehler: false,
        listeProtokollFaelle,
        selectedProtokollFall:
          selected && (onlyOne(listeProtokollFaelle, ({ fall_id }) => fall_id === selected.fall_id) ?? selected),
      };
    }
    // The list goes back to null, so that a failure cannot pass for an event without cases; the
    // page uses the flag to list local cases all the same. The search text stays.
    case op.GET_FUNKPROTOKOLL_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            listeProtokollFaelleLaden: false,
            listeProtokollFaelleFehler: true,
            listeProtokollFaelle: null,
            selectedProtokollFall: null,
          }
        : state;
    // The store sends the actions of other features here too; returning the same object spares the
    // selectors a new run.
    default:
      return state;
  }
}

/**
 * Refuses to guess: among the ids 1, 2, 2 a search for 1 gives the record, while 2 (twice) and 3
 * (absent) both give null.
 */
function onlyOne<T>(records: T[], matches: (record: T) => boolean): T | null {
  const found = records.filter(matches);
  return found.length === 1 ? found[0] : null;
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(FunkprotokollierungListeFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getListeLaden = createSelector(getPageState, (state) => state.listeProtokollFaelleLaden);
export const getListeFehler = createSelector(getPageState, (state) => state.listeProtokollFaelleFehler);
export const getSelectedProtokollFall = createSelector(getPageState, (state) => state.selectedProtokollFall);
export const getSuchText = createSelector(getPageState, (state) => state.suchText);

/**
 * A case with its latest entry already looked up; null if the id leads to no entry or to several.
 */
export interface ListenFall extends op.FunkprotokollFall {
  letzter_eintrag: op.FunkprotokollEintrag | null;
}

/**
 * The inner selector narrows the input to the list, so typing a search or a change of the loading
 * flag does not build new case objects. A list of null becomes undefined.
 */
const getListeFaelle = createSelector(
  createSelector(getPageState, (state) => state.listeProtokollFaelle),
  (faelle) =>
    faelle?.map((fall): ListenFall => ({
      ...fall,
      letzter_eintrag: onlyOne(fall.eintraege ?? [], ({ eintrag_id }) => eintrag_id === fall.letzter_eintrag_id),
    })),
);
/**
 * A case without the flag ist_abgeschlossen counts as open.
 */
export const getListeAktiveFaelle = createSelector(getListeFaelle, (faelle) =>
  faelle?.filter((fall) => !fall.ist_abgeschlossen),
);
export const getListeAbgeschlosseneFaelle = createSelector(getListeFaelle, (faelle) =>
  faelle?.filter((fall) => fall.ist_abgeschlossen),
);

/** The cases that a search finds, each with the entry to show: the one that has the hit, or else the latest. */
export function sucheFaelle(faelle: ListenFall[] | null | undefined, suchText: string) {
  // A text of blanks alone becomes empty, which below means no search: each case stays, with its
  // latest entry.
  const suche = suchText.trim().toLowerCase();
  // The whole search text has to lie within a single text; parts spread over text and melder do
  // not count. Missing texts are passed over.
  const hatTreffer = (...texte: (string | null | undefined)[]) =>
    texte.some((text) => text?.toLowerCase().includes(suche));
  // Returning an empty array drops the case, and null or undefined for a list not yet loaded is
  // handed through.
  return faelle?.flatMap((fall) => {
    const { letzter_eintrag, eintraege, titel } = fall;
    // The latest entry is tried first, so it wins over older ones that match as well. It may be
    // null, hence the optional access.
    const treffer =
      suche && [letzter_eintrag, ...(eintraege ?? [])].find((each) => hatTreffer(each?.text, each?.melder));
    // Three ways to stay: no search, a hit in an entry, or one in the title. If only the title
    // matches, treffer is undefined and the latest entry is shown.
    return !suche || treffer || hatTreffer(titel) ? { ...fall, eintrag: treffer || letzter_eintrag } : [];
  });
}
