import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import type { DienstplanEintrag2, DienstplanFunktionsbereich2 } from 'clients/veranstaltungen-dienstplan';
import {
  GET_VERANSTALTUNG_DIENSTPLAN2,
  GET_VERANSTALTUNG_DIENSTPLAN2_ERFOLGREICH,
  GET_VERANSTALTUNG_DIENSTPLAN2_FEHLER,
  GetVeranstaltungDienstplan2Action,
  GetVeranstaltungDienstplan2ErfolgreichAction,
  GetVeranstaltungDienstplan2FehlerAction,
} from 'store-operations/veranstaltungen-dienstplan';
import { toggled } from 'vrek/toggled';
import {
  BENUTZER_SUCHEN,
  BenutzerSuchenAction,
  PAGE_STATE_RESET,
  PageStateResetAction,
  SETZE_BENUTZER_ANZEIGEN,
  SETZE_KONTAKTE_ANZEIGEN,
  SetzeBenutzerAnzeigenAction,
  SetzeKontakteAnzeigenAction,
  TOGGLE_FUNKTIONSBEREICHE_ACTION,
  ToggleFunktionsbereicheAction,
} from './dienstplan.actions.ui';

export const DienstplanFeature = 'DienstplanPage';

export interface PageState {
  /** The event asked for last: the roster of any other one would have the wrong people called. */
  veranstaltungId: string | null;
  dienstplanFunktionsbereiche: DienstplanFunktionsbereich2[] | null;
  uiZeigeDienstplanFunktionsbereicheLaden: boolean;
  uiZeigeDienstplanFunktionsbereicheLadefehler: boolean;
  filterString: string;
  benutzerAnzeigen: boolean;
  kontakteAnzeigen: boolean;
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
  | PageStateResetAction
  | BenutzerSuchenAction
  | SetzeBenutzerAnzeigenAction
  | SetzeKontakteAnzeigenAction
  | ToggleFunktionsbereicheAction
  | GetVeranstaltungDienstplan2Action
  | GetVeranstaltungDienstplan2ErfolgreichAction
  | GetVeranstaltungDienstplan2FehlerAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case PAGE_STATE_RESET:
      return {
        ...initialPageState,
        benutzerAnzeigen: state.benutzerAnzeigen,
        kontakteAnzeigen: state.kontakteAnzeigen,
      };
    case GET_VERANSTALTUNG_DIENSTPLAN2: {
      const andere = action.veranstaltung_id !== state.veranstaltungId;
      return {
        ...state,
        veranstaltungId: action.veranstaltung_id,
        dienstplanFunktionsbereiche: andere ? null : state.dienstplanFunktionsbereiche,
        uiZeigeDienstplanFunktionsbereicheLaden: true,
      };
    }
    case GET_VERANSTALTUNG_DIENSTPLAN2_ERFOLGREICH:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            dienstplanFunktionsbereiche: action.payload,
            uiZeigeDienstplanFunktionsbereicheLaden: false,
            uiZeigeDienstplanFunktionsbereicheLadefehler: false,
          }
        : state;
    case GET_VERANSTALTUNG_DIENSTPLAN2_FEHLER:
      return action.veranstaltung_id === state.veranstaltungId
        ? {
            ...state,
            uiZeigeDienstplanFunktionsbereicheLaden: false,
            uiZeigeDienstplanFunktionsbereicheLadefehler: true,
          }
        : state;
    case BENUTZER_SUCHEN:
      return { ...state, filterString: action.filterString };
    case SETZE_BENUTZER_ANZEIGEN:
      return { ...state, benutzerAnzeigen: !state.benutzerAnzeigen };
    case SETZE_KONTAKTE_ANZEIGEN:
      return { ...state, kontakteAnzeigen: !state.kontakteAnzeigen };
    case TOGGLE_FUNKTIONSBEREICHE_ACTION:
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

export const getDienstplanFunktionsbereicheGefiltert = createSelector(getPageState, (state) => {
  const { benutzerAnzeigen, kontakteAnzeigen, inaktiveFunktionsbereiche } = state;
  const suche = state.filterString.toLowerCase();
  const passt = ({ typ, display_text, titel }: DienstplanEintrag2) =>
    (typ.toUpperCase() === 'KONTAKT' ? kontakteAnzeigen : benutzerAnzeigen) &&
    [display_text, titel].some((text) => (text ?? '').toLowerCase().includes(suche));
  return (state.dienstplanFunktionsbereiche ?? [])
    .map(({ funktionsbereich_titel, funktionsbereich_id, elemente }) => ({
      funktionsbereich_titel,
      funktionsbereich_id,
      elemente: elemente.filter(passt),
      open: !inaktiveFunktionsbereiche.includes(funktionsbereich_id),
    }))
    .filter(({ elemente }) => !suche || elemente.length > 0);
});
