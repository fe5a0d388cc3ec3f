import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import { BEDENKZEIT } from 'app/shared/formular/eintraege.service';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
} from '../../app-state/actions/veranstaltung.actions';
import { getBenutzer } from '../../app-state/app.state.reducer';
import * as ui from './qschecks-home.actions.ui';

export const QsChecksHomeFeature = 'QsChecksHomePage';

/** A run that this phone has asked the server to begin. */
interface EigenerLauf {
  anfrage: op.PrueflaufRequest;
  /** Missing until it has opened: the server may have begun it all the same. */
  prueflauf?: op.PrueflaufDetail;
}

export interface PageState {
  /** Of the plan, role and event below only: a run begun from another one's would go under the wrong plan. */
  prueflaufStatus: op.VeranstaltungPrueflaufStatus | null;
  prueflaufStatusLaden: boolean;
  prueflaufStatusFehler: boolean;
  /** Empty until the screen was entered; null if none is chosen that the server has. The role likewise. */
  pruefplanId: string | null;
  rolleId: string | null;
  veranstaltungId: string | null;
  aktuellerPrueflauf: op.Prueflauf | null;
  aktuellesPruefobjektAnzahl: op.PruefobjektAnzahl | null;
  /** Those that the status does not show yet. */
  eigeneLaeufe: readonly EigenerLauf[];
}

export const initialPageState: PageState = {
  prueflaufStatus: null,
  prueflaufStatusLaden: false,
  prueflaufStatusFehler: false,
  pruefplanId: '',
  rolleId: '',
  veranstaltungId: null,
  aktuellerPrueflauf: null,
  aktuellesPruefobjektAnzahl: null,
  eigeneLaeufe: [],
};

type Actions =
  | AppResetAction
  | AktuelleVeranstaltungSetzenAction
  | ui.PageStateResetAction
  | ui.PageLoadDataAction
  | ui.SetzeAktuellenPrueflaufAction
  | ui.SetzeAktuellesPruefobjektAnzahlAction
  | op.GetVeranstaltungPrueflaufStatusActions
  | op.GetVeranstaltungPrueflaufActions;

function istGefragt(state: PageState, request: Omit<op.PrueflaufStatusRequest, 'zeitpunkt_utc'>): boolean {
  return (
    request.pruefplan_id === state.pruefplanId &&
    request.rolle_id === state.rolleId &&
    request.veranstaltung_id === state.veranstaltungId
  );
}

