import type * as op from '@lumra-app/clients/einlasskontrolle';
import type { QrScanUiAction } from './einlasskontrolle.actions.ui';

export const EinlasskontrolleModi = { ZWEI_G: '2G', DREI_G: '3G', ZWEI_G_PLUS: '2G Plus' } as const;

/** The server's verdict, or what is known of it after a decision by hand. */
export type Pruefergebnis = Partial<op.CoronaCertValidationResult>;

export type Urteil = 'ok' | 'abgelehnt' | 'fehler' | 'stichprobe' | 'offen';

type Platz = 'result' | 'result1' | 'result2';

/** What each check carries along as `optPayload`, so that its answer finds the visitor, or nobody. */
export interface Pruefung {
  scan: number;
}

/** The one visitor at the gate. */
export interface PageState {
  qrCode: string;
  /** The one result in "2G" and "3G"; in "2G Plus" what else keeps the visitor out. */
  result: Pruefergebnis | null;
  /** "2G Plus": the certificate of a vaccination or a recovery, and beside it that of a test. */
  result1: Pruefergebnis | null;
  result2: Pruefergebnis | null;
  /** The checks whose answers still count. */
  resultLaden: readonly Pruefung[];
  /** Why the code read last has no result, if it gets none. */
  resultFehler: 'keineAntwort' | 'verweigert' | 'nichtGeprueft';
  istStichprobeImmerAktiv: boolean;
  modus: string;
  /** What the user says of two names that differ: 1 the same person, -1 two persons, 0 nothing yet. */
  gleichePersonOk: number;
  /** The visitor has gone. Only a spot check may still wait to be seen. */
  clearResultWindow: boolean;
  /** Number of the code read last. */
  scan: number;
  /** The scan that each result is from. An answer to an earlier one comes too late. */
  stand: Readonly<Record<Platz, number>>;
}

export const initialPageState: PageState = {
  qrCode: '',
  result: null,
  result1: null,
  result2: null,
  resultLaden: [],
  resultFehler: 'nichtGeprueft',
  istStichprobeImmerAktiv: false,
  modus: EinlasskontrolleModi.ZWEI_G_PLUS,
  gleichePersonOk: 0,
  clearResultWindow: false,
  scan: 0,
  stand: { result: 0, result1: 0, result2: 0 },
};

export const nurStichprobe = (result: Pruefergebnis | null) => (result?.ist_stichprobe ? result : null);

/** Begins with nothing: no result, no decision, no answer still to come. */
export function naechster({ modus, istStichprobeImmerAktiv, scan }: PageState): PageState {
  const stand = { result: scan, result1: scan, result2: scan };
  return { ...initialPageState, modus, istStichprobeImmerAktiv, scan, stand };
}

export function scannen(
  state: PageState,
  { payload, modus, demoModus, stichprobeImmerAktiv }: QrScanUiAction,
): PageState {
  // Read twice before it is checked, a code has one result all the same: the first.
  const istDerselbe = payload === state.qrCode && !demoModus && !istGeprueft(state);
  // In "2G" and "3G" each code is another visitor.
  const besucher = istDerselbe || modus === EinlasskontrolleModi.ZWEI_G_PLUS ? state : naechster(state);
  return {
    ...besucher,
    qrCode: payload,
    resultFehler: 'nichtGeprueft',
    istStichprobeImmerAktiv: stichprobeImmerAktiv,
    modus,
    gleichePersonOk: 0,
    clearResultWindow: false,
    scan: istDerselbe ? state.scan : state.scan + 1,
  };
}

export function antworten(state: PageState, pruefung: Pruefung, payload: Pruefergebnis | null): PageState {
  const { resultLaden, stand } = state;
  const { scan } = pruefung;
  const platz = payload && platzFuer(state, payload);
  if (!platz) {
    return verlieren(state, pruefung, 'nichtGeprueft');
  } else if (!resultLaden.includes(pruefung)) {
    return state;
  }
  const beantwortet = { ...state, resultLaden: resultLaden.filter((each) => each.scan !== scan) };
  // What is on the screen has to be seen first.
  if (scan <= stand[platz] || state[platz]?.ist_stichprobe || istEntschieden(state)) {
    return beantwortet;
  }
  const ohneTest =
    platz === 'result1' && payload.ist_2g_plus_ok && scan > stand.result2 && !state.result2?.ist_stichprobe;
  return {
    ...beantwortet,
    ...(ohneTest && { result2: null }),
    [platz]: payload,
    stand: { ...stand, ...(ohneTest && { result2: scan }), [platz]: scan },
  };
}

