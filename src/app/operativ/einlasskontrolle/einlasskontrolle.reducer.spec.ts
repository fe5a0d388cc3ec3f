/*
 * Feeds sequences of actions through the two reducers of the page and reads the outcome through
 * the selectors, without a store or a server. `nach` builds the slice from nothing for each case,
 * and `gezeigt` boils it down to the one text that the tables compare. A scan and its answer are
 * separate actions tied together by a shared record from `pruefungen`, so a case can leave an
 * answer out, delay it or let it overtake another.
 */
import { AppResetAction } from '@lumra-app/appstart/actions';
import { PostSchreibeScannerlogErfolgreichAction } from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/einlasskontrolle';
import * as ui from './einlasskontrolle.actions.ui';
import { Pruefergebnis, Pruefung } from './einlasskontrolle.besucher';
import {
  get2GPlusResult,
  getAnzeige,
  getCheckName,
  getPageState,
  getResultFehler,
  pageReducer,
  scannerlogReducer,
} from './einlasskontrolle.reducer';

/**
 * Taken from the reducer's signature, because the union of actions is not exported.
 */
type Reducible = Parameters<typeof pageReducer>[1];

/** The slice after all these actions. */
const nach = (...actions: (Reducible | Reducible[])[]) => ({
  EinlasskontrollePage: {
    page: actions.flat().reduce(pageReducer, undefined as never),
    scannerlog: actions.flat().reduce(scannerlogReducer, undefined as never),
  },
});

const request = {} as op.CoronaCertValidationRequest;
/**
 * Indexed from 0 but numbered from 1, so `scan(0)` goes with `{ scan: 1 }`. The same object goes
 * into the request and into its answer or failure; that is how the reducer learns which code an
 * answer is for.
 */
const pruefungen: Pruefung[] = [{ scan: 1 }, { scan: 2 }, { scan: 3 }];

/**
 * The request follows the reading at once, so the check already counts as running when the next
 * action comes. `immer` is the setting under which an approval by hand is a spot check too.
 */
const scan = (nummer: number, modus = '2G Plus', immer = false): Reducible[] => [
  new ui.QrScanUiAction(`code ${nummer}`, modus, false, immer, nummer, false),
  new op.PostCoronaCertValidationAction(request, pruefungen[nummer]),
];

/** The server's answer to the scan with this number. */
const antwort = (nummer: number, result: Pruefergebnis | null) =>
  new op.PostCoronaCertValidationErfolgreichAction(
    result as op.CoronaCertValidationResult,
    request,
    pruefungen[nummer],
  );

/**
 * Without a status the failure stands for a request that got no reply at all.
 */
const fehler = (nummer: number, status?: number) =>
  new op.PostCoronaCertValidationFehlerAction({ message: '', status }, request, pruefungen[nummer]);

/**
 * The reducer treats all three alike. Sent in a row they must still leave a state in which the
 * late answer shows nothing.
 */
const leeren = [
  new ui.QrScanClearResultUiAction(),
  new ui.QrScanClearResult1UiAction(),
  new ui.QrScanClearResult2UiAction(),
];
const zeitUm = new ui.ClearResultWindowAction();

/**
 * Has no `t`, which is enough for "2G". "2G Plus" needs the kind to tell the two certificates
 * apart, so `impfung` and `test` add it.
 */
const gut: Pruefergebnis = { ist_ok: true, standard_name: 'VOGT', check_date_utc: '2022-01-15T16:00:00Z' };
const impfung = { ...gut, t: 'v' };
/**
 * Checked five seconds after `abgelehnt`, so that a case can put an older rejection beside a newer
 * good result and see that the rejection still shows.
 */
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
  // The order matters: an error text beats a rejection, and a spot check beats the OK it also
  // carries. `stichprobe` has both `ist_ok` and `ist_stichprobe` and must read "Stichprobe". '?'
  // means that something is shown which says nothing, unlike null, when nothing is shown.
  const anzeige = getAnzeige(state);
  return (
    anzeige &&
    (anzeige.fehler_text ||
      anzeige.nicht_ok_text ||
      (anzeige.ist_stichprobe ? 'Stichprobe' : anzeige.ist_ok ? 'OK' : '?'))
  );
}

