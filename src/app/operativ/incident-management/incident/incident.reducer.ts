/*
 * Keeps the state of the incident form: what the user has entered, the record as it was loaded,
 * the events on offer and the chosen department. Entries pass through mitEingabe, which merges
 * them into incidentDetail or refuses them while an existing incident is still missing. Answers to
 * requests arrive through the same store as those of other screens, so the reducer filters them:
 * incident answers by id in istEigener, event answers by nur_aktive. An empty incidentId means a
 * new incident, and both helpers depend on that. The selectors at the end read the slice, and
 * getDelegationRollen combines it with the user's access rights.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/incidents';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import * as ui from './incident.actions.ui';

/**
 * The slice has to be registered under this key, because getModuleState looks it up by the same
 * one.
 */
export const IncidentFeature = 'IncidentPage';

/** A new incident has only what the user has entered so far. */
export type IncidentEingabe = Partial<op.IncidentDetail>;

export interface PageState {
  /** Empty for a new incident. */
  incidentId: string;
  incidentDetail: IncidentEingabe | null;
  /**
   * The record as it last arrived. At that moment it is the same object as incidentDetail, but
   * mitEingabe writes into a copy, so later entries leave it unchanged.
   */
  incidentDetailOriginal: op.IncidentDetail | null;
  incidentDetailLaden: boolean;
  incidentDetailFehler: boolean;
  veranstaltungen: op.VeranstaltungMinimal[];
  veranstaltungenLaden: boolean;
  veranstaltungenFehler: boolean;
  abteilungSelected: op.AbteilungBerechtigung | null;
}

/** What the user works on: a new incident, or an existing one with the changes to it. */
export type Bericht = Pick<PageState, 'incidentDetail' | 'abteilungSelected'>;

export const initialPageState: PageState = {
  incidentId: '',
  incidentDetail: null,
  incidentDetailOriginal: null,
  incidentDetailLaden: false,
  incidentDetailFehler: false,
  veranstaltungen: [],
  veranstaltungenLaden: false,
  veranstaltungenFehler: false,
  abteilungSelected: null,
};

