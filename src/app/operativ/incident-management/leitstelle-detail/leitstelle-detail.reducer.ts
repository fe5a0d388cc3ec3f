/*
 * Holds the state of the control room's detail page: the shared incident state plus the selected
 * id and the incident's picture ids. Choices about responsibility are worked into the loaded
 * incident by helper functions, and picture requests are tracked here. Actions without a case of
 * their own go on to `incidentDetailReducer`, together with the selected id. That id is what ties
 * answers to the page, so it has to be set before anything is loaded.
 */
import { ActionReducerMap } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/incidents';
import {
  IncidentDetailActions,
  incidentDetailReducer,
  IncidentDetailState,
  initialIncidentDetailState,
  mitBild,
  mitIncident,
} from '../incident-detail/incident-detail.reducer';
import { delegationAnRolle, verantwortungAbteilung, verantwortungZentral } from '../zustaendigkeit/verantwortung';
import * as ui from './leitstelle-detail.actions.ui';

export const LeitstelleDetailFeature = 'LeitstelleDetailPage';

export interface PageState extends IncidentDetailState {
  incidentId: string;
  /**
   * Null until an answer for the selected incident has arrived. A repeated request or a failed one
   * leaves the ids already there in place.
   */
  incidentBildIds: op.IncidentBildsIds | null;
  incidentBildIdsLaden: boolean;
  incidentBildIdsFehler: boolean;
}

export const initialPageState: PageState = {
  ...initialIncidentDetailState,
  incidentId: '',
  incidentBildIds: null,
  incidentBildIdsLaden: false,
  incidentBildIdsFehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.SetzeIncidentDetailIdAction
  | ui.SetzeVeranstaltungsrelevantAction
  | ui.SetzeVerantwortungZentralAction
  | ui.SetzeVerantwortungAbteilungAction
  | ui.SetzeDelegationRolleAction
  | ui.EntscheidungUebergebenAction
  | ui.MeldungAusgewaehltAction
  | ui.BildIdHinzufuegenAction
  | op.GetIncidentBildIdsActions
  | IncidentDetailActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET:
      // The id survives the reset, so that the load which follows goes to the same incident.
      return { ...initialPageState, incidentId: state.incidentId };
    // Nothing of the former incident may stay: a command given meanwhile would go to it.
    case ui.SETZE_INCIDENT_DETAIL_ID:
      // Selecting the same id again returns the same state object: loaded data stays and the
      // selectors do not recompute. Going from A to B starts from the initial state with B as the
      // id.
      return action.payload === state.incidentId ? state : { ...initialPageState, incidentId: action.payload };

    case ui.SETZE_VERANSTALTUNGSRELEVANT:
      return mitIncident(state, (incident) => ({ ...incident, ist_veranstaltungsrelevant: action.payload }));
    case ui.SETZE_VERANTWORTUNG_ZENTRAL:
      return mitIncident(state, (incident) => verantwortungZentral(incident, action.payload));
    case ui.SETZE_VERANTWORTUNG_ABTEILUNG:
      return mitIncident(state, (incident) => verantwortungAbteilung(incident, action.payload));
    case ui.SETZE_DELEGATION_ROLLE:
      return mitIncident(state, (incident) => delegationAnRolle(incident, action.payload));
    case ui.ENTSCHEIDUNG_UEBERGEBEN:
      // Only the fields contained in the decision are replaced; the rest of the incident stays as
      // it is.
      return mitIncident(state, (incident) => ({ ...incident, ...action.payload }));
    case ui.MELDUNG_AUSGEWAEHLT:
      return { ...state, selectedMeldung: action.payload };
    case ui.BILD_ID_HINZUFUEGEN:
      return mitIncident(state, (incident) => mitBild(incident, action.payload));

    case op.GET_INCIDENT_BILD_IDS:
      // With A selected, a request, answer or failure for B returns the state untouched, so a late
      // answer cannot put B's pictures beside A.
      return action.incident_id === state.incidentId
        ? { ...state, incidentBildIdsLaden: true, incidentBildIdsFehler: false }
        : state;
    case op.GET_INCIDENT_BILD_IDS_ERFOLGREICH:
      return action.incident_id === state.incidentId
        ? { ...state, incidentBildIds: action.payload, incidentBildIdsLaden: false, incidentBildIdsFehler: false }
        : state;
    case op.GET_INCIDENT_BILD_IDS_FEHLER:
      return action.incident_id === state.incidentId
        ? { ...state, incidentBildIdsLaden: false, incidentBildIdsFehler: true }
        : state;

    default:
      return incidentDetailReducer(state, state.incidentId, action);
  }
}

/**
 * The key `page` has to match the property that `getPageState` reads in the selectors.
 */
export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };
