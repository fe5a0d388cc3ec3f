import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  POST_SCHREIBE_SCANNERLOG_ERFOLGREICH,
  PostSchreibeScannerlogActions,
} from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/einlasskontrolle';
import * as ui from './einlasskontrolle.actions.ui';

export const EinlasskontrolleFeature = 'EinlasskontrollePage';

export const EinlasskontrolleModi = { ZWEI_G: '2G', DREI_G: '3G', ZWEI_G_PLUS: '2G Plus' } as const;

/** The server's verdict, or what is known of it after a decision by hand. */
export type Pruefergebnis = Partial<op.CoronaCertValidationResult>;

export interface PageState {
  qrCode: string;
  /** The one result in "2G" and "3G"; in "2G Plus" that of a code that is no certificate, and of names that differ. */
  result: Pruefergebnis | null;
  resultLaden: boolean;
  resultFehler: boolean;
  istStichprobeImmerAktiv: boolean;
  modus: string;
  /** "2G Plus": the certificate of a vaccination or a recovery, and beside it that of a test. */
  result1: Pruefergebnis | null;
  result2: Pruefergebnis | null;
  /** What the user says of two names that differ: 1 the same person, -1 two persons, 0 nothing yet. */
  gleichePersonOk: number;
  /** The last result has been shown for long enough. */
  clearResultWindow: boolean;
  /** Goes up each time the screen is cleared: whoever was scanned before is gone. */
  durchgang: number;
  /** The newest scan of this round that has its answer. */
  letzteAntwort: number;
}

export const initialPageState: PageState = {
  qrCode: '',
  result: null,
  resultLaden: false,
  resultFehler: false,
  istStichprobeImmerAktiv: false,
  modus: EinlasskontrolleModi.ZWEI_G_PLUS,
  result1: null,
  result2: null,
  gleichePersonOk: 0,
  clearResultWindow: false,
  durchgang: 0,
  letzteAntwort: -1,
};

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
    case op.POST_CORONA_CERT_VALIDATION:
      return { ...state, resultLaden: true, resultFehler: false };
    case op.POST_CORONA_CERT_VALIDATION_ERFOLGREICH:
    case op.POST_CORONA_CERT_VALIDATION_FEHLER:
      return antworten(state, action);
    case ui.QR_SCAN_UI:
      return {
        ...state,
        qrCode: action.payload,
        istStichprobeImmerAktiv: action.stichprobeImmerAktiv,
        modus: action.modus,
        clearResultWindow: false,
        gleichePersonOk: 0,
      };
    case ui.QR_SCAN_CLEAR_RESULT_UI:
      return { ...state, ...ohneScan, result: null };
    case ui.QR_SCAN_CLEAR_RESULT1_UI:
      return { ...state, ...ohneScan, result1: null, durchgang: state.durchgang + 1, letzteAntwort: -1 };
    case ui.QR_SCAN_CLEAR_RESULT2_UI:
      return { ...state, ...ohneScan, result2: null };
    case ui.SETZE_GLEICHE_PERSON_OK:
      return {
        ...state,
        gleichePersonOk: action.payload,
        result: action.payload === -1 ? { ...state.result, ...verschiedenePersonen } : state.result,
        clearResultWindow: false,
      };
    case ui.SETZE_RESULT_2G_PLUS_STICHPROBE_GEPRUEFT:
      return {
        ...state,
        result1: state.result1 && { ...state.result1, ist_stichprobe: false },
        result2: state.result2 && { ...state.result2, ist_stichprobe: false },
      };
    case ui.CLEAR_RESULT_WINDOW:
      return { ...state, ...nachDemAnzeigen(state), clearResultWindow: true };
    case ui.RESULT1_MANUELL_OK:
      return entscheiden(state, 'result1', manuellOk(state));
    case ui.RESULT1_MANUELL_NICHT_OK:
      return entscheiden(state, 'result1', manuellNichtOk(101, 'Manuell abgelehnt (geimpft/genesen)'));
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

const ohneScan = { qrCode: '', resultLaden: false, resultFehler: false };

