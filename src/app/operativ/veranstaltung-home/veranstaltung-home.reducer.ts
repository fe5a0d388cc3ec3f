/*
 * Remembers what the user folded on the home page of an event and joins it with the cover sheet.
 * The state holds nothing but ids; the cover sheet comes from the app state. The selectors copy
 * its entries and add a flag to each, so a newly loaded cover sheet keeps the user's choice
 * wherever the ids are the same.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import { toggled } from 'vrek/toggled';
import { getVeranstaltungDeckblatt } from '../app-state/app.state.reducer';
import * as ui from './veranstaltung-home.actions.ui';

/**
 * `getModuleState` looks the state up under this key, so the reducers have to be registered under
 * the same one.
 */
export const VeranstaltungHomeFeature = 'VeranstaltungHomePage';

/** What the user opened or closed: info categories and roles start closed, groups of head data open. */
export interface PageState {
  activeInfoKategorien: string[];
  inactiveKopfdatenGruppe: string[];
  activeRollen: string[];
}

export const initialPageState: PageState = {
  activeInfoKategorien: [],
  inactiveKopfdatenGruppe: [],
  activeRollen: [],
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.ToggleInfoKategorieAction
  | ui.ToggleKopfdatenGruppeAction
  | ui.ToggleRolleAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      // Hands out the same object each time: a second reset in a row changes no reference, and the
      // selectors have nothing to work out again.
      return initialPageState;
    case ui.TOGGEL_INFO_KATEGORIE_ACTION:
      return { ...state, activeInfoKategorien: toggled(state.activeInfoKategorien, action.infoKategorieId) };
    case ui.TOGGEL_KOPFDATEN_GRUPPE_ACTION:
      return { ...state, inactiveKopfdatenGruppe: toggled(state.inactiveKopfdatenGruppe, action.feldKey) };
    case ui.TOGGLE_ROLLE:
      return { ...state, activeRollen: toggled(state.activeRollen, action.rolleId) };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(VeranstaltungHomeFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);

/**
 * With "a" in `inactiveKopfdatenGruppe`, the field with key "a" gets `closed: true` and the others
 * `false`. No cover sheet stays distinct from one without head data, which gives an empty list.
 */
export const getKopfdatenFelder = createSelector(
  getPageState,
  getVeranstaltungDeckblatt,
  ({ inactiveKopfdatenGruppe }, deckblatt) =>
    deckblatt &&
    (deckblatt.kopfdaten ?? []).map((feld) => ({ ...feld, closed: inactiveKopfdatenGruppe.includes(feld.key) })),
);

export const getInfoKategorien = createSelector(
  getPageState,
  getVeranstaltungDeckblatt,
  ({ activeInfoKategorien }, deckblatt) =>
    deckblatt &&
    (deckblatt.info_kategorien ?? []).map((kategorie) => ({
      ...kategorie,
      open: activeInfoKategorien.includes(kategorie.kategorie_id),
    })),
);

/**
 * Unlike the two selectors above, this one gives an empty list when there is no cover sheet, so
 * its readers need no check for null.
 */
export const getFunktionsbereicheRollenListe = createSelector(
  getPageState,
  getVeranstaltungDeckblatt,
  ({ activeRollen }, deckblatt) =>
    (deckblatt?.home_rollen_benutzer ?? []).map((eintrag) => ({
      ...eintrag,
      open: activeRollen.includes(eintrag.rolle.rolle_id),
    })),
);
