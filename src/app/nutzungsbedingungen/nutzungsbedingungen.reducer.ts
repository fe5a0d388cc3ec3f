/*
 * Keeps the state of the terms page: how far the command with the decision has come, whether
 * acceptance is confirmed, and the user's record. A decision passes through two separate signals,
 * the answer to the POST and a later confirmation or failure, and these may arrive in either
 * order. The reducer makes both orders end in the same state, and a reload of the record ends the
 * waiting if no confirmation comes. The selectors at the end join confirmation and record into one
 * answer.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { WS_COMMAND_FAILED, WsCommandFailedAction } from 'app/websocket.actions';
import * as ui from './nutzungsbedingungen.actions.ui';

/**
 * Both the registration in the module and the feature selector below use this key, so the two
 * cannot drift apart.
 */
export const NutzungsbedingungenFeature = 'NutzungsbedingungenPage';

export interface PageState {
  /**
   * True from the POST until its answer, its failure, the confirmation or a failed command,
   * whichever comes first.
   */
  nutzerbedingungenCommandSenden: boolean;
  /** The server has taken the decision and not confirmed it yet. */
  nutzerbedingungenCommandErfolgreich: boolean;
  /**
   * Survives a new attempt: only a successful answer or a reset clears it, so the error stays
   * while the command is sent again.
   */
  nutzerbedingungenCommandFehler: boolean;
  /** The server has confirmed that the user accepts. */
  nutzungsbedingungenAkzeptiert: boolean;
  /**
   * Null until the first successful load. A reload or a failed load leaves the former record in
   * place.
   */
  benutzerNutzungsBedingungen: op.BenutzerNutzungsBedingungen | null;
  benutzerNutzungsBedingungenLaden: boolean;
  benutzerNutzungsBedingungenFehler: boolean;
}

export const initialPageState: PageState = {
  nutzerbedingungenCommandSenden: false,
  nutzerbedingungenCommandErfolgreich: false,
  nutzerbedingungenCommandFehler: false,
  nutzungsbedingungenAkzeptiert: false,
  benutzerNutzungsBedingungen: null,
  benutzerNutzungsBedingungenLaden: false,
  benutzerNutzungsBedingungenFehler: false,
};

type Actions =
  | AppResetAction
  | ui.PageStateResetAction
  | ui.NutzungsbedingungenAkzeptiertAction
  | op.PostNutzungsbedingungenActions
  | WsCommandFailedAction
  | op.GetBenutzerNutzungsbedingungenActions;

/**
 * Pure function of state and action. The payloads and flags come from the actions alone, and a
 * changed state is a new object, because selectors notice changes by reference.
 */
export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    // Clears the mark of an earlier command, so an old success is not taken for this one. The
    // error flag is left as it is.
    case op.POST_NUTZUNGSBEDINGUNGEN:
      return { ...state, nutzerbedingungenCommandSenden: true, nutzerbedingungenCommandErfolgreich: false };
    // Copies the sending flag instead of setting true. In the usual order it is still true here,
    // so waiting for the confirmation begins. If the confirmation came first, it has already set
    // the flag to false, and the page does not start waiting for something that has already
    // happened.
    case op.POST_NUTZUNGSBEDINGUNGEN_ERFOLGREICH:
      return {
        ...state,
        nutzerbedingungenCommandSenden: false,
        // The confirmation may have come first.
        nutzerbedingungenCommandErfolgreich: state.nutzerbedingungenCommandSenden,
        nutzerbedingungenCommandFehler: false,
      };
    case op.POST_NUTZUNGSBEDINGUNGEN_FEHLER:
      return { ...state, nutzerbedingungenCommandSenden: false, nutzerbedingungenCommandFehler: true };
    // The server does not say which command has failed; no confirmation may follow, so the user can answer again.
    case WS_COMMAND_FAILED:
      return { ...state, nutzerbedingungenCommandSenden: false, nutzerbedingungenCommandErfolgreich: false };
    // Ends the sending state, which the answer to the POST reads if it arrives later. If that
    // answer came first, its success mark is cleared by the reload of the record and not here.
    case ui.NUTZUNGSBEDINGUNGEN_AKZEPTIERT_ACTION:
      return { ...state, nutzerbedingungenCommandSenden: false, nutzungsbedingungenAkzeptiert: true };
    case op.GET_BENUTZER_NUTZUNGSBEDINGUNGEN:
      return {
        ...state,
        // The record tells what became of the decision, also when the confirmation never came.
        nutzerbedingungenCommandErfolgreich: false,
        benutzerNutzungsBedingungenLaden: true,
        benutzerNutzungsBedingungenFehler: false,
      };
    case op.GET_BENUTZER_NUTZUNGSBEDINGUNGEN_ERFOLGREICH:
      return {
        ...state,
        benutzerNutzungsBedingungen: action.payload,
        benutzerNutzungsBedingungenLaden: false,
        benutzerNutzungsBedingungenFehler: false,
      };
    // The record is kept, but the error flag makes getIstAkzeptiert treat it as not new.
    case op.GET_BENUTZER_NUTZUNGSBEDINGUNGEN_FEHLER:
      return { ...state, benutzerNutzungsBedingungenLaden: false, benutzerNutzungsBedingungenFehler: true };
    default:
      return state;
  }
}

/**
 * The state sits one level down, under page, which is why the selectors below first take the
 * feature and then its page.
 */
export const reducers: ActionReducerMap<{ page: PageState }, Actions> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: PageState }>(NutzungsbedingungenFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getNutzerbedingungenCommandSenden = createSelector(
  getPageState,
  (state) => state.nutzerbedingungenCommandSenden,
);
export const getNutzerbedingungenCommandErfolgreich = createSelector(
  getPageState,
  (state) => state.nutzerbedingungenCommandErfolgreich,
);
export const getNutzerbedingungenCommandFehler = createSelector(
  getPageState,
  (state) => state.nutzerbedingungenCommandFehler,
);
export const getNutzungsbedingungenAkzeptiert = createSelector(
  getPageState,
  (state) => state.nutzungsbedingungenAkzeptiert,
);
export const getBenutzerNutzungsBedingungen = createSelector(
  getPageState,
  (state) => state.benutzerNutzungsBedingungen,
);
export const getBenutzerNutzungsBedingungenLaden = createSelector(
  getPageState,
  (state) => state.benutzerNutzungsBedingungenLaden,
);
export const getBenutzerNutzungsBedingungenFehler = createSelector(
  getPageState,
  (state) => state.benutzerNutzungsBedingungenFehler,
);
/** What the server has confirmed stays. A later refusal whose confirmation was missed shows in the new record alone. */
export const getIstAkzeptiert = createSelector(getNutzungsbedingungenAkzeptiert, getPageState, (bestaetigt, state) => {
  // Undefined while no record is loaded, so the result can be true, false or undefined.
  const akzeptiert = state.benutzerNutzungsBedingungen?.ist_akzeptiert;
  // During a reload or after a failed one the record may be older than the confirmation, so its
  // false must not count against it.
  const istNeu = !state.benutzerNutzungsBedingungenLaden && !state.benutzerNutzungsBedingungenFehler;
  // With a confirmed acceptance and an old record saying false, the result is true while the
  // reload runs. Once the reload succeeds and still says false, the result is false. Without
  // confirmation the record alone decides, and without either the result is undefined.
  return istNeu && akzeptiert === false ? false : bestaetigt || akzeptiert;
});
