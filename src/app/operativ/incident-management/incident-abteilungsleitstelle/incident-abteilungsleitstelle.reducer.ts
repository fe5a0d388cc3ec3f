import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentGruppe } from '../incident-liste/incident-gruppe';
import * as liste from '../incident-liste/incident-liste.reducer';
import {
  MitSelektion,
  pageSaveReducer,
  selektionSelectors,
} from '../veranstaltungsselection/veranstaltungselektion.reducer';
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
export const { getPageVeranstaltungsselektionState, getSelectedVeranstaltungsIds } = selektionSelectors(getModuleState);

export const getAbteilung = createSelector(getPageState, (state) => state.abteilung);
export const getPageTitel = createSelector(getAbteilung, (abteilung) => abteilung?.bezeichnung ?? '');
export const getEingang = createSelector(getPageState, (state) => state.eingang);
export const getListeItems = createSelector(getPageState, ({ liste }) => liste && (liste.items ?? []));

/** The incidents of each role of the department. */
export const getGroupedListeVerantwortung = createSelector(
  createSelector(getPageState, ({ liste }) => liste?.rollen ?? []),
  getListeItems,
  (rollen, items): IncidentGruppe[] | null =>
    items &&
    rollen.map(({ rolle_id: id, titel }) => ({
      id,
      titel,
      items: items.filter((incident) => incident.delegation_rolle_id === id),
    })),
);
