/*
 * Holds the state of the admission check: what was scanned, which checks are running, the results
 * and the decisions made by hand. `pageReducer` turns actions into calls of the functions in
 * `einlasskontrolle.besucher`, which carry the rules for a visitor, and adds the results that come
 * from the user and not from the server. Scan, request and answer arrive as separate actions, and
 * the `Pruefung` in `optPayload` ties an answer to its request. The selectors at the end are the
 * reading side. The scanner log lives in a reducer of its own because it has to outlast the reset
 * that clears the page.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  POST_SCHREIBE_SCANNERLOG_ERFOLGREICH,
  PostSchreibeScannerlogActions,
} from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';
import * as ui from './einlasskontrolle.actions.ui';
import {
  anzeige,
  antworten,
  checkName,
  entscheiden,
  initialPageState,
  istEntschieden,
  istGeprueft,
  naechster,
  nurStichprobe,
  PageState,
  Pruefergebnis,
  Pruefung,
  scannen,
  verlieren,
  zweiGPlusResult,
} from './einlasskontrolle.besucher';

/**
 * The selectors look up the slice under this key, so the state must be registered under the same
 * one.
 */
export const EinlasskontrolleFeature = 'EinlasskontrollePage';

type Actions =
  | AppResetAction
  | op.PostCoronaCertValidationActions
  | PostSchreibeScannerlogActions
  | ui.QrScanUiAction
  | ui.QrScanClearResultUiAction
  | ui.QrScanClearResult1UiAction
  | ui.QrScanClearResult2UiAction
  | ui.SetzeGleichePersonOkAction
  | ui.SetzeResult2GPlusStichprobeGeprueftAction
  | ui.ClearResultWindowAction
  | ui.Result1PruefergebnisVerwerfenAction
  | ui.Result1ManuellOkAction
  | ui.Result1ManuellNichtOkAction
  | ui.Result2PruefergebnisVerwerfenAction
  | ui.Result2ManuellOkAction
  | ui.Result2ManuellNichtOkAction;

export function pageReducer(state = initialPageState, action: Actions): PageState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case ui.QR_SCAN_UI:
      return scannen(state, action);
    case op.POST_CORONA_CERT_VALIDATION:
      // Several checks may run at once, so this is a list and not a flag. Two codes read in quick
      // succession give two entries, and each answer brings its own `Pruefung` back.
      return { ...state, resultLaden: [...state.resultLaden, action.optPayload as Pruefung] };
    case op.POST_CORONA_CERT_VALIDATION_ERFOLGREICH:
      return antworten(state, action.optPayload as Pruefung, action.payload);
    case op.POST_CORONA_CERT_VALIDATION_FEHLER:
      return verlieren(state, action.optPayload as Pruefung, grundOf(action.payload));
    // Three actions, one effect: whichever result is cleared, the whole screen moves on.
    case ui.QR_SCAN_CLEAR_RESULT_UI:
    case ui.QR_SCAN_CLEAR_RESULT1_UI:
    case ui.QR_SCAN_CLEAR_RESULT2_UI:
      return naechster(state);
    case ui.CLEAR_RESULT_WINDOW:
      // The results are taken from the old `state` and placed after the spread, so they override
      // what `naechster` leaves. That way a spot check nobody has confirmed outlasts its time.
      // `clearResultWindow` records that the time is over, which the confirmation below depends
      // on.
      return {
        ...naechster(state),
        result: nurStichprobe(state.result),
        result1: nurStichprobe(state.result1),
        result2: nurStichprobe(state.result2),
        clearResultWindow: true,
      };
    // If the time ran out while the spot check was waiting, confirming it ends the visit at once.
    // Otherwise only the mark is taken off and the results stay on the screen.
    case ui.SETZE_RESULT_2G_PLUS_STICHPROBE_GEPRUEFT:
      return state.clearResultWindow
        ? naechster(state)
        : {
            ...state,
            result: gesehen(state.result),
            result1: gesehen(state.result1),
            result2: gesehen(state.result2),
          };
    // With -1 the pair is refused: the error takes the place of the result, and the list of
    // running checks is emptied so that nothing counts as being checked any more. For other values
    // the spread of `false` adds nothing and only the decision is stored.
    case ui.SETZE_GLEICHE_PERSON_OK:
      return {
        ...state,
        gleichePersonOk: action.payload,
        ...(action.payload === -1 && { result: verschiedenePersonen, resultLaden: [] }),
      };
    case ui.RESULT1_MANUELL_OK:
      return entscheiden(state, 'result1', manuellOk(state));
    case ui.RESULT1_MANUELL_NICHT_OK:
      return entscheiden(state, 'result1', manuellNichtOk(101, 'Manuell abgelehnt (geimpft/genesen)'));
    // Null discards the certificate without judging it.
    case ui.RESULT1_PRUEFERGEBNIS_VERWERFEN:
      return entscheiden(state, 'result1', null);
    case ui.RESULT2_MANUELL_OK:
      return entscheiden(state, 'result2', manuellOk(state));
    case ui.RESULT2_MANUELL_NICHT_OK:
      return entscheiden(state, 'result2', manuellNichtOk(102, 'Manuell abgelehnt (getestet)'));
    case ui.RESULT2_PRUEFERGEBNIS_VERWERFEN:
      return entscheiden(state, 'result2', null);
    default:
      return state;
  }
}