const verschiedenePersonen: Pruefergebnis = {
  ist_fehler: true,
  fehler_text: 'Die Zertifikate passen nicht zusammen!',
  fehler_code: 101,
};

const istAbgelehnt = (result: Pruefergebnis | null) => !!(result?.ist_nicht_ok || result?.ist_fehler);

function antworten(
  state: PageState,
  action: op.PostCoronaCertValidationErfolgreichAction | op.PostCoronaCertValidationFehlerAction,
): PageState {
  const { demo_index } = action.coronaCertValidationRequest;
  if (action.optPayload !== state.durchgang || demo_index < state.letzteAntwort) {
    return state;
  }
  const beantwortet = { ...state, resultLaden: false, resultFehler: false, letzteAntwort: demo_index };
  const payload = action.type === op.POST_CORONA_CERT_VALIDATION_ERFOLGREICH ? action.payload : null;
  const platz = platzFuer(state, payload);
  // A spot check waits for the user, whatever comes in from other scans meanwhile.
  if (!payload || state[platz]?.ist_stichprobe) {
    return { ...beantwortet, resultFehler: true, result: state.result?.ist_stichprobe ? state.result : null };
  }
  return {
    ...beantwortet,
    ...(platz === 'result1' && payload.ist_2g_plus_ok && { result2: null }),
    [platz]: payload,
    // It may come after the last one has been shown: held back, it would greet the next person.
    clearResultWindow: false,
    gleichePersonOk: 0,
  };
}

function platzFuer({ modus }: PageState, payload: Pruefergebnis | null): 'result' | 'result1' | 'result2' {
  if (modus !== EinlasskontrolleModi.ZWEI_G_PLUS) {
    return 'result';
  }
  return payload?.t === 't' ? 'result2' : payload?.t === 'v' || payload?.t === 'r' ? 'result1' : 'result';
}

function entscheiden(state: PageState, platz: 'result1' | 'result2', entscheidung: Pruefergebnis | null): PageState {
  return { ...state, [platz]: entscheidung && { ...state[platz], ...entscheidung }, clearResultWindow: false };
}

function manuellOk({ istStichprobeImmerAktiv }: PageState): Pruefergebnis {
  return {
    ist_ok: true,
    ist_fehler: false,
    ist_nicht_ok: false,
    ist_stichprobe: istStichprobeImmerAktiv,
    check_date_utc: new Date().toISOString(),
  };
}

function manuellNichtOk(nicht_ok_code: number, nicht_ok_text: string): Pruefergebnis {
  return {
    ist_ok: false,
    ist_fehler: false,
    ist_nicht_ok: true,
    ist_2g_plus_ok: false,
    ist_stichprobe: false,
    nicht_ok_code,
    nicht_ok_text,
    check_date_utc: new Date().toISOString(),
  };
}

/** What is left for the next scan: a good certificate waits for its partner, two names for the user's decision. */
function nachDemAnzeigen({ modus, result, result1, result2, gleichePersonOk }: PageState): Partial<PageState> {
  if (modus !== EinlasskontrolleModi.ZWEI_G_PLUS) {
    return { result: null };
  }
  const wartet =
    result1 && result2
      ? result1.standard_name !== result2.standard_name && !gleichePersonOk && result1.ist_ok && result2.ist_ok
      : !result1?.ist_2g_plus_ok && ![result, result1, result2].some(istAbgelehnt);
  return wartet ? { result: null } : { result: null, result1: null, result2: null };
}

export interface ScannerLogState {
  /** The server knows this device. That holds on after a sign-out. */
  logged: boolean;
}

export const initialScannerLogState: ScannerLogState = { logged: false };

export function scannerlogReducer(state = initialScannerLogState, action: Actions): ScannerLogState {
  return action.type === POST_SCHREIBE_SCANNERLOG_ERFOLGREICH ? { logged: true } : state;
}

interface ModuleState {
  page: PageState;
  scannerlog: ScannerLogState;
}

export const reducers: ActionReducerMap<ModuleState, Actions> = { page: pageReducer, scannerlog: scannerlogReducer };

