/*
 * Holds the state of a department's control room page: the shared state of an incident list plus
 * the chosen department. Setting a department is handled here, and all other actions go on to the
 * shared list reducer. The selection of events lies beside it in the same feature slice. The
 * selectors are mostly the shared ones bound to this slice, with the grouping by role added.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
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

/**
 * Each triple names request, success and failure, in this order.
 */
const listeReducer = liste.incidentListeReducer(initialPageState, ui, {
  eingang: [op.GET_ABTEILUNG_EINGANG2, op.GET_ABTEILUNG_EINGANG2_ERFOLGREICH, op.GET_ABTEILUNG_EINGANG2_FEHLER],
  liste: [op.GET_ABTEILUNG_LISTE2, op.GET_ABTEILUNG_LISTE2_ERFOLGREICH, op.GET_ABTEILUNG_LISTE2_FEHLER],
});

/**
 * The type names only the action treated here; at run time all others arrive as well and are
 * passed on.
 */
export function pageReducer(state = initialPageState, action: ui.SetzeAbteilungAction): PageState {
  if (action.type !== ui.SETZE_ABTEILUNG) {
    return listeReducer(state, action);
  }
  // With department 5 on screen, setting 5 again replaces just the department object, while
  // setting 6 also empties both lists until its answers come.
  const abteilung = action.payload;
  // The incidents of one department must not stand under the name of another.
  return abteilung.funktionsbereich_id === state.abteilung?.funktionsbereich_id
    ? { ...state, abteilung }
    : { ...state, abteilung, eingang: null, liste: null };
}

interface ModuleState extends MitSelektion {
  page: PageState;
}

/**
 * With never as the action type, reducers that accept different actions fit into one map.
 */
export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

export const getModuleState = createFeatureSelector<ModuleState>(IncidentAbteilungsleitstelleFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const { getPageVeranstaltungsselektionState, getSelectedVeranstaltungsIds } = selektionSelectors(getModuleState);
export const {
  getAbgeschlosseneAnzeigen,
  getEingang,
  getEingangLaden,
  getGefiltertEingang,
  getGefiltertListe,
  getLetzteMeldungAnzeigen,
  getLetzteSystemMeldungAnzeigen,
  getListeCount,
  getListeItems,
  getListeLaden,
  getSelectedIncident,
  getSuchText,
} = liste.leitstandSelectors(getPageState);

export const getAbteilung = createSelector(getPageState, (state) => state.abteilung);
/**
 * Empty until a department is set.
 */
export const getPageTitel = createSelector(getAbteilung, (abteilung) => abteilung?.bezeichnung ?? '');

/** The incidents of each role of the department. */
export const getListe = createSelector(
  createSelector(getPageState, ({ liste }) => liste?.rollen ?? []),
  getListeItems,
  (rollen, items): liste.IncidentGruppe[] | null =>
    items &&
    rollen.map(({ rolle_id: id, titel }) => ({
      id,
      titel,
      items: items.filter((incident) => incident.delegation_rolle_id === id),
    })),
);
/**
 * The same selector under a second name, which the page reads for its groups. Roles without
 * incidents stay as empty groups: with roles 1 and 2 and two incidents delegated to 1, the groups
 * hold 2 and 0.
 */
export const getGroupedListeVerantwortung = getListe;
