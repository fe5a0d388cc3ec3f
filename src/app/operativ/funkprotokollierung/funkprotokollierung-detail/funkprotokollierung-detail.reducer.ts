import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funkprotokollierung-detail.actions.ui';

export const FunkprotokollierungDetailFeature = 'FunkprotokollierungDetailPage';

/** Under this id a record was sent that has none yet. The next attempt takes it again: the first may have arrived. */
interface Gesendet {
  gesendeteId?: string | null;
}

/** A case of the log; it gets its id with the first save. */
export type Fall = Omit<op.FunkprotokollFall, 'fall_id'> & { fall_id: string | null } & Gesendet;

/** An entry of a case, stored or still being written. */
export type Meldung = Omit<op.FunkprotokollEintrag, 'fall_id' | 'eintrag_id'> & {
  fall_id: string | null;
  eintrag_id: string | null;
} & Gesendet;

export const fallIdOf = (fall: Fall | null) => fall?.fall_id ?? fall?.gesendeteId;
export const eintragIdOf = (meldung: Meldung | null) => meldung?.eintrag_id ?? meldung?.gesendeteId;

/** What comes on screen once a save has arrived. */
export interface Danach {
  neuerFall: boolean;
  neuerEintrag: boolean;
  /** Names the case to a user who is elsewhere by the time that the save fails. */
  titel: string;
}

export interface PageState {
  protokollFallLaden: boolean;
  protokollFallFehler: boolean;
  protokollFall: Fall | null;
  incident: unknown;
  incidentLaden: boolean;
  incidentFehler: boolean;
  aktuelleMeldung: Meldung | null;

  /** The case last opened, empty for a new one. An answer for any other case comes too late. */
  fallId: string;
  /** Title or reminder are not saved yet. */
  fallGeaendert: boolean;
  /** The bodies of commands whose answers are due. Meanwhile the editor takes nothing: they would overwrite it. */
  unterwegs: readonly object[];
  /** A part of the save under way has failed, so what was typed must stay. */
  gescheitert: boolean;
}

const leer = { protokollFall: null, fallGeaendert: false, aktuelleMeldung: null };

