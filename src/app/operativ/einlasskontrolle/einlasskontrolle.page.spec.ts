/*
 * Drives the page class through whole visits at the gate, with the real store, reducers and
 * effects but without its template. Scanner, server and action sheets are replaced by fakes, and
 * time moves only when a test advances it. A test scans with `didScan`, answers through the
 * subjects in `anfragen`, and then reads the page's signals and `scannt`. As no Ionic outlet is
 * involved, the tests call the methods for entering and leaving themselves.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { Subject } from 'rxjs';
import { BenutzerverwaltungCommandService } from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/einlasskontrolle';
import { EnvironmentOptions } from '@lumra-app/env';
import { NO_MOBILE_DEVICE, ScannerServiceProvider } from '@lumra-app/providers';
import { NaviBoundedContextZugriffSetzenAction, NaviOpenAction } from 'app/navi/navi.actions';
import { naviReducer, StoreNaviFeature } from 'app/navi/navi.reducer';
import { Befehl, BefehleMenue } from 'app/shared/befehle-menue.service';
import { EinlasskontrollePageModule } from './einlasskontrolle.module';
import { EinlasskontrollePage } from './einlasskontrolle.page';

describe('at the gate', () => {
  // `scannt` holds whichever of `pause` and `resume` was called last, so it shows whether the
  // scanner would be reading now.
  const pause = vi.fn(() => (scannt = false));
  const resume = vi.fn(() => (scannt = true));
  const forget = vi.fn();
  const getDeviceId = vi.fn();
  const postSchreibeScannerlog = vi.fn();
  let scannt: boolean;
  /** The requests to the server and the way to answer them. */
  let anfragen: { body: op.CoronaCertValidationRequest; antwort: Subject<Partial<op.CoronaCertValidationResult>> }[];
  // The promise never settles, so a sheet once opened stays open for the rest of the test. The
  // commands passed in are taken from the mock and run by hand.
  const oeffnen = vi.fn<(befehle: Befehl[]) => Promise<void>>(() => new Promise(() => undefined));
  let page: EinlasskontrollePage;
  let store: Store;

  // The order matters: the fake clock comes before anything starts a timer, and the mode is stored
  // before the page is created, which would otherwise begin in "2G Plus". Access has to be granted
  // before the first scan, or `scans$` drops it.
  beforeEach(() => {
    vi.useFakeTimers();
    vi.clearAllMocks();
    localStorage.clear();
    document.body.innerHTML = '<ion-app></ion-app>';
    localStorage.setItem('einlass_modus', '2G');
    anfragen = [];
    // `clearAllMocks` forgets calls but keeps implementations, so the return values are set again
    // here; otherwise the shared subject of one test would reach into the next.
    getDeviceId.mockReturnValue('Gerät 1');
    postSchreibeScannerlog.mockImplementation(() => new Subject());
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot(),
        StoreModule.forFeature(StoreNaviFeature, naviReducer),
        EinlasskontrollePageModule,
      ],
      providers: [
        { provide: EnvironmentOptions, useValue: { debug: false } },
        { provide: BefehleMenue, useValue: { oeffnen } },
        {
          provide: ScannerServiceProvider,
          useValue: {
            state: signal('running'),
            start: vi.fn(),
            stop: vi.fn(),
            forget,
            pause,
            resume,
            getDeviceId,
          },
        },
        {
          provide: op.EinlasskontrolleService,
          useValue: {
            // Each request gets a subject of its own, so the tests can answer in another order,
            // fail one, or leave it hanging.
            postCoronaCertValidation(body: op.CoronaCertValidationRequest) {
              const antwort = new Subject<Partial<op.CoronaCertValidationResult>>();
              anfragen.push({ body, antwort });
              return antwort;
            },
          },
        },
        { provide: BenutzerverwaltungCommandService, useValue: { postSchreibeScannerlog } },
      ],
    });
    store = TestBed.inject(Store);
    zugriffSetzen(true);
    page = TestBed.runInInjectionContext(() => new EinlasskontrollePage());
    page.viewDidEnterPage();
  });

  afterEach(() => vi.useRealTimers());

  const zugriffSetzen = (ist_protokollierung_aktivierbar: boolean) =>
    store.dispatch(
      new NaviBoundedContextZugriffSetzenAction('EINLASSKONTROLLE', {
        ist_aktiv: true,
        ist_protokollierung_aktivierbar,
      }),
    );

  // The log is requested only where it is both wanted and allowed, which holds for the "3G" row
  // alone. A test certificate is accepted in "3G" and "2G Plus", but not in "2G".
  it.each([
    ['2G', false, true, { test_erlaubt: false, protokoll_aktiv: false }],
    ['3G', true, true, { test_erlaubt: true, protokoll_aktiv: true }],
    ['2G Plus', true, false, { test_erlaubt: true, protokoll_aktiv: false }],
  ])('in %s, with the log wanted: %s and allowed: %s, asks for %o', (modus, gewuenscht, erlaubt, expected) => {
    localStorage.setItem('einlass_modus', modus);
    localStorage.setItem('einlass_protokollierung_aktiv', `${gewuenscht}`);
    zugriffSetzen(erlaubt);
    // Leaving and entering again makes the page read the settings just stored.
    page.viewWillLeavePage();
    page.viewDidEnterPage();
    page.didScan('A');
    page.didScan('B');
    expect(anfragen.map(({ body }) => body)).toEqual(
      ['A', 'B'].map((qr_code, demo_index) => ({
        qr_code,
        demo_modus: false,
        demo_index,
        immer_stichprobe: false,
        ...expected,
      })),
    );
  });

  // In "2G", B begins a new visitor, so the answer to A changes nothing. The answer to B comes at
  // 900 ms and has 1000 ms: it is still there at 1800 ms and gone at 1900 ms.
  it('shows each result for its whole time, and scans on then', () => {
    page.didScan('A');
    page.didScan('B');
    anfragen[0].antwort.next({ ist_ok: true });
    vi.advanceTimersByTime(900);
    anfragen[1].antwort.next({ ist_nicht_ok: true });
    vi.advanceTimersByTime(900);
    expect([page.urteil(), scannt]).toEqual(['abgelehnt', false]);
    vi.advanceTimersByTime(100);
    expect([page.anzeige(), scannt]).toEqual([null, true]);
  });

  // Both readings of A share one scan number but are two checks. The first answer removes every
  // check with that number from `resultLaden`, so the failure of the second finds nothing left to
  // change.
  it('never ends a spot check by time, by the menu or by a failure', () => {
    page.didScan('A');
    page.didScan('A');
    anfragen[0].antwort.next({ ist_ok: true, ist_stichprobe: true });
    anfragen[1].antwort.error(new Error());
    // Entering the page has already called `forget` once; only calls from here on count.
    forget.mockClear();
    store.dispatch(new NaviOpenAction(true));
    store.dispatch(new NaviOpenAction(false));
    vi.advanceTimersByTime(60_000);
    expect([page.urteil(), scannt]).toEqual(['stichprobe', false]);
    expect(forget, 'the same code would bring up a second one').not.toHaveBeenCalled();
    page.resultUeberprueft();
    expect([page.anzeige(), scannt]).toEqual([null, true]);
  });

  const menue = (offen: boolean) => store.dispatch(new NaviOpenAction(offen));
  // Putting an `ion-alert` into the app element stands for a message; calling it with false
  // empties the element again.
  const mitteilung = (offen: boolean) =>
    document.querySelector('ion-app')!.replaceChildren(...(offen ? [document.createElement('ion-alert')] : []));

  // The 5000 ms are well beyond the 1000 ms of a result, so the verdict would be gone if its timer
  // still ran under the cover. Uncovering clears the visitor, and the answer to A, which arrives
  // after that, must not bring up anything.
  it.each([
    ['the menu', menue],
    ['a message', mitteilung],
  ])('shows its verdict for as long as %s covers it, and begins anew after that', async (_, setzen) => {
    page.didScan('A');
    page.didScan('B');
    anfragen[1].antwort.next({ ist_nicht_ok: true });
    setzen(true);
    // A settled promise gives waiting microtasks a turn, which advancing the fake clock does not
    // do by itself.
    await Promise.resolve();
    vi.advanceTimersByTime(5000);
    expect([page.urteil(), scannt]).toEqual(['abgelehnt', false]);
    forget.mockClear();
    setzen(false);
    await Promise.resolve();
    anfragen[0].antwort.next({ ist_ok: true });
    expect([page.anzeige(), scannt]).toEqual([null, true]);
    expect(forget, 'the code that is still held up is read again').toHaveBeenCalled();
  });

  // A vaccination without `ist_2g_plus_ok` still needs a test, so no verdict is up when the sheet
  // opens. If the passing message cleared the visitor, `result1` would no longer be the object the
  // sheet was opened for, and the command would do nothing.
  it('keeps the visitor on whom the user is deciding while a message comes and goes', async () => {
    localStorage.setItem('einlass_modus', '2G Plus');
    page.viewWillLeavePage();
    page.viewDidEnterPage();
    page.didScan('A');
    anfragen[0].antwort.next({ t: 'v', ist_ok: true });
    void page.presentActionSheetAktionenResult1();
    for (const offen of [true, false]) {
      mitteilung(offen);
      await Promise.resolve();
    }
    // The commands come in the order of `presentActionSheetAktionen`, so the second is the one for
    // not OK.
    const [, nichtOk] = oeffnen.mock.lastCall![0];
    nichtOk.ausfuehren();
    expect(page.urteil()).toBe('abgelehnt');
  });

  // A is never answered. B fills the place of the vaccination, so the hint asks for the test
  // although A still hangs. C is the code read last when it fails, so its reason is the one shown.
  it('says what is missing, and not that a check of somebody who has gone still hangs', () => {
    localStorage.setItem('einlass_modus', '2G Plus');
    page.viewWillLeavePage();
    page.viewDidEnterPage();
    page.didScan('A');
    expect(page.hinweis().text).toBe('wirdGeprueft');
    page.didScan('B');
    anfragen[1].antwort.next({ t: 'v', ist_ok: true });
    expect(page.hinweis().text).toBe('testFehlt');
    page.didScan('C');
    anfragen[2].antwort.error({ status: 0 });
    expect(page.hinweis().text).toBe('keineAntwort');
  });

  // A meets the device without a camera and the demo scan is filtered out, so neither logs. B and
  // C are both sent, as no answer has come yet; D follows the answer and sends nothing, which
  // leaves two calls.
  it('tells the server which device scans until it has heard it, and nothing without a camera', () => {
    const log = new Subject();
    postSchreibeScannerlog.mockReturnValue(log);
    getDeviceId.mockReturnValueOnce(NO_MOBILE_DEVICE);
    page.didScan('A');
    page.demoScan();
    expect(postSchreibeScannerlog).not.toHaveBeenCalled();
    page.didScan('B');
    page.didScan('C');
    log.next({});
    page.didScan('D');
    expect(postSchreibeScannerlog.mock.calls.map(([{ device_id }]) => device_id)).toEqual(['Gerät 1', 'Gerät 1']);
  });
});
