import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import { BEDENKZEIT } from 'app/shared/formular/eintraege.service';
import { keepEqualParts } from 'vrek/keep-equal-parts';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';

export const QsChecksPrueflaufUebersichtFeature = 'QsChecksPrueflaufUebersichtPage';

/** An answer on its way: the server does not show it yet. */
export interface GegebeneAntwort {
  request: op.PrueflaufAufgabeAntwortRequest;
  istAngenommen: boolean;
}

export interface PageState {
  prueflauf: op.PrueflaufDetail | null;
  prueflaufLaden: boolean;
  prueflaufFehler: boolean;
  prueflaufChecklisten: op.PrueflaufCheckliste[];
  aktuelleAufgabe: op.PrueflaufAufgabe | null;
  /** The run asked for last. An unknown id begins a run on the server, so each try to open one has the same. */
  prueflaufId: string | null;
  /** Requests without an answer, the oldest first. */
  anfragen: readonly op.PrueflaufRequest[];
  /** When the shown run was asked for. */
  standVon: string | null;
  /** The ids of runs that are gone. */
  geloeschte: readonly string[];
  /** Also those of a run that the user has left, who may come back while they are on their way. */
  antworten: readonly GegebeneAntwort[];
}

export const initialPageState: PageState = {
  prueflauf: null,
  prueflaufLaden: false,
  prueflaufFehler: false,
  prueflaufChecklisten: [],
  aktuelleAufgabe: null,
  prueflaufId: null,
  anfragen: [],
  standVon: null,
  geloeschte: [],
  antworten: [],
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.AktuelleAufgabeSetzenAction
  | ui.PrueflaufGeloeschtAction
  | op.GetVeranstaltungPrueflaufActions
  | op.PostAufgabePruefenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET:
      return { ...initialPageState, antworten: state.antworten, geloeschte: state.geloeschte };

    case op.GET_VERANSTALTUNG_PRUEFLAUF:
      return {
        ...state,
        prueflaufId: action.prueflaufRequest.prueflauf_id,
        anfragen: [...state.anfragen, action.prueflaufRequest],
        prueflaufLaden: true,
        prueflaufFehler: false,
      };

    // Answers to requests from before the reset are for another run, and one that a newer answer has overtaken would
    // undo what the user has reported since.
    case op.GET_VERANSTALTUNG_PRUEFLAUF_ERFOLGREICH: {
      const position = state.anfragen.indexOf(action.prueflaufRequest);
      if (position < 0) {
        return state;
      }
      const prueflauf = keepEqualParts(state.prueflauf ?? undefined, action.payload);
      const checklisten = prueflauf?.checklisten ?? [];
      return {
        ...state,
        prueflauf,
        prueflaufChecklisten: [...checklisten],
        prueflaufLaden: false,
        prueflaufFehler: false,
        anfragen: state.anfragen.slice(position + 1),
        standVon: action.prueflaufRequest.zeitpunkt_utc,
        antworten: nochNichtGezeigt(state.antworten, checklisten, action.prueflaufRequest),
      };
    }
    case op.GET_VERANSTALTUNG_PRUEFLAUF_FEHLER:
      return state.anfragen.includes(action.prueflaufRequest)
        ? {
            ...state,
            prueflaufLaden: false,
            prueflaufFehler: true,
            anfragen: state.anfragen.filter((anfrage) => anfrage !== action.prueflaufRequest),
          }
        : state;

    // What is still to be answered may have begun it anew: the last content stays in sight.
    case ui.PRUEFLAUF_GELOESCHT: {
      const anfragen = state.anfragen.filter(({ prueflauf_id }) => prueflauf_id !== action.prueflaufId);
      const prueflaufLaden = state.prueflaufLaden && anfragen.length > 0;
      return { ...state, anfragen, prueflaufLaden, geloeschte: [...state.geloeschte, action.prueflaufId] };
    }

    case op.POST_AUFGABE_PRUEFEN: {
      const request = action.prueflaufAufgabeAntwortRequest;
      const andere = state.antworten.filter((each) => !istGleicheFrage(each.request, request));
      return { ...state, antworten: [...andere, { request, istAngenommen: false }] };
    }
    case op.POST_AUFGABE_PRUEFEN_ERFOLGREICH: {
      const request = action.prueflaufAufgabeAntwortRequest;
      const antworten = state.antworten.map((each) =>
        each.request === request ? { request, istAngenommen: true } : each,
      );
      return { ...state, antworten };
    }
    case op.POST_AUFGABE_PRUEFEN_FEHLER: {
      const request = action.prueflaufAufgabeAntwortRequest;
      return { ...state, antworten: state.antworten.filter((each) => each.request !== request) };
    }

    case ui.AKTUELLE_AUFGABE_SETZEN:
      return { ...state, aktuelleAufgabe: action.payload };

    default:
      return state;
  }
}

const istGleicheFrage = (a: op.PrueflaufAufgabeAntwortRequest, b: op.PrueflaufAufgabeAntwortRequest) =>
  a.prueflauf_id === b.prueflauf_id && a.pruefaufgabe_id === b.pruefaufgabe_id;

/** What the server has accepted but does not show after a while, it has refused. */
function nochNichtGezeigt(
  antworten: PageState['antworten'],
  checklisten: op.PrueflaufCheckliste[],
  { prueflauf_id, zeitpunkt_utc }: op.PrueflaufRequest,
): PageState['antworten'] {
  const aufgaben = checklisten.flatMap((checkliste) => checkliste.aufgaben ?? []);
  return antworten.filter(({ request, istAngenommen }) => {
    const alter = Date.parse(zeitpunkt_utc) - Date.parse(request.zeitpunkt_utc);
    const gezeigt = aufgaben.find(({ pruefaufgabe_id }) => pruefaufgabe_id === request.pruefaufgabe_id)?.antwort_id;
    const istErledigt = gezeigt === request.antwort_id || (istAngenommen && alter >= BEDENKZEIT);
    return request.prueflauf_id !== prueflauf_id || !istErledigt;
  });
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState } | undefined>(
  QsChecksPrueflaufUebersichtFeature,
);
export const getPageState = createSelector(getModuleState, (state) => state?.page ?? initialPageState);
export const getPrueflauf = createSelector(getPageState, (state) => state.prueflauf);
export const getPrueflaufChecklisten = createSelector(getPageState, (state) => state.prueflaufChecklisten);
export const getPrueflaufLaden = createSelector(getPageState, (state) => state.prueflaufLaden);
export const getPrueflaufFehler = createSelector(getPageState, (state) => state.prueflaufFehler);
export const getAktuelleAufgabe = createSelector(getPageState, (state) => state.aktuelleAufgabe);
export const getPrueflaufId = createSelector(getPageState, (state) => state.prueflaufId);
export const getGeloeschte = createSelector(getPageState, (state) => state.geloeschte);
/** What is on its way in the shown run, by the check item's id. */
export const getAntworten = createSelector(
  getPageState,
  ({ antworten, prueflaufId }): Record<string, GegebeneAntwort | undefined> =>
    Object.fromEntries(
      antworten
        .filter(({ request }) => request.prueflauf_id === prueflaufId)
        .map((antwort) => [antwort.request.pruefaufgabe_id, antwort]),
    ),
);
