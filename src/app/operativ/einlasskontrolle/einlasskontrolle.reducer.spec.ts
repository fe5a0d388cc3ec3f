import { AppResetAction } from '@lumra-app/appstart/actions';
import { PostSchreibeScannerlogErfolgreichAction } from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/einlasskontrolle';
import * as ui from './einlasskontrolle.actions.ui';
import {
  get2GPlusResult,
  getAnzeige,
  getCheckName,
  getPageState,
  getResultFehler,
  pageReducer,
  Pruefergebnis,
  scannerlogReducer,
} from './einlasskontrolle.reducer';

type Reducible = Parameters<typeof pageReducer>[1];

/** The slice after all these actions. */
const nach = (...actions: Reducible[]) => ({
  EinlasskontrollePage: {
    page: actions.reduce(pageReducer, undefined as never),
    scannerlog: actions.reduce(scannerlogReducer, undefined as never),
  },
});

const scan = (iterator: number, modus = '2G Plus', immer = false) =>
  new ui.QrScanUiAction(`code ${iterator}`, modus, false, immer, iterator, false);

const anfrage = (demo_index: number) => ({ demo_index }) as op.CoronaCertValidationRequest;

/** The server's answer to the scan with this number; `durchgang` as it was when the scan was sent. */
const antwort = (demo_index: number, result: Pruefergebnis | null, durchgang = 0) =>
  new op.PostCoronaCertValidationErfolgreichAction(
    result as op.CoronaCertValidationResult,
    anfrage(demo_index),
    durchgang,
  );

const fehler = (demo_index: number, durchgang = 0) =>
  new op.PostCoronaCertValidationFehlerAction(new Error(), anfrage(demo_index), durchgang);

const leeren = [
  new ui.QrScanClearResultUiAction(),
  new ui.QrScanClearResult1UiAction(),
  new ui.QrScanClearResult2UiAction(),
];
const zeitUm = new ui.ClearResultWindowAction();

const gut: Pruefergebnis = { ist_ok: true, standard_name: 'VOGT', check_date_utc: '2022-01-15T16:00:00Z' };
const impfung = { ...gut, t: 'v' };
const test = { ...gut, t: 't', check_date_utc: '2022-01-15T16:00:05Z' };
const abgelehnt = {
  ist_nicht_ok: true,
  nicht_ok_text: 'abgelaufen',
  standard_name: 'VOGT',
  check_date_utc: '2022-01-15T16:00:00Z',
};
const stichprobe = { ...gut, ist_stichprobe: true };

/** What the user reads on the whole screen. */
function gezeigt(state: ReturnType<typeof nach>): string | null {
  const anzeige = getAnzeige(state);
  return (
    anzeige &&
    (anzeige.fehler_text ||
      anzeige.nicht_ok_text ||
      (anzeige.ist_stichprobe ? 'Stichprobe' : anzeige.ist_ok ? 'OK' : '?'))
  );
}

describe('the verdict', () => {
  it.each<[string, Reducible[], string | null]>([
    ['2G: a result', [scan(0, '2G'), antwort(0, gut)], 'OK'],
    ['2G: until its time is over', [scan(0, '2G'), antwort(0, gut), zeitUm], null],
    ['2G: a spot check', [scan(0, '2G'), antwort(0, stichprobe)], 'Stichprobe'],
    [
      '2G: a spot check once confirmed',
      [scan(0, '2G'), antwort(0, stichprobe), new ui.QrScanClearResultUiAction()],
      null,
    ],
    ['one good certificate waits for the other', [scan(0), antwort(0, impfung), zeitUm], null],
    ['a pair', [scan(0), antwort(0, test), scan(1), antwort(1, impfung)], 'OK'],
    ['one that suffices alone', [scan(0), antwort(0, { ...impfung, ist_2g_plus_ok: true })], 'OK'],
    ['a rejected certificate', [scan(0), antwort(0, { ...abgelehnt, t: 't' })], 'abgelaufen'],
    ['a rejected code of another kind', [scan(0), antwort(0, abgelehnt)], 'abgelaufen'],
    [
      'a rejected certificate beside a good one that was checked later',
      [scan(0), scan(1), antwort(0, { ...abgelehnt, t: 'v' }), antwort(1, test)],
      'abgelaufen',
    ],
    [
      'a decision by hand while every check is a spot check',
      [scan(0, '2G Plus', true), antwort(0, impfung), new ui.Result2ManuellOkAction()],
      'Stichprobe',
    ],
    ['an answer that says nothing', [scan(0, '2G'), antwort(0, {})], '?'],
  ])('%s', (_, actions, expected) => {
    expect(gezeigt(nach(...actions))).toBe(expected);
  });
});