/**
 * Copies, since a state object must not be changed in place; null stays null.
 */
const gesehen = (result: Pruefergebnis | null) => result && { ...result, ist_stichprobe: false };

/**
 * A missing status and 0, which Angular reports when no response came, both mean no answer. So 0
 * gives 'keineAntwort', 403 'verweigert', and 500 or 401 'nichtGeprueft'.
 */
function grundOf({ status }: RequestError): PageState['resultFehler'] {
  return !status ? 'keineAntwort' : status === 403 ? 'verweigert' : 'nichtGeprueft';
}

/**
 * One shared object for every refusal, so it must never be changed in place. Its 101 is a
 * `fehler_code` and has nothing to do with the `nicht_ok_code` 101 of a rejection by hand.
 */
const verschiedenePersonen: Pruefergebnis = {
  ist_fehler: true,
  fehler_text: 'Die Zertifikate passen nicht zusammen!',
  fehler_code: 101,
};

/**
 * Needs the state for one setting: while every check is a spot check, an approval by hand has to
 * be confirmed like one. The time is the device's own, in UTC.
 */
function manuellOk({ istStichprobeImmerAktiv }: PageState): Pruefergebnis {
  return {
    ist_ok: true,
    ist_fehler: false,
    ist_nicht_ok: false,
    ist_stichprobe: istStichprobeImmerAktiv,
    check_date_utc: new Date().toISOString(),
  };
}

/**
 * Unlike an approval, this is no spot check whatever the setting says, so a rejection waits for no
 * confirmation.
 */
function manuellNichtOk(nicht_ok_code: number, nicht_ok_text: string): Pruefergebnis {
  return {
    ist_ok: false,
    ist_fehler: false,
    ist_nicht_ok: true,
    ist_stichprobe: false,
    nicht_ok_code,
    nicht_ok_text,
    check_date_utc: new Date().toISOString(),
  };
}

export interface ScannerLogState {
  /** The server knows this device. That holds on after a sign-out. */
  logged: boolean;
}

export const initialScannerLogState: ScannerLogState = { logged: false };

/**
 * Goes from false to true and never back: every other action, the reset included, returns the
 * state untouched.
 */
export function scannerlogReducer(state = initialScannerLogState, action: Actions): ScannerLogState {
  return action.type === POST_SCHREIBE_SCANNERLOG_ERFOLGREICH ? { logged: true } : state;
}

interface ModuleState {
  page: PageState;
  scannerlog: ScannerLogState;
}

/**
 * Each action reaches both reducers; the keys are the ones that the selectors below read.
 */
export const reducers: ActionReducerMap<ModuleState, Actions> = { page: pageReducer, scannerlog: scannerlogReducer };

export const getModuleState = createFeatureSelector<ModuleState>(EinlasskontrolleFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getScannerLogState = createSelector(getModuleState, (state) => state.scannerlog);
export const getIsScannerLogged = createSelector(getScannerLogState, (state) => state.logged);
export const getQrCode = createSelector(getPageState, (state) => state.qrCode);
export const getResult = createSelector(getPageState, (state) => state.result);
export const getResult1 = createSelector(getPageState, (state) => state.result1);
export const getResult2 = createSelector(getPageState, (state) => state.result2);
/**
 * True while any check runs, even that of an older code. With scan 1 still out and scan 2 already
 * answered this is true, whereas `getWirdGeprueft` is false.
 */
export const getResultLaden = createSelector(getPageState, (state) => state.resultLaden.length > 0);
export const getGleichePersonOk = createSelector(getPageState, (state) => state.gleichePersonOk);

/** The code read last is being checked. An earlier check that hangs may be that of somebody who has gone. */
export const getWirdGeprueft = createSelector(getPageState, ({ resultLaden, scan }) =>
  resultLaden.some((each) => each.scan === scan),
);

/** Why the code read last has no result and gets none; null otherwise. */
export const getResultFehler = createSelector(getPageState, getWirdGeprueft, (state, wirdGeprueft) =>
  wirdGeprueft || istGeprueft(state) ? null : state.resultFehler,
);

/** A spot check waits for the user. */
export const getShowStichprobe = createSelector(getPageState, ({ result, result1, result2 }) =>
  [result, result1, result2].some((each) => each?.ist_stichprobe),
);

/** The two certificates bear different names, and the user has not said that they are one person's. */
export const getCheckName = createSelector(getPageState, checkName);

export const get2GPlusResult = createSelector(getPageState, zweiGPlusResult);

export const getAnzeige = createSelector(getPageState, anzeige);

export interface ScanResult {
  /** A result is to be shown now. */
  showScanresult: boolean;
  /** A spot check waits for the user. */
  istStichprobe: boolean;
}

/**
 * The inner selector boils the page state down to a boolean. As selectors remember their last
 * result, a new `ScanResult` object appears only when one of the two booleans changes. A spot
 * check whose time is over gives `showScanresult` false and `istStichprobe` true.
 */
export const getShowScanResult = createSelector(
  createSelector(getPageState, (state) => istEntschieden(state) && !state.clearResultWindow),
  getShowStichprobe,
  (showScanresult, istStichprobe): ScanResult => ({ showScanresult, istStichprobe }),
);
