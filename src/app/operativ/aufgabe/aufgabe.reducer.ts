import { Action, ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { operationOf, type OperationState } from 'vrek/store';
import * as ui from './aufgabe.actions.ui';

export const AufgabeFeature = 'AufgabePage';

export interface PageState {
  phasenChecklistenAufgaben: op.PhasenChecklistenAufgaben[] | null;
  uiZeigeFbChecklistenAufgabenLaden: boolean;
  uiZeigeFbChecklistenAufgabenLadenFehler: boolean;
  aufgabeDetail: op.AufgabeDetail | null;
  aufgabeDetailLaden: boolean;
  aufgabeDetailLadeFehler: boolean;
  veranstaltungId: string | null;
  funktionsbereichId: string | null;
  checklisteId: string | null;
  /** The task on screen: an answer for any other one would have the wrong task reported. */
  aufgabeId: string | null;
  /** Where the last report of each kind stands, by its request. */
  meldungen: Partial<Record<string, OperationState['state']>>;
  fehler: op.Fehler | null;
}

export const initialPageState: PageState = {
  phasenChecklistenAufgaben: null,
  uiZeigeFbChecklistenAufgabenLaden: false,
  uiZeigeFbChecklistenAufgabenLadenFehler: false,
  aufgabeDetail: null,
  aufgabeDetailLaden: false,
  aufgabeDetailLadeFehler: false,
  veranstaltungId: null,
  funktionsbereichId: null,
  checklisteId: null,
  aufgabeId: null,
  meldungen: {},
  fehler: null,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.SetzeVeranstaltungIdAction
  | ui.SetzeFunktionsbereichIdAction
  | ui.SetzeChecklisteIdAction
  | ui.SetzeAufgabeIdAction
  | op.GetAufgabeDetailActions
  | op.GetAufgabeFehlerActions
  | op.GetFunktionsbereichChecklistenAufgabenActions
  | op.PostAufgabeOkErfassenActions
  | op.PostAufgabeNichtOkErfassenActions
  | op.PostAufgabeFreigebenActions;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.PAGE_STATE_RESET:
      // A report can still be on its way when the user comes back to its task.
      return { ...initialPageState, meldungen: state.meldungen, aufgabeId: state.aufgabeId };
    case ui.SETZE_VERANSTALTUNG_ID:
      return { ...state, veranstaltungId: action.veranstaltungId };
    case ui.SETZE_FUNKTIONSBEREICH_ID:
      return { ...state, funktionsbereichId: action.funktionsbereichId };
    case ui.SETZE_CHECKLISTE_ID:
      return { ...state, checklisteId: action.checklisteId };
    case ui.SETZE_AUFGABE_ID:
      return action.aufgabeId === state.aufgabeId ? state : { ...state, meldungen: {}, aufgabeId: action.aufgabeId };

    case op.GET_AUFGABE_DETAIL:
      return { ...state, aufgabeDetailLaden: true };
    case op.GET_AUFGABE_DETAIL_ERFOLGREICH:
      return action.aufgabe_id === state.aufgabeId
        ? { ...state, aufgabeDetail: action.payload, aufgabeDetailLaden: false, aufgabeDetailLadeFehler: false }
        : state;
    case op.GET_AUFGABE_DETAIL_FEHLER:
      return action.aufgabe_id === state.aufgabeId
        ? { ...state, aufgabeDetailLaden: false, aufgabeDetailLadeFehler: true }
        : state;
    case op.GET_AUFGABE_FEHLER_ERFOLGREICH:
      return action.aufgabe_id === state.aufgabeId ? { ...state, fehler: action.payload } : state;

    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN:
      return { ...state, uiZeigeFbChecklistenAufgabenLaden: true };
    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH:
      return action.funktionsbereich_id === state.funktionsbereichId
        ? {
            ...state,
            phasenChecklistenAufgaben: action.payload,
            uiZeigeFbChecklistenAufgabenLaden: false,
            uiZeigeFbChecklistenAufgabenLadenFehler: false,
          }
        : state;
    case op.GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER:
      return action.funktionsbereich_id === state.funktionsbereichId
        ? { ...state, uiZeigeFbChecklistenAufgabenLaden: false, uiZeigeFbChecklistenAufgabenLadenFehler: true }
        : state;

    case op.POST_AUFGABE_OK_ERFASSEN:
    case op.POST_AUFGABE_OK_ERFASSEN_ERFOLGREICH:
    case op.POST_AUFGABE_OK_ERFASSEN_FEHLER:
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN:
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH:
    case op.POST_AUFGABE_NICHT_OK_ERFASSEN_FEHLER:
      return gemeldet(state, action, action.aufgabeRequest);
    case op.POST_AUFGABE_FREIGEBEN:
    case op.POST_AUFGABE_FREIGEBEN_ERFOLGREICH:
    case op.POST_AUFGABE_FREIGEBEN_FEHLER:
      return gemeldet(state, action, action.aufgabeFreigebenRequest);

    default:
      return state;
  }
}