it('ends by a rejection by hand that a certificate suffices alone', () => {
  const state = nach(scan(0), antwort(0, { ...impfung, ist_2g_plus_ok: true }), new ui.Result1ManuellNichtOkAction());
  expect(get2GPlusResult(state)).toBeNull();
  expect(gezeigt(state)).toBe('Manuell abgelehnt (geimpft/genesen)');
});

describe('answers of several scans', () => {
  const zweiScans = [scan(0, '2G'), scan(1, '2G')];

  it.each<[string, Reducible[], string | null]>([
    ['an older one comes too late', [...zweiScans, antwort(1, gut), antwort(0, abgelehnt)], 'OK'],
    ['an older one fails too late', [...zweiScans, antwort(1, gut), fehler(0)], 'OK'],
    [
      'a newer one comes when the one before has been shown',
      [...zweiScans, antwort(0, gut), zeitUm, antwort(1, abgelehnt)],
      'abgelaufen',
    ],
    ['a newer one takes the place', [...zweiScans, antwort(0, gut), antwort(1, abgelehnt)], 'abgelaufen'],
    ['a newer one fails: the verdict before is not its own', [...zweiScans, antwort(0, gut), fehler(1)], null],
    ['a spot check waits, whatever fails', [...zweiScans, antwort(0, stichprobe), fehler(1)], 'Stichprobe'],
    [
      'a spot check waits, whoever else is in order',
      [...zweiScans, antwort(0, stichprobe), antwort(1, gut)],
      'Stichprobe',
    ],
    ['the screen was cleared since', [scan(7, '2G'), ...leeren, antwort(7, gut)], null],
    [
      'a new screen counts from 0',
      [scan(7, '2G'), antwort(7, gut), ...leeren, scan(0, '2G'), antwort(0, gut, 1)],
      'OK',
    ],
  ])('%s', (_, actions, expected) => {
    expect(gezeigt(nach(...actions))).toBe(expected);
  });

  it('takes a success without a record for a failure', () => {
    expect(getResultFehler(nach(scan(0), antwort(0, null)))).toBe(true);
  });
});

describe('two certificates with different names', () => {
  const paar = [scan(0), antwort(0, impfung), scan(1), antwort(1, { ...test, standard_name: 'Vogt' })];

  it('wait for the user, also while another code is rejected meanwhile', () => {
    for (const actions of [paar, [...paar, scan(2), antwort(2, abgelehnt), zeitUm]]) {
      const state = nach(...actions);
      expect([getCheckName(state), gezeigt(state)]).toEqual([true, null]);
      expect(gezeigt(nach(...actions, new ui.SetzeGleichePersonOkAction(1)))).toBe('OK');
      expect(gezeigt(nach(...actions, new ui.SetzeGleichePersonOkAction(-1)))).toBe(
        'Die Zertifikate passen nicht zusammen!',
      );
    }
  });

  it('leave nothing for the next person', () => {
    const entschieden = [...paar, new ui.SetzeGleichePersonOkAction(-1), zeitUm, scan(2)];
    expect(getPageState(nach(...entschieden))).toMatchObject({ result: null, result1: null, result2: null });
  });
});

it('remembers across a sign-out that the server knows the scanner, and nothing else', () => {
  const log = new PostSchreibeScannerlogErfolgreichAction({}, { zeitpunkt_utc: '' });
  const { page, scannerlog } = nach(scan(0), antwort(0, impfung), log, new AppResetAction()).EinlasskontrollePage;
  expect(page.result1).toBeNull();
  expect(scannerlog.logged).toBe(true);
});
