/*
 * Keeps the incident counters of the area together with how their request stands, next to the
 * selection of events. Requests and answers of the counter client arrive in `pageReducer`; the
 * selectors at the end lead from the feature down to the single values that page and effects read.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/incidents';
import {
  MitSelektion,
  pageSaveReducer,
  selektionSelectors,
} from '../veranstaltungsselection/veranstaltungselektion.reducer';
import * as ui from './incident-main.actions.ui';

export const IncidentMainFeature = 'IncidentMainPage';

export interface PageState {
  counter: op.IncidentsCounter | null;
  counterLaden: boolean;
  counterFehler: boolean;
}

export const initialPageState: PageState = { counter: null, counterLaden: false, counterFehler: false };

type Actions = AppResetAction | ui.PageStateResetAction | op.GetIncidentsCounter2Actions;

/** The lists ask for the counters as well whenever they load, for the same events: every answer counts. */
export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_INCIDENTS_COUNTER2:
      // The old numbers stay while new ones are on their way, so the badges need not flicker.
      return { ...state, counterLaden: true, counterFehler: false };
    case op.GET_INCIDENTS_COUNTER2_ERFOLGREICH:
      return { counter: action.payload, counterLaden: false, counterFehler: false };
    case op.GET_INCIDENTS_COUNTER2_FEHLER:
      // After a failure no number is left, rather than one that may be out of date.
      return { counter: null, counterLaden: false, counterFehler: true };
    default:
      return state;
  }
}

interface ModuleState extends MitSelektion {
  page: PageState;
}

/**
 * `never` as action type lets reducers with different action unions stand in one map.
 */
export const reducers: ActionReducerMap<ModuleState, never> = {
  page: pageReducer,
  veranstaltungselektionPage: pageSaveReducer,
};

/**
 * The name has to be the one that the module registers the reducers under; both use
 * `IncidentMainFeature`.
 */
export const getModuleState = createFeatureSelector<ModuleState>(IncidentMainFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getCounter = createSelector(getPageState, (state) => state.counter);
export const { getPageVeranstaltungsselektionState, getSelectedVeranstaltungsIds } = selektionSelectors(getModuleState);
