/*
 * Keeps the task list next to this page's copy of the event selection and derives the two groups
 * the page shows. The shared list module supplies the reducer and most selectors; only the source
 * of the items and the split into own and other incidents are decided here.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import * as liste from '../incident-liste/incident-liste.reducer';
import {
  MitSelektion,
  pageSaveReducer,
  selektionSelectors,
} from '../veranstaltungsselection/veranstaltungselektion.reducer';
import * as ui from './meine-aufgaben.actions.ui';

export const MeineAufgabenFeature = 'MeineAufgabenPage';

export interface PageState extends liste.IncidentListeState {
  eingang: op.IncidentsListResponse | null;
}

export const initialPageState: PageState = { ...liste.initialIncidentListeState, eingang: null };

/**
 * The three types belong to asking, success and failure, in this order.
 */
export const pageReducer = liste.incidentListeReducer(initialPageState, ui, {
  eingang: [op.GET_MEINE_INCIDENTS2, op.GET_MEINE_INCIDENTS2_ERFOLGREICH, op.GET_MEINE_INCIDENTS2_FEHLER],
});

interface ModuleState extends MitSelektion {
  page: PageState;
}

/**
 * The reducers take different actions; never as the action type lets both fit into one map.
 */
export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

export const getModuleState = createFeatureSelector<ModuleState>(MeineAufgabenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const { getPageVeranstaltungsselektionState, getSelectedVeranstaltungsIds } = selektionSelectors(getModuleState);
/**
 * gefiltert and sichtbar build selectors and are used only below. The rest are finished selectors,
 * exported by name for the page, which passes on this module as a whole.
 */
const { gefiltert, sichtbar, ...selectors } = liste.listeSelectors(getPageState);
export const {
  getAbgeschlosseneAnzeigen,
  getEingangLaden,
  getLetzteMeldungAnzeigen,
  getLetzteSystemMeldungAnzeigen,
  getSelectedIncident,
  getSuchText,
} = selectors;

const istEigener = ({ ist_meins, ist_meine_delegation }: op.IncidentKopf) => ist_meins || ist_meine_delegation;
/**
 * null means not loaded and stays null, while an answer without items becomes an empty list. The
 * page needs this difference to know when it can show its groups.
 */
export const getGefiltertEingang = gefiltert(
  createSelector(getPageState, ({ eingang }) => eingang && (eingang.items ?? [])),
);
/**
 * Both groups below come from this one list, one by istEigener and the other by its negation, so
 * an incident is in exactly one of them.
 */
const getItems = sichtbar(getGefiltertEingang);

/** What the user works on or is to work on. */
export const getEingang = createSelector(getItems, (items) => items && items.filter(istEigener));
/** What else concerns the user. */
export const getEingangAbgeschlossen = createSelector(
  getItems,
  (items) => items && items.filter((incident) => !istEigener(incident)),
);