export function verlieren(state: PageState, pruefung: Pruefung, grund: PageState['resultFehler']): PageState {
  const { resultLaden, resultFehler, scan } = state;
  return resultLaden.includes(pruefung)
    ? {
        ...state,
        resultLaden: resultLaden.filter((each) => each !== pruefung),
        resultFehler: pruefung.scan === scan ? grund : resultFehler,
      }
    : state;
}

/** Null for an answer that says nothing about a certificate. */
function platzFuer({ modus }: PageState, payload: Pruefergebnis): Platz | null {
  if (modus !== EinlasskontrolleModi.ZWEI_G_PLUS) {
    return 'result';
  } else if (payload.t === 'v' || payload.t === 'r') {
    return 'result1';
  }
  return payload.t === 't' ? 'result2' : payload.ist_ok ? null : 'result';
}

/** Outdates all earlier scans of this certificate. */
export function entscheiden(
  state: PageState,
  platz: 'result1' | 'result2',
  entscheidung: Pruefergebnis | null,
): PageState {
  const besucher = state.clearResultWindow ? naechster(state) : state;
  const stand = { ...besucher.stand, [platz]: besucher.scan };
  return {
    ...besucher,
    [platz]: entscheidung && { ...besucher[platz], ...entscheidung },
    resultLaden: besucher.resultLaden.filter(({ scan }) => scan > Math.min(stand.result1, stand.result2)),
    clearResultWindow: false,
    stand,
  };
}

/** The code read last has its result, or the user has decided since. */
export const istGeprueft = ({ scan, stand }: PageState) => Math.max(...Object.values(stand)) >= scan;

/** In doubt nobody gets in. */
export function urteilUeber(result: Pruefergebnis | null): Urteil {
  if (!result) {
    return 'offen';
  } else if (result.ist_nicht_ok && !result.ist_fehler) {
    return 'abgelehnt';
  } else if (result.ist_fehler || !result.ist_ok) {
    return 'fehler';
  }
  return result.ist_stichprobe ? 'stichprobe' : 'ok';
}

export const checkName = ({ result1, result2, gleichePersonOk }: PageState) =>
  !!result1 && !!result2 && result1.standard_name !== result2.standard_name && gleichePersonOk !== 1;

/** What the certificates of "2G Plus" come to: an OK, or null while anything is missing. */
export function zweiGPlusResult(state: PageState): Pruefergebnis | null {
  const { result1, result2, resultLaden, scan } = state;
  const ist_2g_plus_ok = !!result1?.ist_2g_plus_ok;
  const istVollstaendig = urteilUeber(result1) === 'ok' && (result2 ? urteilUeber(result2) === 'ok' : ist_2g_plus_ok);
  return istVollstaendig && !checkName(state) && istGeprueft(state) && !resultLaden.some((each) => each.scan === scan)
    ? { ist_ok: true, ist_stichprobe: false, ist_2g_plus_ok }
    : null;
}

/** The result that fills the screen; null while the scanner looks for the next code. */
export function anzeige(state: PageState): Pruefergebnis | null {
  const { result, result1, result2 } = state;
  const mit = (urteil: Urteil) => [result, result1, result2].find((each) => urteilUeber(each) === urteil);
  const result2GPlus = zweiGPlusResult(state);
  return (
    mit('abgelehnt') ??
    mit('fehler') ??
    mit('stichprobe') ??
    result ??
    // The common verdict names nobody.
    (result2GPlus && { ...result2, ...result1, ...result2GPlus })
  );
}

/** The verdict is on the screen, so that nothing else may take its place. */
export const istEntschieden = (state: PageState) => !['offen', 'stichprobe'].includes(urteilUeber(anzeige(state)));