type Actions =
  | AppResetAction
  | ui.SetzeIncidentDetailIdAction
  | ui.SetzeVeranstaltungsIdAction
  | ui.SetzeIncidentTitelAction
  | ui.SetzeIncidentBeschreibungAction
  | ui.SetzeIncidentOrtAction
  | ui.SetzeIncidentAbteilungAction
  | ui.SetzeIncidentZentraleAction
  | ui.SetzeIncidentDelegationRolleAction
  | ui.BerichtUebergebenAction
  | op.GetIncidentDetailActions
  | op.GetVeranstaltungenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.SETZE_INCIDENT_DETAIL_ID:
      // All but the events belongs to the previous incident. Going from 'A' to '' therefore drops
      // the record, the entries, the department and the flags in one step.
      return { ...initialPageState, incidentId: action.payload, veranstaltungen: state.veranstaltungen };

    case ui.SETZE_VERANSTALTUNGS_ID:
      return mitEingabe(state, { veranstaltung_id: action.payload });
    case ui.SETZE_INCIDENT_TITEL:
      return mitEingabe(state, { titel: action.payload });
    case ui.SETZE_INCIDENT_BESCHREIBUNG:
      return mitEingabe(state, { beschreibung: action.payload });
    case ui.SETZE_INCIDENT_ORT:
      return mitEingabe(state, { ort: action.payload });
    // A department takes the responsibility away from the central office, whereas null only
    // withdraws the department and leaves ist_verantwortlichkeit_zentrale as it was. Either way
    // the delegation is cleared, because a role picked earlier may belong to another department.
    case ui.SETZE_INCIDENT_ABTEILUNG: {
      const abteilung = action.payload;
      return {
        ...mitEingabe(state, {
          ...(abteilung && { ist_verantwortlichkeit_zentrale: false }),
          ist_verantwortlichkeit_abteilung: !!abteilung,
          verantwortlichkeit_funktionsbereich_id: abteilung?.funktionsbereich_id ?? null,
          ...ohneDelegation,
        }),
        abteilungSelected: abteilung,
      };
    }
    case ui.SETZE_INCIDENT_ZENTRALE:
      return {
        ...mitEingabe(state, {
          ist_verantwortlichkeit_zentrale: true,
          ist_verantwortlichkeit_abteilung: false,
          verantwortlichkeit_funktionsbereich_id: null,
          ...ohneDelegation,
        }),
        abteilungSelected: null,
      };
    case ui.SETZE_INCIDENT_DELEGATION_ROLLE:
      return mitEingabe(state, {
        delegation_rolle: action.payload,
        delegation_rolle_id: action.payload.rolle_id,
        delegation_funktionsbereich_id: action.payload.funktionsbereich_id,
      });
    // The payload replaces the top-level fields it names as a whole. Nothing is merged inside
    // incidentDetail, and the check in mitEingabe does not apply.
    case ui.BERICHT_UEBERGEBEN:
      return { ...state, ...action.payload };

    // Other screens load incidents too, even below an open form.
    case op.GET_INCIDENT_DETAIL:
      return istEigener(state, action) ? { ...state, incidentDetailLaden: true, incidentDetailFehler: false } : state;
    case op.GET_INCIDENT_DETAIL_ERFOLGREICH:
      // An answer overwrites entries made since the last load, as both copies are set to the
      // record from the server.
      return istEigener(state, action)
        ? {
            ...state,
            incidentDetail: action.payload,
            incidentDetailOriginal: action.payload,
            incidentDetailLaden: false,
            incidentDetailFehler: false,
          }
        : state;
    case op.GET_INCIDENT_DETAIL_FEHLER:
      return istEigener(state, action) ? { ...state, incidentDetailLaden: false, incidentDetailFehler: true } : state;

    // The event filter asks for ended events as well.
    case op.GET_VERANSTALTUNGEN:
      return action.nur_aktive ? { ...state, veranstaltungenLaden: true, veranstaltungenFehler: false } : state;
    case op.GET_VERANSTALTUNGEN_ERFOLGREICH:
      return action.nur_aktive
        ? { ...state, veranstaltungen: action.payload, veranstaltungenLaden: false, veranstaltungenFehler: false }
        : state;
    case op.GET_VERANSTALTUNGEN_FEHLER:
      // A failure empties the list of events, while a failed incident request leaves the record in
      // place.
      return action.nur_aktive
        ? { ...state, veranstaltungen: [], veranstaltungenLaden: false, veranstaltungenFehler: true }
        : state;

    default:
      return state;
  }
}

/**
 * All three fields go together, so that no role id stays behind without its department. The
 * reducer above may use this constant because it runs only after the module has been evaluated.
 */
const ohneDelegation = { delegation_rolle: null, delegation_rolle_id: null, delegation_funktionsbereich_id: null };

/** An existing incident can be changed only once it has arrived: without its id it would be reported as a new one. */
function mitEingabe(state: PageState, eingabe: IncidentEingabe): PageState {
  // For a new incident incidentDetail may still be null. Spreading null adds nothing, so a first
  // entry with the title 'Licht aus' becomes the whole record.
  return state.incidentId && !state.incidentDetail
    ? state
    : { ...state, incidentDetail: { ...state.incidentDetail, ...eingabe } };
}

/**
 * The check for an empty id keeps a new incident out even if an action carried an empty id too: ''
 * would otherwise equal '' and the answer would replace the user's entries.
 */
function istEigener({ incidentId }: PageState, { incident_id }: op.GetIncidentDetailActions): boolean {
  return incidentId !== '' && incidentId === incident_id;
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(IncidentFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getVeranstaltungen = createSelector(getPageState, (state) => state.veranstaltungen);
export const getIncidentDetail = createSelector(getPageState, (state) => state.incidentDetail);
export const getIncidentDetailOriginal = createSelector(getPageState, (state) => state.incidentDetailOriginal);
export const getAbteilungSelected = createSelector(getPageState, (state) => state.abteilungSelected);

/** The roles that may get a new incident: those of the chosen department, or the central ones. */
export const getDelegationRollen = createSelector(
  getAbteilungSelected,
  getIncidentDetail,
  getZugriffIncidentManagement,
  (abteilung, incident, zugriff) => [
    ...((incident?.ist_verantwortlichkeit_abteilung && abteilung?.rollen) || []),
    ...((incident?.ist_verantwortlichkeit_zentrale && zugriff?.anlegen?.rollen_zentrale) || []),
  ],
);
