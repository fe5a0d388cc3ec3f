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
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { EinlasskontrollePageModule } from './einlasskontrolle.module';
import { EinlasskontrollePage } from './einlasskontrolle.page';

describe('at the gate', () => {
  const pause = vi.fn(() => (scannt = false));
  const resume = vi.fn(() => (scannt = true));
  const getDeviceId = vi.fn();
  const postSchreibeScannerlog = vi.fn();
  let scannt: boolean;
  /** The requests to the server and the way to answer them. */
  let anfragen: { body: op.CoronaCertValidationRequest; antwort: Subject<Partial<op.CoronaCertValidationResult>> }[];
  let page: EinlasskontrollePage;
  let store: Store;

  beforeEach(() => {
    vi.useFakeTimers();
    vi.clearAllMocks();
    localStorage.clear();
    localStorage.setItem('einlass_modus', '2G');
    anfragen = [];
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
        { provide: BefehleMenue, useValue: {} },
        {
          provide: ScannerServiceProvider,
          useValue: {
            state: signal('running'),
            start: vi.fn(),
            stop: vi.fn(),
            forget: vi.fn(),
            pause,
            resume,
            getDeviceId,
          },
        },
        {
          provide: op.EinlasskontrolleService,
          useValue: {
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

  it.each([
    ['2G', false, true, { test_erlaubt: false, protokoll_aktiv: false }],
    ['3G', true, true, { test_erlaubt: true, protokoll_aktiv: true }],
    ['2G Plus', true, false, { test_erlaubt: true, protokoll_aktiv: false }],
  ])('in %s, with the log wanted: %s and allowed: %s, asks for %o', (modus, gewuenscht, erlaubt, expected) => {
    localStorage.setItem('einlass_modus', modus);
    localStorage.setItem('einlass_protokollierung_aktiv', `${gewuenscht}`);
    zugriffSetzen(erlaubt);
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

  it('never ends a spot check by time, by the menu or by a failure', () => {
    page.didScan('A');
    page.didScan('A');
    anfragen[0].antwort.next({ ist_ok: true, ist_stichprobe: true });
    anfragen[1].antwort.error(new Error());
    store.dispatch(new NaviOpenAction(true));
    store.dispatch(new NaviOpenAction(false));
    vi.advanceTimersByTime(60_000);
    expect([page.urteil(), scannt]).toEqual(['stichprobe', false]);
    page.resultUeberprueft();
    expect([page.anzeige(), scannt]).toEqual([null, true]);
  });

  it('does not scan behind the open menu, and has forgotten everybody when it closes', () => {
    page.didScan('A');
    store.dispatch(new NaviOpenAction(true));
    vi.advanceTimersByTime(5000);
    expect(scannt).toBe(false);
    store.dispatch(new NaviOpenAction(false));
    anfragen[0].antwort.next({ ist_ok: true });
    expect([page.anzeige(), scannt]).toEqual([null, true]);
  });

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