function gemeldet(state: PageState, action: Action, { aufgabe_id }: { aufgabe_id: string }): PageState {
  const { request, state: stand } = operationOf(action)!;
  return aufgabe_id === state.aufgabeId ? { ...state, meldungen: { ...state.meldungen, [request]: stand } } : state;
}

export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(AufgabeFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);

const getMeldungen = createSelector(getPageState, (state) => state.meldungen);
const meldungSteht = (request: string, stand: OperationState['state']) =>
  createSelector(getMeldungen, (meldungen) => meldungen[request] === stand);

export const getAufgabeOkGemeldet = meldungSteht(op.POST_AUFGABE_OK_ERFASSEN, 'succeeded');
export const getUiZeigeAufgabeOkMeldenLaden = meldungSteht(op.POST_AUFGABE_OK_ERFASSEN, 'requested');
export const getUiZeigeAufgabeOkMeldenLadefehler = meldungSteht(op.POST_AUFGABE_OK_ERFASSEN, 'failed');
export const getAufgabeNichtOkGemeldet = meldungSteht(op.POST_AUFGABE_NICHT_OK_ERFASSEN, 'succeeded');
export const getUiZeigeAufgabeNichtOkMeldenLaden = meldungSteht(op.POST_AUFGABE_NICHT_OK_ERFASSEN, 'requested');
export const getUiZeigeAufgabeNichtOkMeldenLadefehler = meldungSteht(op.POST_AUFGABE_NICHT_OK_ERFASSEN, 'failed');
export const getAufgabeFreigebenGemeldet = meldungSteht(op.POST_AUFGABE_FREIGEBEN, 'succeeded');
export const getUiZeigeAufgabeFreigebenMeldenLaden = meldungSteht(op.POST_AUFGABE_FREIGEBEN, 'requested');
export const getUiZeigeAufgabeFreigebenMeldenLadefehler = meldungSteht(op.POST_AUFGABE_FREIGEBEN, 'failed');
/** Any report on its way: there is no second one meanwhile. */
export const getMeldungLaeuft = createSelector(getMeldungen, (meldungen) =>
  Object.values(meldungen).includes('requested'),
);
export const getAufgabeDetailLaden = createSelector(getPageState, (state) => state.aufgabeDetailLaden);
export const getAufgabeDetailLadefehler = createSelector(getPageState, (state) => state.aufgabeDetailLadeFehler);
export const getAufgabe = createSelector(getPageState, (state) => state.aufgabeDetail?.aufgabe ?? null);
export const getFehler = createSelector(getPageState, (state) => state.aufgabeDetail?.fehler ?? null);

/** The status of the checklist in the last of its phases that holds the task; null until its list was loaded. */
export const getChecklisteStatus = createSelector(
  getPageState,
  ({ phasenChecklistenAufgaben, checklisteId, aufgabeId }) =>
    (phasenChecklistenAufgaben ?? [])
      .filter(({ checkliste }) => checkliste?.checkliste_id === checklisteId)
      .map(
        ({ phasen }) =>
          phasen?.filter(({ aufgaben }) => aufgaben?.some((aufgabe) => aufgabe.aufgabe_id === aufgabeId)).at(-1)
            ?.checkliste_status,
      )
      .filter((status) => !!status)
      .at(-1) ?? null,
);
