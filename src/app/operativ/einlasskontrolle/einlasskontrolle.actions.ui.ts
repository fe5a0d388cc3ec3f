/**
 * Names the events of the entrance check screen and gives them their action classes. The page
 * dispatches them, and the store passes an action on by its `type` string alone, so the strings
 * have to differ from one another. The effects of this screen listen to the scan action, which
 * carries the settings of its moment along; the others report what the user decided or that a
 * result may go. The page adds the actions for a decision by hand to its action sheets and
 * dispatches one once its button is pressed.
 */
export const QR_SCAN_UI = '[EinlasskontrollePage] Scan code erfasst';
export const QR_SCAN_CLEAR_RESULT_UI = '[EinlasskontrollePage] Clear scan result';
export const QR_SCAN_CLEAR_RESULT1_UI = '[EinlasskontrollePage] Clear scan result1';
export const QR_SCAN_CLEAR_RESULT2_UI = '[EinlasskontrollePage] Clear scan result2';
export const SETZE_GLEICHE_PERSON_OK = '[EinlasskontrollePage] Setze gleiche Person ok';
export const SETZE_RESULT_2G_PLUS_STICHPROBE_GEPRUEFT =
  '[EinlasskontrollePage] Setze result 2G Plus Stichprobe geprüft';
export const CLEAR_RESULT_WINDOW = '[EinlasskontrollePage] Clear Result Window';
export const RESULT1_PRUEFERGEBNIS_VERWERFEN = '[EinlasskontrollePage] Result1 Prüfergebnis verwerfen';
export const RESULT1_MANUELL_OK = '[EinlasskontrollePage] Result1 manuelle Sichtkontrolle - ok';
export const RESULT1_MANUELL_NICHT_OK = '[EinlasskontrollePage] Result1 manuelle Sichtkontrolle - nicht ok';
export const RESULT2_PRUEFERGEBNIS_VERWERFEN = '[EinlasskontrollePage] Result2 Prüfergebnis verwerfen';
export const RESULT2_MANUELL_OK = '[EinlasskontrollePage] Result2 manuelle Sichtkontrolle - ok';
export const RESULT2_MANUELL_NICHT_OK = '[EinlasskontrollePage] Result2 manuelle Sichtkontrolle - nicht ok';

/**
 * `iterator` counts readings, while `scan` in the page state counts codes: "A" read twice before
 * its answer has iterators 0 and 1, but stays scan 1 in `scannen`.
 */
export class QrScanUiAction {
  readonly type = QR_SCAN_UI;
  constructor(
    public payload: string,
    public modus: string,
    public demoModus: boolean,
    public stichprobeImmerAktiv: boolean,
    /** Number of the scan since the screen was opened. */
    public iterator: number,
    public protokollierungAktiv: boolean,
  ) {}
}

/**
 * Sent when a spot check has been compared with the person, and again as part of clearing up when
 * the page is left.
 */
export class QrScanClearResultUiAction {
  readonly type = QR_SCAN_CLEAR_RESULT_UI;
}

export class QrScanClearResult1UiAction {
  readonly type = QR_SCAN_CLEAR_RESULT1_UI;
}

export class QrScanClearResult2UiAction {
  readonly type = QR_SCAN_CLEAR_RESULT2_UI;
}

/**
 * For `checkName` only 1 settles two names that differ; -1 blocks the common verdict just as 0
 * does. The next scan sets the value back to 0.
 */
export class SetzeGleichePersonOkAction {
  readonly type = SETZE_GLEICHE_PERSON_OK;
  /** 1: the same person, -1: two persons. */
  constructor(public payload: 1 | -1) {}
}

export class SetzeResult2GPlusStichprobeGeprueftAction {
  readonly type = SETZE_RESULT_2G_PLUS_STICHPROBE_GEPRUEFT;
}

/**
 * Sent when a result has had its time, when a menu or message no longer covers the screen, and
 * when the app is hidden or comes back.
 */
export class ClearResultWindowAction {
  readonly type = CLEAR_RESULT_WINDOW;
}

export class Result1PruefergebnisVerwerfenAction {
  readonly type = RESULT1_PRUEFERGEBNIS_VERWERFEN;
}

export class Result1ManuellOkAction {
  readonly type = RESULT1_MANUELL_OK;
}

export class Result1ManuellNichtOkAction {
  readonly type = RESULT1_MANUELL_NICHT_OK;
}

export class Result2PruefergebnisVerwerfenAction {
  readonly type = RESULT2_PRUEFERGEBNIS_VERWERFEN;
}

export class Result2ManuellOkAction {
  readonly type = RESULT2_MANUELL_OK;
}

export class Result2ManuellNichtOkAction {
  readonly type = RESULT2_MANUELL_NICHT_OK;
}