export const initialPageState: PageState = {
  ...leer,
  protokollFallLaden: false,
  protokollFallFehler: false,
  incident: null,
  incidentLaden: false,
  incidentFehler: false,
  fallId: '',
  unterwegs: [],
  gescheitert: false,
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
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET: {
      const { protokollFall, aktuelleMeldung } = state;
      const gezeigt = action.payload ? { protokollFall, aktuelleMeldung } : { ...neuerFall(), ...neueMeldung() };
      return { ...initialPageState, ...gezeigt, fallId: action.payload };
    }
    case ui.PROTOKOLL_FALL_EINGABE: {
      const { fall_id, erinnerung_zeitpunkt_utc } = action.payload;
      // A new moment for the reminder has already gone to the server, by a command of its own.
      const erinnert = fall_id && erinnerung_zeitpunkt_utc !== state.protokollFall?.erinnerung_zeitpunkt_utc;
      return { ...state, protokollFall: action.payload, fallGeaendert: state.fallGeaendert || !erinnert };
    }
    case ui.NEUER_FALL:
      return { ...state, ...neuerFall() };
    case ui.NEUE_MELDUNG:
      return { ...state, ...neueMeldung() };
    case ui.MELDUNG_AUSGEWAEHLT:
      return { ...state, aktuelleMeldung: action.payload, incident: null };
    case ui.MELDUNG_EINGABE:
      return { ...state, aktuelleMeldung: action.payload };

    case op.GET_FUNKPROTOKOLL_FALL:
      return { ...state, protokollFallLaden: true, protokollFallFehler: false };
    case op.GET_FUNKPROTOKOLL_FALL_ERFOLGREICH: {
      if (action.fall_id !== state.fallId) {
        return state;
      }
      const { protokollFall, fallGeaendert } = state;
      // Who opens the same case again can write at once, before the answer has come.
      const getippt = fallGeaendert && protokollFall?.fall_id === action.fall_id;
      const { titel, erinnerung_in_minuten } = getippt ? protokollFall : action.payload;
      return {
        ...state,
        ...neueMeldung(action.fall_id),
        protokollFallLaden: false,
        protokollFallFehler: false,
        protokollFall: { ...action.payload, titel, erinnerung_in_minuten },
        fallGeaendert: getippt,
      };
    }
    case op.GET_FUNKPROTOKOLL_FALL_FEHLER:
      return action.fall_id === state.fallId
        ? { ...state, protokollFallLaden: false, protokollFallFehler: true, protokollFall: null }
        : state;

    case op.POST_FUNKPROTOKOLL_FALL_ERFASSEN: {
      const body = action.funkprotokollFallRequest;
      const protokollFall = state.protokollFall && { ...state.protokollFall, gesendeteId: body.fall_id };
      return gesendet({ ...state, protokollFall }, body);
    }
    case op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN: {
      const body = action.funkprotokollEintragRequest;
      const aktuelleMeldung = state.aktuelleMeldung && { ...state.aktuelleMeldung, gesendeteId: body.eintrag_id };
      return gesendet({ ...state, aktuelleMeldung }, body);
    }
    case op.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN:
    case op.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN:
    case op.POST_FUNKPROTOKOLL_FALL_ENTFERNEN:
      return gesendet(state, action.funkprotokollFallRequest);
    case op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN:
      return gesendet(state, action.funkprotokollEintragRequest);
    case incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL:
      return gesendet(state, action.incidentFunkprotokollRequest);

    case op.POST_FUNKPROTOKOLL_FALL_ERFASSEN_ERFOLGREICH: {
      const body = action.funkprotokollFallRequest;
      // The case may have been opened anew since, and then changed again.
      const veraltet = state.fallGeaendert && !state.unterwegs.includes(body);
      if (body.fall_id !== fallIdOf(state.protokollFall) || veraltet) {
        return beantwortet(state, body);
      }
      const protokollFall = { ...state.protokollFall, ...body } as Fall;
      return gespeichert({ ...state, protokollFall, fallGeaendert: false }, body, action.optPayload as Danach | null);
    }
    case op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_ERFOLGREICH: {
      const body = action.funkprotokollEintragRequest;
      if (body.fall_id !== fallIdOf(state.protokollFall)) {
        return beantwortet(state, body);
      }
      const meldung = body as op.FunkprotokollEintrag;
      const eintraege = [...(state.protokollFall?.eintraege ?? [])];
      const index = eintraege.findIndex(({ eintrag_id }) => eintrag_id === body.eintrag_id);
      eintraege.splice(Math.max(index, 0), index < 0 ? 0 : 1, meldung);
      const protokollFall = state.protokollFall && { ...state.protokollFall, eintraege };
      // A newer one may have been begun since.
      const aktuelleMeldung = body.eintrag_id === eintragIdOf(state.aktuelleMeldung) ? meldung : state.aktuelleMeldung;
      return gespeichert({ ...state, protokollFall, aktuelleMeldung }, body, action.optPayload as Danach | null);
    }
    case op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_ERFOLGREICH: {
      const body = action.funkprotokollEintragRequest;
      const next = beantwortet(state, body);
      if (!next.protokollFall || body.fall_id !== fallIdOf(state.protokollFall)) {
        return next;
      }
      const eintraege = next.protokollFall.eintraege?.filter(({ eintrag_id }) => eintrag_id !== body.eintrag_id);
      return { ...next, protokollFall: { ...next.protokollFall, eintraege }, aktuelleMeldung: null };
    }
    case op.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_ERFOLGREICH:
    case op.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_ERFOLGREICH:
    case op.POST_FUNKPROTOKOLL_FALL_ENTFERNEN_ERFOLGREICH: {
      const body = action.funkprotokollFallRequest;
      return { ...beantwortet(state, body), ...(body.fall_id === fallIdOf(state.protokollFall) && leer) };
    }

    case op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_FEHLER: {
      const body = action.funkprotokollEintragRequest;
      const next = beantwortet(state, body, false);
      // A new one was begun at once: what was typed comes back.
      return next !== state && body.eintrag_id !== eintragIdOf(state.aktuelleMeldung)
        ? { ...next, aktuelleMeldung: body as Meldung }
        : next;
    }
    case op.POST_FUNKPROTOKOLL_FALL_ERFASSEN_FEHLER:
    case op.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_FEHLER:
    case op.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_FEHLER:
    case op.POST_FUNKPROTOKOLL_FALL_ENTFERNEN_FEHLER:
      return beantwortet(state, action.funkprotokollFallRequest, false);
    case op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_FEHLER:
      return beantwortet(state, action.funkprotokollEintragRequest, false);
    case incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_ERFOLGREICH:
    case incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_FEHLER:
      return beantwortet(state, action.incidentFunkprotokollRequest);

    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL:
      return { ...state, incidentLaden: true, incidentFehler: false };
    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_ERFOLGREICH:
      return { ...state, incidentLaden: false, incidentFehler: false, incident: action.payload };
    case incidents.GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_FEHLER:
      return { ...state, incidentLaden: false, incidentFehler: true, incident: null };
    default:
      return state;
  }
}

