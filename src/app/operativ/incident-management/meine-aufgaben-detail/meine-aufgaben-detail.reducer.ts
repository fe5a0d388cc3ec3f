/*
 * Holds the state of the detail page: the shared incident state plus the id of the chosen
 * incident. Actions of the page itself are answered here, and whatever is left goes on to the
 * shared incidentDetailReducer. Changes to the incident run through mitIncident with a small
 * function that makes the new incident from the old one.
 */
import { ActionReducerMap } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  IncidentDetailActions,
  incidentDetailReducer,
  IncidentDetailState,
  initialIncidentDetailState,
  mitBild,
  mitIncident,
} from '../incident-detail/incident-detail.reducer';
import { delegationAnRolle, verantwortungAbteilung, verantwortungZentral } from '../zustaendigkeit/verantwortung';
import * as ui from './meine-aufgaben-detail.actions.ui';

export const MeineAufgabenDetailFeature = 'MeineAufgabenDetailPage';

export interface PageState extends IncidentDetailState {
  selectedIncidentId: string;
}

export const initialPageState: PageState = { ...initialIncidentDetailState, selectedIncidentId: '' };

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.SetzeIncidentDetailIdAction
  | ui.SetzeVerantwortungZentralAction
  | ui.SetzeVerantwortungAbteilungAction
  | ui.SetzeDelegationRolleAction
  | ui.MeldungAusgewaehltAction
  | ui.BildIdHinzufuegenAction
  | IncidentDetailActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    // Resetting the app forgets the chosen incident as well, whereas resetting the page below
    // keeps its id, so that the same incident can be loaded again.
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET:
      return { ...initialPageState, selectedIncidentId: state.selectedIncidentId };
    // Nothing of the former incident may stay: a command given meanwhile would go to it.
    case ui.SETZE_INCIDENT_DETAIL_ID:
      // Choosing A while A is chosen returns the same object, so what is loaded stays and no
      // selector fires. Choosing B starts from the initial state with B as the only thing set.
      return action.payload === state.selectedIncidentId
        ? state
        : { ...initialPageState, selectedIncidentId: action.payload };

    case ui.SETZE_VERANTWORTUNG_ZENTRAL:
      return mitIncident(state, (incident) => verantwortungZentral(incident, action.payload));
    case ui.SETZE_VERANTWORTUNG_ABTEILUNG:
      return mitIncident(state, (incident) => verantwortungAbteilung(incident, action.payload));
    case ui.SETZE_DELEGATION_ROLLE:
      return mitIncident(state, (incident) => delegationAnRolle(incident, action.payload));
    case ui.MELDUNG_AUSGEWAEHLT:
      return { ...state, selectedMeldung: action.payload };
    case ui.BILD_ID_HINZUFUEGEN:
      return mitIncident(state, (incident) => mitBild(incident, action.payload));

    default:
      // Results of the client, such as a loaded incident, arrive here. The id is passed along
      // because only PageState adds it to the shared state.
      return incidentDetailReducer(state, state.selectedIncidentId, action);
  }
}

/**
 * The key page has to match what getModuleState in the selectors expects.
 */
export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };
