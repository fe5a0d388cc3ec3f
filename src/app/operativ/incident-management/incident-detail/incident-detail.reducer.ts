import * as op from '@lumra-app/clients/incidents';
import { keepEqualParts } from 'vrek/keep-equal-parts';

/** What the slices of both detail screens hold of the incident on screen. */
export interface IncidentDetailState {
  incidentDetail: op.IncidentDetail | null;
  /** As the server last sent it; `incidentDetail` also holds what the user has changed since. */
  incidentDetailOriginal: op.IncidentDetail | null;
  incidentDetailLaden: boolean;
  incidentDetailFehler: boolean;
  /** The message that is being corrected. */
  selectedMeldung: op.VerlaufEintrag | null;
}

export const initialIncidentDetailState: IncidentDetailState = {
  incidentDetail: null,
  incidentDetailOriginal: null,
  incidentDetailLaden: false,
  incidentDetailFehler: false,
  selectedMeldung: null,
};

export type IncidentDetailActions = op.GetIncidentDetailActions | op.PostIncidentMeldungAktualisierenAction;

/** Several screens ask for incidents at the same time: each takes the answers for its own one only. */
export function incidentDetailReducer<S extends IncidentDetailState>(
  state: S,
  incidentId: string,
  action: IncidentDetailActions,
): S {
  switch (action.type) {
    case op.GET_INCIDENT_DETAIL:
      return action.incident_id === incidentId
        ? { ...state, incidentDetailLaden: true, incidentDetailFehler: false }
        : state;
    case op.GET_INCIDENT_DETAIL_ERFOLGREICH: {
      if (action.incident_id !== incidentId) {
        return state;
      }
      const incidentDetail = keepEqualParts(state.incidentDetailOriginal ?? undefined, action.payload);
      return {
        ...state,
        incidentDetail,
        incidentDetailOriginal: incidentDetail,
        incidentDetailLaden: false,
        incidentDetailFehler: false,
      };
    }
    // What is on screen is old then, not wrong.
    case op.GET_INCIDENT_DETAIL_FEHLER:
      return action.incident_id === incidentId
        ? { ...state, incidentDetailLaden: false, incidentDetailFehler: true }
        : state;
    case op.POST_INCIDENT_MELDUNG_AKTUALISIEREN:
      return action.incidentMeldungRequest.meldung_id === state.selectedMeldung?.meldung_id
        ? { ...state, selectedMeldung: null }
        : state;
    default:
      return state;
  }
}

/** The user changes what is loaded, else nothing. */
export function mitIncident<S extends IncidentDetailState>(
  state: S,
  aendern: (incident: op.IncidentDetail) => op.IncidentDetail,
): S {
  return state.incidentDetail ? { ...state, incidentDetail: aendern(state.incidentDetail) } : state;
}

export const mitBild = (incident: op.IncidentDetail, bildId: string): op.IncidentDetail => ({
  ...incident,
  bilder_ids: [...(incident.bilder_ids ?? []), bildId],
});