describe('the verdict', () => {
  it.each<[string, Parameters<typeof nach>, string | null]>([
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
  // The certificate alone would give an OK. The decision by hand has to take that away, not merely
  // stand beside it, hence the check of both selectors.
  const state = nach(scan(0), antwort(0, { ...impfung, ist_2g_plus_ok: true }), new ui.Result1ManuellNichtOkAction());
  expect(get2GPlusResult(state)).toBeNull();
  expect(gezeigt(state)).toBe('Manuell abgelehnt (geimpft/genesen)');
});

describe('answers of several scans', () => {
  // Both requests are out before any answer comes, so the second code is the current one whichever
  // answer arrives first.
  const zweiScans = [scan(0, '2G'), scan(1, '2G')];
  const zweiImpfungen = [scan(0), scan(1)];

  it.each<[string, Parameters<typeof nach>, string | null]>([
    ['an older one comes first: it is for somebody else', [...zweiScans, antwort(0, gut)], null],
    ['an older one comes too late', [...zweiScans, antwort(1, gut), antwort(0, abgelehnt)], 'OK'],
    ['an older one fails too late', [...zweiScans, antwort(1, gut), fehler(0)], 'OK'],
    ['a newer one fails: the verdict before is not its own', [...zweiScans, antwort(0, gut), fehler(1)], null],
    [
      'a spot check waits, whatever fails',
      [...zweiImpfungen, antwort(0, { ...impfung, ist_stichprobe: true }), fehler(1)],
      'Stichprobe',
    ],
    [
      'a spot check waits, whoever else is in order',
      [...zweiImpfungen, antwort(0, { ...impfung, ist_stichprobe: true }), antwort(1, impfung)],
      'Stichprobe',
    ],
    ['the screen was cleared since', [scan(0, '2G'), ...leeren, antwort(0, gut)], null],
  ])('%s', (_, actions, expected) => {
    expect(gezeigt(nach(...actions))).toBe(expected);
  });
});

// The first three rows go through `grundOf`. The last one is a successful response with an empty
// body, which must not pass for a verdict.
it.each<[string, Reducible, ReturnType<typeof getResultFehler>]>([
  ['no answer', fehler(0), 'keineAntwort'],
  ['a refusal', fehler(0, 403), 'verweigert'],
  ['a broken server', fehler(0, 503), 'nichtGeprueft'],
  ['a success without a record', antwort(0, null), 'nichtGeprueft'],
])('says why a code was not checked after %s', (_, outcome, expected) => {
  expect(getResultFehler(nach(scan(0), outcome))).toBe(expected);
});

describe('two certificates with different names', () => {
  // "VOGT" and "Vogt" differ in capitals only, and that already counts as different names.
  const paar = [scan(0), antwort(0, impfung), scan(1), antwort(1, { ...test, standard_name: 'Vogt' })];

  it.each([
    ['wait for the user', [], null],
    ['are good for one person', [new ui.SetzeGleichePersonOkAction(1)], 'OK'],
    ['are not for two', [new ui.SetzeGleichePersonOkAction(-1)], 'Die Zertifikate passen nicht zusammen!'],
  ])('%s', (_, entscheidung, expected) => {
    expect(getCheckName(nach(...paar))).toBe(true);
    // The empty decision of the first row vanishes in `flat`, so that row tests the pair as it
    // stands.
    expect(gezeigt(nach(...paar, entscheidung))).toBe(expected);
  });

  it('leave nothing for the next person', () => {
    // The refusal puts an error into `result` while both certificates are still there. All three
    // have to be gone once the time is over and the next code is read.
    const entschieden = [...paar, new ui.SetzeGleichePersonOkAction(-1), zeitUm, scan(2)];
    expect(getPageState(nach(...entschieden))).toMatchObject({ result: null, result1: null, result2: null });
  });
});

it('remembers across a sign-out that the server knows the scanner, and nothing else', () => {
  const log = new PostSchreibeScannerlogErfolgreichAction({}, { zeitpunkt_utc: '' });
  // The reset comes last, so whatever survives has survived the sign-out and was not set after it.
  const { page, scannerlog } = nach(scan(0), antwort(0, impfung), log, new AppResetAction()).EinlasskontrollePage;
  expect(page.result1).toBeNull();
  expect(scannerlog.logged).toBe(true);
});