const zeigt = (status: op.VeranstaltungPrueflaufStatus | null, prueflaufId: string) =>
  [...(status?.aktuelle ?? []), ...(status?.abgeschlossene ?? [])].some((lauf) => lauf.prueflauf_id === prueflaufId);

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case AKTUELLE_VERANSTALTUNG_SETZEN:
    case ui.PAGE_STATE_RESET:
      return initialPageState;

    case ui.PAGE_DATEN_LADEN: {
      const { pruefplanId, rolleId } = action;
      return pruefplanId === state.pruefplanId && rolleId === state.rolleId
        ? state
        : {
            ...state,
            pruefplanId,
            rolleId,
            prueflaufStatus: null,
            prueflaufStatusLaden: false,
            prueflaufStatusFehler: false,
            aktuellerPrueflauf: null,
            aktuellesPruefobjektAnzahl: null,
          };
    }

    case op.GET_VERANSTALTUNG_PRUEFLAUF_STATUS:
      return {
        ...state,
        veranstaltungId: action.prueflaufStatusRequest.veranstaltung_id,
        prueflaufStatusLaden: true,
        prueflaufStatusFehler: false,
      };
    case op.GET_VERANSTALTUNG_PRUEFLAUF_STATUS_ERFOLGREICH: {
      const { payload, prueflaufStatusRequest } = action;
      if (!istGefragt(state, prueflaufStatusRequest)) {
        return state;
      }
      // What the server does not show after a while is gone again.
      const ab = Date.parse(prueflaufStatusRequest.zeitpunkt_utc) - BEDENKZEIT;
      const eigeneLaeufe = state.eigeneLaeufe.filter(
        ({ anfrage, prueflauf }) =>
          !zeigt(payload, anfrage.prueflauf_id) && (!prueflauf || Date.parse(anfrage.zeitpunkt_utc) > ab),
      );
      return {
        ...state,
        prueflaufStatus: payload,
        prueflaufStatusLaden: false,
        prueflaufStatusFehler: false,
        eigeneLaeufe,
      };
    }
    case op.GET_VERANSTALTUNG_PRUEFLAUF_STATUS_FEHLER:
      if (!istGefragt(state, action.prueflaufStatusRequest)) {
        return state;
      }
      // Each event has plans of its own: that of the last one is no choice for this.
      return action.payload.status === 404
        ? { ...state, pruefplanId: null, prueflaufStatus: null, prueflaufStatusLaden: false }
        : { ...state, prueflaufStatusLaden: false, prueflaufStatusFehler: true };

    case op.GET_VERANSTALTUNG_PRUEFLAUF: {
      const anfrage = action.prueflaufRequest;
      const istBekannt =
        zeigt(state.prueflaufStatus, anfrage.prueflauf_id) ||
        state.eigeneLaeufe.some((lauf) => lauf.anfrage.prueflauf_id === anfrage.prueflauf_id);
      return istBekannt ? state : { ...state, eigeneLaeufe: [...state.eigeneLaeufe, { anfrage }] };
    }
    // The first attempt can be long past: the server may have begun it at this one.
    case op.GET_VERANSTALTUNG_PRUEFLAUF_ERFOLGREICH: {
      const { payload: prueflauf, prueflaufRequest: anfrage } = action;
      const eigeneLaeufe = state.eigeneLaeufe.map((lauf) =>
        lauf.anfrage.prueflauf_id === prueflauf.prueflauf_id && !lauf.prueflauf ? { anfrage, prueflauf } : lauf,
      );
      return { ...state, eigeneLaeufe };
    }

    case ui.SETZE_AKTUELLEN_PRUEFLAUF:
      return { ...state, aktuellerPrueflauf: action.payload, aktuellesPruefobjektAnzahl: null };
    case ui.SETZE_AKTUELLES_PRUEFOBJEKT_ANZAHL:
      return { ...state, aktuellesPruefobjektAnzahl: action.payload, aktuellerPrueflauf: null };

    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState } | undefined>(QsChecksHomeFeature);
export const getPageState = createSelector(getModuleState, (state) => state?.page ?? initialPageState);
export const getPrueflaufStatus = createSelector(getPageState, (state) => state.prueflaufStatus);
export const getPrueflaufStatusLaden = createSelector(getPageState, (state) => state.prueflaufStatusLaden);
export const getPrueflaufStatusFehler = createSelector(getPageState, (state) => state.prueflaufStatusFehler);
export const getPruefplanId = createSelector(getPageState, (state) => state.pruefplanId);
export const getRolleId = createSelector(getPageState, (state) => state.rolleId);
export const getPrueflaufRolle = createSelector(getPrueflaufStatus, (status) => status?.pruefer_rolle ?? null);
export const getAktuellenPrueflauf = createSelector(getPageState, (state) => state.aktuellerPrueflauf);
export const getAktuellesPruefobjektAnzahl = createSelector(getPageState, (state) => state.aktuellesPruefobjektAnzahl);
/** The runs begun and not finished, also those of this phone that the server does not show yet. */
export const getBegonneneLaeufe = createSelector(getPageState, getBenutzer, (state, benutzer): op.Prueflauf[] => {
  const eigene = state.eigeneLaeufe.flatMap(({ anfrage, prueflauf }) =>
    prueflauf && istGefragt(state, anfrage)
      ? { ...prueflauf, angelegt_benutzer: benutzer, angelegt_zeitpunkt_utc: anfrage.zeitpunkt_utc }
      : [],
  );
  return state.prueflaufStatus ? [...eigene, ...(state.prueflaufStatus.aktuelle ?? [])] : [];
});
/** What the user has tried to begin and has not seen. */
export const getNichtGeoeffnete = createSelector(getPageState, (state) =>
  state.eigeneLaeufe.flatMap(({ anfrage, prueflauf }) => (!prueflauf && istGefragt(state, anfrage) ? anfrage : [])),
);
