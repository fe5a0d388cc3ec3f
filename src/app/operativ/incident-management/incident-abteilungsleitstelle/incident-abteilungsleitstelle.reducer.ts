import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentGruppe } from '../incident-liste/incident-gruppe';
import * as liste from '../incident-liste/incident-liste.reducer';
import { MitSelektion, pageSaveReducer } from '../veranstaltungsselection/veranstaltungselektion.reducer';
import * as ui from './incident-abteilungsleitstelle.actions.ui';

export const IncidentAbteilungsleitstelleFeature = 'IncidentAbteilungsleitstellePage';

export interface PageState extends liste.LeitstandState {
  abteilung: op.Abteilung | null;
}

export const initialPageState: PageState = { ...liste.initialLeitstandState, abteilung: null };

const listeReducer = liste.incidentListeReducer(initialPageState, ui, {
  eingang: [op.GET_ABTEILUNG_EINGANG2, op.GET_ABTEILUNG_EINGANG2_ERFOLGREICH, op.GET_ABTEILUNG_EINGANG2_FEHLER],
  liste: [op.GET_ABTEILUNG_LISTE2, op.GET_ABTEILUNG_LISTE2_ERFOLGREICH, op.GET_ABTEILUNG_LISTE2_FEHLER],
});

type Actions = ui.SetzeAbteilungAction | ui.PageStateResetAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case ui.PAGE_STATE_RESET:
      return { ...listeReducer(state, action), abteilung: state.abteilung };
    case ui.SETZE_ABTEILUNG: {
      const abteilung = action.payload;
      // The incidents of one department must not stand under the name of another.
      return abteilung.funktionsbereich_id === state.abteilung?.funktionsbereich_id
        ? { ...state, abteilung }
        : { ...state, abteilung, eingang: [], liste: { items: [], rollen: [] } };
    }
    default:
      return listeReducer(state, action);
  }
}

interface ModuleState extends MitSelektion {
  page: PageState;
}

export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

export const getModuleState = createFeatureSelector<ModuleState>(IncidentAbteilungsleitstelleFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getSelectedVeranstaltungsIds = createSelector(
  getModuleState,
  (state) => state.veranstaltungselektionPage.selectedVeranstaltungsIds,
);

export const getAbteilung = createSelector(getPageState, (state) => state.abteilung);
export const getPageTitel = createSelector(getAbteilung, (abteilung) => abteilung?.bezeichnung ?? '');
export const getEingang = createSelector(getPageState, (state) => state.eingang);
export const getListe = createSelector(getPageState, (state) => state.liste?.items);

/** The roles of the department. */
export const getGruppen = createSelector(
  createSelector(getPageState, (state) => state.liste && (state.liste.rollen ?? [])),
  (rollen): IncidentGruppe[] | null =>
    rollen &&
    rollen.map(({ rolle_id: id, titel }) => ({
      id,
      titel,
      enthaelt: (incident) => incident.delegation_rolle_id === id,
    })),
);
