import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentGruppe } from '../incident-liste/incident-gruppe';
import * as liste from '../incident-liste/incident-liste.reducer';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import { MitSelektion, pageSaveReducer } from '../veranstaltungsselection/veranstaltungselektion.reducer';
import * as ui from './incident-leitzentrale.actions.ui';

export const IncidentLeitzentraleFeature = 'IncidentLeitzentralePage';

export type PageState = liste.LeitstandState;

export const initialPageState: PageState = liste.initialLeitstandState;

export const pageReducer = liste.incidentListeReducer(initialPageState, ui, {
  eingang: [op.GET_ZENTRALE_EINGANG2, op.GET_ZENTRALE_EINGANG2_ERFOLGREICH, op.GET_ZENTRALE_EINGANG2_FEHLER],
  liste: [op.GET_ZENTRALE_LISTE2, op.GET_ZENTRALE_LISTE2_ERFOLGREICH, op.GET_ZENTRALE_LISTE2_FEHLER],
});

interface ModuleState extends MitSelektion {
  page: PageState;
}

export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

export const getModuleState = createFeatureSelector<ModuleState>(IncidentLeitzentraleFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getSelectedVeranstaltungsIds = createSelector(
  getModuleState,
  (state) => state.veranstaltungselektionPage.selectedVeranstaltungsIds,
);

export const getPageTitel = createSelector(getZentraleText, (text) => text || 'Zentraler Leitstand');
export const getEingang = createSelector(getPageState, (state) => state.eingang);
export const getListe = createSelector(getPageState, (state) => state.liste?.items);

/** The central control room first, then each department; an incident of both stands in both. */
export const getGruppen = createSelector(
  createSelector(getPageState, (state) => state.liste && (state.liste.abteilungen ?? [])),
  getPageTitel,
  (abteilungen, titel): IncidentGruppe[] | null =>
    abteilungen && [
      { id: null, titel, enthaelt: (incident) => incident.ist_verantwortlichkeit_zentrale },
      ...abteilungen.map(({ funktionsbereich_id: id, bezeichnung, rufnummer }): IncidentGruppe => ({
        id,
        titel: bezeichnung,
        rufnummer,
        enthaelt: (incident) => incident.verantwortlichkeit_funktionsbereich_id === id,
      })),
    ],
);