const jetzt = () => new Date().toISOString();

/** What is still being loaded must not replace it. */
function neuerFall(): Partial<PageState> {
  return {
    fallId: '',
    protokollFallLaden: false,
    protokollFallFehler: false,
    protokollFall: {
      fall_id: null,
      titel: '',
      erinnerung_zeitpunkt_utc: jetzt(),
      erinnerung_in_minuten: 5,
      eintraege: [],
      ist_abgeschlossen: false,
      letzter_eintrag_id: null,
    },
    fallGeaendert: false,
  };
}

function neueMeldung(fall_id: string | null = null): Pick<PageState, 'aktuelleMeldung'> {
  return {
    aktuelleMeldung: { fall_id, eintrag_id: null, melder: '', text: '', melde_zeitpunkt_utc: jetzt() },
  };
}

function gesendet(state: PageState, body: object): PageState {
  const { unterwegs, gescheitert } = state;
  return { ...state, unterwegs: [...unterwegs, body], gescheitert: gescheitert && unterwegs.length > 0 };
}

/** An answer to what was sent before the page was opened anew changes nothing here. */
const beantwortet = (state: PageState, body: object, angekommen = true): PageState =>
  state.unterwegs.includes(body)
    ? {
        ...state,
        unterwegs: state.unterwegs.filter((each) => each !== body),
        gescheitert: state.gescheitert || !angekommen,
      }
    : state;

/** Makes room for what comes next, but only once the case and the entry have both arrived. */
function gespeichert(state: PageState, body: object, danach: Danach | null): PageState {
  const next = beantwortet(state, body);
  const fertig = next !== state && !next.unterwegs.length && !next.gescheitert;
  return {
    ...next,
    ...(fertig && danach?.neuerFall && neuerFall()),
    ...(fertig && danach?.neuerEintrag && neueMeldung()),
  };
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(FunkprotokollierungDetailFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getAktuellerProtokollFall = createSelector(getPageState, (state) => state.protokollFall);
export const getAktuellerProtokollFallLaden = createSelector(getPageState, (state) => state.protokollFallLaden);
export const getAktuellerProtokollFallFehler = createSelector(getPageState, (state) => state.protokollFallFehler);
export const getIncident = createSelector(getPageState, (state) => state.incident);
export const getIncidentLaden = createSelector(getPageState, (state) => state.incidentLaden);
export const getIncidentFehler = createSelector(getPageState, (state) => state.incidentFehler);
export const getAktuelleMeldung = createSelector(getPageState, (state) => state.aktuelleMeldung);
export const getAktuellerProtokollFallMeldungen = createSelector(
  getAktuellerProtokollFall,
  (fall) => fall?.eintraege ?? [],
);
export const getFallGeaendert = createSelector(getPageState, (state) => state.fallGeaendert);

export const istLeer = ({ melder, text }: Meldung) => !(melder + text).trim();

/** Whether the entry on screen holds what the server does not know. */
export const getMeldungGeaendert = createSelector(
  getAktuelleMeldung,
  getAktuellerProtokollFallMeldungen,
  (meldung, meldungen) =>
    !!meldung &&
    !istLeer(meldung) &&
    !meldungen.some(
      (each) =>
        each.eintrag_id === meldung.eintrag_id &&
        each.melder === meldung.melder &&
        each.text === meldung.text &&
        each.melde_zeitpunkt_utc === meldung.melde_zeitpunkt_utc,
    ),
);
export const getUngespeichert = createSelector(
  getFallGeaendert,
  getMeldungGeaendert,
  (fall, meldung) => fall || meldung,
);
export const getWirdGespeichert = createSelector(getPageState, (state) => state.unterwegs.length > 0);
