/*
 * Keeps the store slice of the radio log editor and the selectors that read it. A reset sets the
 * id of the wanted case, and load answers count only for that id; answers to saves and commands
 * count only if they concern the case shown. A successful save is merged in from the request that
 * was sent, not from a reply. Input actions put a case or an entry here before a command that
 * names neither is given.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funkprotokollierung-detail.actions.ui';

export const FunkprotokollierungDetailFeature = 'FunkprotokollierungDetailPage';

/** A case of the log, stored or about to be. */
export type Fall = Omit<op.FunkprotokollFall, 'fall_id'> & { fall_id: string | null };

/** An entry of a case, stored or about to be. */
export type Meldung = Omit<op.FunkprotokollEintrag, 'fall_id' | 'eintrag_id'> & {
  /**
   * neueMeldung() leaves both ids null. After a load the blank entry already has its case, and
   * only eintrag_id is null.
   */
  fall_id: string | null;
  eintrag_id: string | null;
};

/** What the save of a case and an entry together makes room for. */
export interface Danach {
  /**
   * Both flags come back with the success actions as optPayload, so each answer can make room by
   * itself, whichever is first.
   */
  neuerFall: boolean;
  neuerEintrag: boolean;
}

/** What is typed lies in the forms; here is what the server has, and what is handed over to be sent. */
export interface PageState {
  /**
   * Set by a load and cleared by its answer or a reset. An answer for another case leaves it set,
   * since the wanted one is still awaited.
   */
  protokollFallLaden: boolean;
  protokollFallFehler: boolean;
  protokollFall: Fall | null;
  incident: unknown;
  incidentLaden: boolean;
  incidentFehler: boolean;
  /**
   * Null before a case is opened, after an entry was removed, and after the case was closed,
   * reactivated or removed.
   */
  aktuelleMeldung: Meldung | null;

  /** The case asked for last, empty for a new one. An answer for any other case comes too late. */
  fallId: string;
  /** The case as the server last showed it. What it has only taken, it may still refuse. */
  fallStand: Fall | null;
  /** The case that the server said not to have. */
  fehlenderFall: string | null;
}

/**
 * A protokollFall of null means that no case is shown. A new case is an object whose fall_id is
 * null.
 */
