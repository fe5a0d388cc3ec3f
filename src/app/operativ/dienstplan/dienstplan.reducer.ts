/*
 * Keeps the state of the duty roster page and derives the visible list from it. Requests, answers
 * and user input arrive as actions in pageReducer, and the selectors hand single fields to the
 * page. The id of the last requested event guards the roster: answers for any other id leave the
 * state untouched. Filtering happens on reading, so the loaded roster stays complete and a cleared
 * search brings everything back.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen-dienstplan';
import { toggled } from 'vrek/toggled';
import * as ui from './dienstplan.actions.ui';

export const DienstplanFeature = 'DienstplanPage';

export interface PageState {
  /** The event asked for last: the roster of any other one would have the wrong people called. */
  veranstaltungId: string | null;
  /**
   * Null before the first answer and again as soon as another event is requested.
   */
  dienstplanFunktionsbereiche: op.DienstplanFunktionsbereich2[] | null;
  uiZeigeDienstplanFunktionsbereicheLaden: boolean;
  uiZeigeDienstplanFunktionsbereicheLadefehler: boolean;
  filterString: string;
  benutzerAnzeigen: boolean;
  kontakteAnzeigen: boolean;
  /**
   * Holds the ids of the folded areas, not of the open ones, so an area that is new in a roster
   * starts open.
   */
  inaktiveFunktionsbereiche: string[];
}

export const initialPageState: PageState = {
  veranstaltungId: null,
  dienstplanFunktionsbereiche: null,
  uiZeigeDienstplanFunktionsbereicheLaden: false,
  uiZeigeDienstplanFunktionsbereicheLadefehler: false,
  filterString: '',
  benutzerAnzeigen: true,
  kontakteAnzeigen: true,
  inaktiveFunktionsbereiche: [],
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.BenutzerSuchenAction
  | ui.SetzeBenutzerAnzeigenAction
  | ui.SetzeKontakteAnzeigenAction
  | ui.ToggleFunktionsbereicheAction
  | op.GetVeranstaltungDienstplan2Actions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    // A new visit clears roster, search and folded areas but keeps both switches. The event id
    // goes back to null too, so an answer still under way is dropped until the next request.
    case ui.PAGE_STATE_RESET:
      return {
        ...initialPageState,
        benutzerAnzeigen: state.benutzerAnzeigen,
        kontakteAnzeigen: state.kontakteAnzeigen,
      };
    case op.GET_VERANSTALTUNG_DIENSTPLAN2: {
      // A reload of the same event keeps its roster on screen while loading. A switch from A to B
      // sets it to null, so that nobody from A appears under B.
      const andere = action.veranstaltung_id !== state.veranstaltungId;
      return {
        ...state,
        veranstaltungId: action.veranstaltung_id,
        dienstplanFunktionsbereiche: andere ? null : state.dienstplanFunktionsbereiche,
        uiZeigeDienstplanFunktionsbereicheLaden: true,
      };
    }
    // Answers can overtake each other. If A and then B was requested, the answer for A changes
    // nothing, not even the loading flag, because B is still awaited.
    case op.GET_VERANSTALTUNG_DIENSTPLAN2_ERFOLGREICH:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            dienstplanFunktionsbereiche: action.payload,
            uiZeigeDienstplanFunktionsbereicheLaden: false,
            uiZeigeDienstplanFunktionsbereicheLadefehler: false,
          }
        : state;
    // A failure for the current event leaves a roster that is already there in place.
    case op.GET_VERANSTALTUNG_DIENSTPLAN2_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            uiZeigeDienstplanFunktionsbereicheLaden: false,
            uiZeigeDienstplanFunktionsbereicheLadefehler: true,
          }
        : state;
    case ui.BENUTZER_SUCHEN:
      return { ...state, filterString: action.filterString };
    // The action brings no value, so the setting is flipped relative to the current state.
    case ui.SETZE_BENUTZER_ANZEIGEN:
      return { ...state, benutzerAnzeigen: !state.benutzerAnzeigen };
    case ui.SETZE_KONTAKTE_ANZEIGEN:
      return { ...state, kontakteAnzeigen: !state.kontakteAnzeigen };
    case ui.TOGGLE_FUNKTIONSBEREICHE_ACTION:
      return { ...state, inaktiveFunktionsbereiche: toggled(state.inaktiveFunktionsbereiche, action.fbId) };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(DienstplanFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getDienstplanFunktionsbereiche = createSelector(
  getPageState,
  (state) => state.dienstplanFunktionsbereiche,
);
export const getUiZeigeDienstplanFunktionsbereicheLaden = createSelector(
  getPageState,
  (state) => state.uiZeigeDienstplanFunktionsbereicheLaden,
);
export const getUiZeigeDienstplanFunktionsbereicheLadefehler = createSelector(
  getPageState,
  (state) => state.uiZeigeDienstplanFunktionsbereicheLadefehler,
);
export const getFilterString = createSelector(getPageState, (state) => state.filterString);
export const getBenutzerAnzeigen = createSelector(getPageState, (state) => state.benutzerAnzeigen);
export const getKontakteAnzeigen = createSelector(getPageState, (state) => state.kontakteAnzeigen);

/**
 * The inputs are passed on in this order, which must match the parameters of filterDienstplan.
 * That one has to stay a function declaration: it is used here above its own place, where a const
 * would throw on loading the module.
 */
export const getDienstplanFunktionsbereicheGefiltert = createSelector(
  getDienstplanFunktionsbereiche,
  getPageState,
  filterDienstplan,
);

/** The screen calls it itself: it goes on showing its last list while the slice begins anew. */
export function filterDienstplan(
  bereiche: op.DienstplanFunktionsbereich2[] | null,
  { benutzerAnzeigen, kontakteAnzeigen, inaktiveFunktionsbereiche, filterString }: PageState,
) {
  // Both sides are compared in lower case, so "KAYA" finds "Aylin Kaya". An empty search is part
  // of every text and therefore lets all entries through.
  const suche = filterString.toLowerCase();
  // Every type other than KONTAKT counts as team. The text may match in the display text or in the
  // title; null is treated as empty and so matches only an empty search.
  const passt = ({ typ, display_text, titel }: op.DienstplanEintrag2) =>
    (typ.toUpperCase() === 'KONTAKT' ? kontakteAnzeigen : benutzerAnzeigen) &&
    [display_text, titel].some((text) => (text ?? '').toLowerCase().includes(suche));
  // Entries are filtered first, then areas. With a search for "strom", an area without a match
  // disappears; without a search it stays with an empty list, even if the switches hide all its
  // entries. The title of the area itself is not searched.
  return (bereiche ?? [])
    .map(({ funktionsbereich_titel, funktionsbereich_id, elemente }) => ({
      funktionsbereich_titel,
      funktionsbereich_id,
      elemente: elemente.filter(passt),
      open: !inaktiveFunktionsbereiche.includes(funktionsbereich_id),
    }))
    .filter(({ elemente }) => !suche || elemente.length > 0);
}