export const getModuleState = createFeatureSelector<ModuleState>(EinlasskontrolleFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getScannerLogState = createSelector(getModuleState, (state) => state.scannerlog);
export const getIsScannerLogged = createSelector(getScannerLogState, (state) => state.logged);
export const getQrCode = createSelector(getPageState, (state) => state.qrCode);
export const getResult = createSelector(getPageState, (state) => state.result);
export const getResult1 = createSelector(getPageState, (state) => state.result1);
export const getResult2 = createSelector(getPageState, (state) => state.result2);
export const getResultLaden = createSelector(getPageState, (state) => state.resultLaden);
export const getResultFehler = createSelector(getPageState, (state) => state.resultFehler);
export const getGleichePersonOk = createSelector(getPageState, (state) => state.gleichePersonOk);

/** A spot check waits for the user. */
export const getShowStichprobe = createSelector(getPageState, ({ modus, result, result1, result2 }) =>
  modus === EinlasskontrolleModi.ZWEI_G_PLUS
    ? !!(result1?.ist_stichprobe || result2?.ist_stichprobe)
    : !!result?.ist_stichprobe,
);

/** The two certificates bear different names, and the user has not said that they are one person's. */
export const getCheckName = createSelector(
  getResult1,
  getResult2,
  getGleichePersonOk,
  (result1, result2, gleichePersonOk) =>
    !!result1 && !!result2 && result1.standard_name !== result2.standard_name && gleichePersonOk !== 1,
);

/** What the certificates of "2G Plus" come to; null while one is missing or the names are open. */
export const get2GPlusResult = createSelector(
  getResult1,
  getResult2,
  getCheckName,
  getShowStichprobe,
  (result1, result2, checkName, showStichprobe): Pruefergebnis | null => {
    if (result1?.ist_2g_plus_ok && !showStichprobe) {
      return { ist_ok: true, ist_stichprobe: false, ist_2g_plus_ok: true };
    } else if (!result1 || !result2 || checkName) {
      return null;
    } else if (result1.ist_ok && result2.ist_ok) {
      return { ist_ok: true, ist_stichprobe: false };
    } else if (result1.ist_ok || result2.ist_ok) {
      return result1.ist_ok ? result2 : result1;
    }
    return (result1.check_date_utc ?? '') > (result2.check_date_utc ?? '') ? result1 : result2;
  },
);

export interface ScanResult {
  /** A result is to be shown now. */
  showScanresult: boolean;
  /** A spot check waits for the user. */
  istStichprobe: boolean;
}

export const getShowScanResult = createSelector(
  getPageState,
  getCheckName,
  getShowStichprobe,
  get2GPlusResult,
  ({ modus, clearResultWindow, result, result1, result2 }, checkName, istStichprobe, result2GPlus): ScanResult => {
    const istFertig =
      modus === EinlasskontrolleModi.ZWEI_G_PLUS
        ? !!result2GPlus?.ist_2g_plus_ok ||
          (!!result1 && !!result2 && !istStichprobe && !checkName) ||
          [result, result1, result2].some(istAbgelehnt)
        : !!result && (!istStichprobe || istAbgelehnt(result));
    return { showScanresult: istFertig && !clearResultWindow, istStichprobe };
  },
);

/** The result that fills the screen; null while the scanner looks for the next code. A rejection comes first. */
export const getAnzeige = createSelector(
  getPageState,
  get2GPlusResult,
  getShowScanResult,
  ({ result, result1, result2 }, result2GPlus, { showScanresult, istStichprobe }): Pruefergebnis | null => {
    if (!showScanresult && !istStichprobe) {
      return null;
    }
    // The common verdict of two certificates names nobody.
    const ergebnisse = [result2GPlus && { ...result1, ...result2GPlus }, result, result1, result2];
    const wartet = (each: Pruefergebnis | null) => each !== null && !!each.ist_stichprobe === istStichprobe;
    return ergebnisse.find(istAbgelehnt) ?? ergebnisse.find(wartet) ?? null;
  },
);