export const initialPageState: PageState = {
  protokollFallLaden: false,
  protokollFallFehler: false,
  protokollFall: null,
  incident: null,
  incidentLaden: false,
  incidentFehler: false,
  aktuelleMeldung: null,
  fallId: '',
  fallStand: null,
  fehlenderFall: null,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.ProtokollFallEingabeAction
  | ui.NeuerFallAction
  | ui.NeueMeldungAction
  | ui.MeldungAusgewaehltAction
  | ui.MeldungEingabeAction
  | op.GetFunkprotokollFallActions
  | op.PostFunkprotokollFallErfassenActions
  | op.PostFunkprotokollFallAbschliessenActions
  | op.PostFunkprotokollFallReaktivierenActions
  | op.PostFunkprotokollFallEntfernenActions
  | op.PostFunkprotokollEintragErfassenActions
  | op.PostFunkprotokollEintragEntfernenActions
  | incidents.PostIncidentAnlegenAusFunkprotokollActions
  | incidents.GetIncidentByFunkprotokollFallActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  // A new case has no id until its first save. What becomes of any other than the one on screen changes nothing here.
  const gezeigter = state.protokollFall?.fall_id;
  // Actions without either request give false and skip the check below. Load answers are among
  // them; they are compared with fallId in their own branches.
  const body =
    ('funkprotokollFallRequest' in action && action.funkprotokollFallRequest) ||
    ('funkprotokollEintragRequest' in action && action.funkprotokollEintragRequest);
  // With B on screen, a save of A that succeeds late returns the same state. For a new case
  // gezeigter is null, so the answer to its first save gets through.
  if (gezeigter && body && body.fall_id !== gezeigter) {
    return state;
  }
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET: {
      const { protokollFall, fallStand, aktuelleMeldung } = state;
      // For a known id the case shown so far stays until the answer arrives, so the screen does
      // not go blank. An empty id builds a new case, and fallStand falls back to null from the
      // initial state. Flags, incident and fehlenderFall start over in both cases.
      const gezeigt = action.payload
        ? { protokollFall, fallStand, aktuelleMeldung }
        : { protokollFall: neuerFall(), aktuelleMeldung: neueMeldung() };
      return { ...initialPageState, ...gezeigt, fallId: action.payload };
    }
    case ui.PROTOKOLL_FALL_EINGABE:
      return { ...state, protokollFall: action.payload };
    case ui.NEUER_FALL:
      return { ...state, protokollFall: neuerFall() };
    case ui.NEUE_MELDUNG:
      return { ...state, aktuelleMeldung: neueMeldung() };
    case ui.MELDUNG_AUSGEWAEHLT:
      return { ...state, aktuelleMeldung: action.payload, incident: null };
    case ui.MELDUNG_EINGABE:
      return { ...state, aktuelleMeldung: action.payload };

    case op.GET_FUNKPROTOKOLL_FALL:
      return { ...state, protokollFallLaden: true, protokollFallFehler: false };
    case op.GET_FUNKPROTOKOLL_FALL_ERFOLGREICH:
      // For another id the same object is returned, so no selector emits. Otherwise protokollFall
      // and fallStand start out equal; later input and saves go into protokollFall only.
      return action.fall_id === state.fallId
        ? {
            ...state,
            protokollFallLaden: false,
            protokollFallFehler: false,
            protokollFall: action.payload,
            fallStand: action.payload,
            fehlenderFall: null,
            aktuelleMeldung: neueMeldung(action.fall_id),
          }
        : state;
    case op.GET_FUNKPROTOKOLL_FALL_FEHLER:
      // Only a 404 says that the case does not exist. After other failures it may still be there,
      // so fehlenderFall stays null. fallStand is kept.
      return action.fall_id === state.fallId
        ? {
            ...state,
            protokollFallLaden: false,
            protokollFallFehler: true,
            protokollFall: null,
            fehlenderFall: action.payload.status === 404 ? action.fall_id : null,
          }
        : state;

    case op.POST_FUNKPROTOKOLL_FALL_ERFASSEN_ERFOLGREICH: {
      // Null or undefined if the save gave no wishes; both flags then count as false, and case and
      // entry stay open.
      const danach = action.optPayload as Danach | null;
      // Fields of the request win, the others stay: { fall_id: null, eintraege: [] } and a request
      // with fall_id 'N' give the id 'N' and keep the list. This is how a new case gets its id
      // here.
      const protokollFall = { ...state.protokollFall, ...action.funkprotokollFallRequest } as Fall;
      return {
        ...state,
        protokollFall: danach?.neuerFall ? neuerFall() : protokollFall,
        fallStand: danach?.neuerFall ? null : state.fallStand,
        ...(danach?.neuerEintrag && { aktuelleMeldung: neueMeldung() }),
      };
    }
    case op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_ERFOLGREICH: {
      const danach = action.optPayload as Danach | null;
      const meldung = action.funkprotokollEintragRequest as op.FunkprotokollEintrag;
      // A copy, because splice changes the array in place and the old state must stay as it was.
      const eintraege = [...(state.protokollFall?.eintraege ?? [])];
      const index = eintraege.findIndex(({ eintrag_id }) => eintrag_id === meldung.eintrag_id);
      // An unknown entry has index -1, so nothing is removed and it goes in at 0, the front. One
      // found at index 2 gives splice(2, 1, meldung) and is replaced where it stands.
      eintraege.splice(Math.max(index, 0), index < 0 ? 0 : 1, meldung);
      // With neuerFall the list is left alone, since the case in the state may already be the
      // empty one for the next call.
      return {
        ...state,
        protokollFall: state.protokollFall && {
          ...state.protokollFall,
          ...(!danach?.neuerFall && { eintraege }),
        },
        aktuelleMeldung: danach?.neuerEintrag ? neueMeldung() : meldung,
      };
    }
    case op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_ERFOLGREICH: {
      const entfernte = action.funkprotokollEintragRequest.eintrag_id;
      const eintraege = state.protokollFall?.eintraege?.filter(({ eintrag_id }) => eintrag_id !== entfernte);
      return {
        ...state,
        protokollFall: state.protokollFall && { ...state.protokollFall, eintraege },
        aktuelleMeldung: null,
      };
    }
    case op.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_ERFOLGREICH:
    case op.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_ERFOLGREICH:
    case op.POST_FUNKPROTOKOLL_FALL_ENTFERNEN_ERFOLGREICH:
      // fallId and fallStand stay, so a reload of the same case is still accepted afterwards.
      return { ...state, protokollFall: null, aktuelleMeldung: null };

    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL:
      // The previous incident stays in place during the look-up; a failure removes it.
      return { ...state, incidentLaden: true, incidentFehler: false };
    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_ERFOLGREICH:
      return { ...state, incidentLaden: false, incidentFehler: false, incident: action.payload };
    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_FEHLER:
      return { ...state, incidentLaden: false, incidentFehler: true, incident: null };
    default:
      return state;
  }
}

/**
 * A function and not a constant, since each new case needs the current time and a list of its own.
 */
export function neuerFall(): Fall {
  return {
    fall_id: null,
    titel: '',
    erinnerung_zeitpunkt_utc: new Date().toISOString(),
    erinnerung_in_minuten: 5,
    eintraege: [],
    ist_abgeschlossen: false,
    letzter_eintrag_id: null,
  };
}

/**
 * Without an argument the entry belongs to a case that has no id yet.
 */
function neueMeldung(fall_id: string | null = null): Meldung {
  return { fall_id, eintrag_id: null, melder: '', text: '', melde_zeitpunkt_utc: new Date().toISOString() };
}

/**
 * The key page is the one that getModuleState and getPageState read.
 */
export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

/**
 * The feature has to be registered under this name before the selectors below are used, since
 * getPageState reads page from it.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(FunkprotokollierungDetailFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getAktuellerProtokollFall = createSelector(getPageState, (state) => state.protokollFall);
export const getAktuellerProtokollFallLaden = createSelector(getPageState, (state) => state.protokollFallLaden);
export const getAktuellerProtokollFallFehler = createSelector(getPageState, (state) => state.protokollFallFehler);
export const getIncident = createSelector(getPageState, (state) => state.incident);
export const getIncidentLaden = createSelector(getPageState, (state) => state.incidentLaden);
export const getIncidentFehler = createSelector(getPageState, (state) => state.incidentFehler);
export const getAktuelleMeldung = createSelector(getPageState, (state) => state.aktuelleMeldung);
/**
 * The result is memoised, so the empty fallback list stays the same array until the case changes.
 */
export const getAktuellerProtokollFallMeldungen = createSelector(
  getAktuellerProtokollFall,
  (fall) => fall?.eintraege ?? [],
);
