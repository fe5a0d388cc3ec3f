/*
 * Holds the state of the central control room's list and derives from it what the screen shows.
 * Requests and answers go through the shared list reducer into the `page` slice. The selectors
 * filter by search text and closed state first and only then divide the incidents into groups, so
 * that groups and count rest on the same items. While the list is not loaded, the groups are null
 * rather than empty.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import * as liste from '../incident-liste/incident-liste.reducer';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import {
  MitSelektion,
  pageSaveReducer,
  selektionSelectors,
} from '../veranstaltungsselection/veranstaltungselektion.reducer';
import * as ui from './incident-leitzentrale.actions.ui';

export const IncidentLeitzentraleFeature = 'IncidentLeitzentralePage';

export type PageState = liste.LeitstandState;

export const initialPageState: PageState = liste.initialLeitstandState;

/**
 * Each triple is read by position: request, success, failure. The key before it names the part of
 * the state that the answer's payload goes into.
 */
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
export const { getPageVeranstaltungsselektionState, getSelectedVeranstaltungsIds } = selektionSelectors(getModuleState);
/**
 * `getListeItems` is already filtered, so a department's group shrinks with the search, down to no
 * items, but does not vanish here; the component decides about that.
 */
export const {
  getAbgeschlosseneAnzeigen,
  getEingang,
  getEingangLaden,
  getLetzteMeldungAnzeigen,
  getLetzteSystemMeldungAnzeigen,
  getListeCount,
  getListeItems,
  getListeLaden,
  getSelectedIncident,
  getSuchText,
} = liste.leitstandSelectors(getPageState);

/**
 * An empty text gives way to the fixed title too, since `||` is used and not `??`. The first group
 * bears the same title.
 */
export const getPageTitel = createSelector(getZentraleText, (text) => text || 'Zentraler Leitstand');

/** The incidents of each department. */
export const getListe = createSelector(
  createSelector(getPageState, ({ liste }) => liste?.abteilungen ?? []),
  getListeItems,
  (abteilungen, items): liste.IncidentGruppe[] | null =>
    items &&
    abteilungen.map(({ funktionsbereich_id: id, bezeichnung, rufnummer }) => ({
      id,
      titel: bezeichnung,
      rufnummer,
      items: items.filter((incident) => incident.verantwortlichkeit_funktionsbereich_id === id),
    })),
);

/** The central control room first, then each department; an incident of both stands in both. */
export const getGroupedListeVerantwortung = createSelector(
  getListe,
  getListeItems,
  getPageTitel,
  (abteilungen, items, titel): liste.IncidentGruppe[] | null =>
    abteilungen &&
    items && [
      { id: null, titel, items: items.filter((incident) => incident.ist_verantwortlichkeit_zentrale) },
      ...abteilungen,
    ],
);
