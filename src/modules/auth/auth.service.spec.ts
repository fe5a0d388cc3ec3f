/*
 * Drives MobileAuthService with a fake identity client and mocked Capacitor plugins, but with the
 * real store and event service. `report` plays a session state, `finish` and `fail` settle the
 * answer that an operation waits for, and `emit` plays an event of the app or the browser. The
 * effects are read from the store, the dispatched actions, the in-progress flag and the calls to
 * the fakes. `beforeEach` has to reset the shared fakes before it builds the service, which may
 * listen to them from its construction on.
 */
import { TestBed } from '@angular/core/testing';
import { App } from '@capacitor/app';
import { Browser } from '@capacitor/browser';
import { APP_RESET_ACTION, AppResetAction, START_APP_ACTION, StartAppAction } from '@lumra-app/appstart/actions';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import {
  EventTypes,
  LoginResponse,
  OidcSecurityService,
  PublicEventsService,
  ValidationResult,
} from 'angular-auth-oidc-client';
import { BehaviorSubject, ReplaySubject, Subject, of, throwError } from 'rxjs';
import * as ui from './auth.actions';
import { getAuthState, reducers } from './auth.reducer';
import { CLOCK_ERROR } from './auth.service';
import { MyAuthOptions } from './auth.variables';
import { MobileAuthService } from './mobile-auth.service';

// Vitest moves these calls above the imports, so the service gets the mocked plugins although its
// import stands earlier.
vi.mock('@capacitor/app', () => ({ App: { addListener: vi.fn() } }));
vi.mock('@capacitor/browser', () => ({ Browser: { addListener: vi.fn(), open: vi.fn(), close: vi.fn() } }));

const EXPIRY = new Date('2026-05-01T18:00:00Z');
/**
 * `exp` counts seconds while `getTime` gives milliseconds, hence the division: 1777658400000
 * becomes 1777658400. The tests expect the service to read it back as EXPIRY.
 */
const TOKEN = `kopf.${btoa(JSON.stringify({ exp: EXPIRY.getTime() / 1000 }))}.signatur`;
const CALLBACK = 'com.example.app://login?code=1&state=2';

describe('MobileAuthService', () => {
  // The pending answer of a check or a forced refresh. The fakes read this variable at each call,
  // so a test that assigns a new subject gives the next operation an answer of its own.
  let result: Subject<LoginResponse>;
  let token: string;
  let refreshToken: string;
  let service: MobileAuthService;
  let store: Store;
  let events: PublicEventsService;

  const oidc = {
    isAuthenticated$: new BehaviorSubject({ isAuthenticated: false }),
    // Functions instead of fixed values, so that a token changed in the middle of a test counts
    // from the next read on.
    getAccessToken: () => of(token),
    getAuthenticationResult: () => of({ expires_in: 3600 }),
    getRefreshToken: () => of(refreshToken),
    checkAuth: vi.fn(() => result),
    checkAuthIncludingServer: vi.fn(() => result),
    forceRefreshSession: vi.fn(() => result),
    preloadAuthWellKnownDocument: vi.fn(() => of({ revocationEndpoint: 'https://anmeldung.example/revoke' })),
    getAuthorizeUrl: () => of('https://anmeldung.example/authorize'),
    getEndSessionUrl: () => of('https://anmeldung.example/logout'),
    revokeRefreshToken: vi.fn(() => of(null)),
    revokeAccessToken: vi.fn(() => of(null)),
    logoffLocal: vi.fn(),
  };

  const report = (isAuthenticated: boolean) => oidc.isAuthenticated$.next({ isAuthenticated });
  const state = () => store.selectSignal(getAuthState)();
  // Settles whatever `result` holds at this moment. Without `sub` the answer carries no user data.
  const finish = (isAuthenticated: boolean, sub?: string) => {
    result.next({ isAuthenticated, userData: sub && { sub } } as LoginResponse);
    result.complete();
  };
  const fail = () => result.error(new Error('offline'));
  // Calls the first listener that was registered for the event, and throws if there is none.
  const emit = (plugin: { addListener: unknown }, event: string, data?: unknown) =>
    vi
      .mocked(plugin.addListener as typeof App.addListener)
      .mock.calls.find(([name]) => name === event)![1](data as never);

  beforeEach(() => {
    // Also drops the listeners recorded for the service of the previous test; otherwise `emit`
    // would find those first and speak to the wrong service.
    vi.clearAllMocks();
    localStorage.clear();
    vi.mocked(Browser.open).mockResolvedValue();
    // Closing fails by default. Vitest reports unhandled rejections, so a test that gets as far as
    // closing also shows that the service copes with it.
    vi.mocked(Browser.close).mockRejectedValue('No active window to close!');
    result = new Subject();
    token = TOKEN;
    refreshToken = 'refresh';
    // The subject outlives the single test and repeats its last value to new subscribers. Without
    // this a session from the test before would greet the new service.
    report(false);
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot({}), StoreModule.forFeature('Auth', reducers)],
    });
    store = TestBed.inject(Store);
    const options = { loginRoute: '/login' } as MyAuthOptions;
    events = TestBed.inject(PublicEventsService);
    service = new MobileAuthService(oidc as unknown as OidcSecurityService, store, options, events);
  });

  describe('in-progress flag', () => {
    const operations: [string, () => void][] = [
      ['checkAuth', () => service.checkAuth(store).subscribe({ error: () => undefined })],
      ['doTokenRefresh', () => service.doTokenRefresh(store)],
      ['doforceRefreshSession', () => service.doforceRefreshSession()],
      [
        'the way back from the sign-in page',
        () => {
          // Replaces the refresh token from `beforeEach`. With that one in place the service
          // ignores the address, as a later test shows.
          refreshToken = '';
          emit(App, 'appUrlOpen', { url: CALLBACK });
        },
      ],
    ];
    const ends: [string, () => void][] = [
      ['success', () => finish(true)],
      ['refusal', () => finish(false)],
      ['failure', fail],
    ];

    // Pairs each operation with each end: 4 operations and 3 ends make 12 cases.
    it.each(operations.flatMap(([name, start]) => ends.map(([end, reach]) => [name, end, start, reach] as const)))(
      'is up during %s and falls on its %s',
      (_name, _end, start, reach) => {
        start();
        expect(service.getloginInProgress).toBe(true);
        reach();
        expect(service.getloginInProgress).toBe(false);
      },
    );

    it('falls when the user closes the sign-in page', () => {
      service.doLogin(false, store);
      expect(service.getloginInProgress).toBe(true);
      emit(Browser, 'browserFinished');
      expect(service.getloginInProgress).toBe(false);
    });

    it('stays up when the sign-in page closes because the sign-in goes on in the app', () => {
      refreshToken = '';
      service.doLogin(false, store);
      // The address reaches the app before the browser reports its end, so that event must not be
      // taken for a user who gave up. Nor may the refresh asked for in between lower the flag; it
      // has to stay up until the answer comes.
      emit(App, 'appUrlOpen', { url: CALLBACK });
      service.doTokenRefresh(store);
      emit(Browser, 'browserFinished');
      expect(service.getloginInProgress).toBe(true);
      finish(true);
      expect(service.getloginInProgress).toBe(false);
    });

    it('falls when the sign-in page does not open', async () => {
      vi.mocked(Browser.open).mockRejectedValue('Unable to display URL');
      service.doLogin(false, store);
      // The rejection arrives in a later microtask, so the flag is polled here and not read at
      // once.
      await expect.poll(() => service.getloginInProgress).toBe(false);
    });

    it('falls when the identity server cannot be reached, and the user learns of it', () => {
      oidc.preloadAuthWellKnownDocument.mockReturnValueOnce(throwError(() => new Error('offline')));
      service.doLogin(false, store);
      expect(service.getloginInProgress).toBe(false);
      expect(state().error).not.toBe('');
    });
  });

  describe('session', () => {
    it('goes on when a report follows a failed refresh', () => {
      store.dispatch(new ui.AuthLoginErfolgreichAction(false, null));
      service.doTokenRefresh(store);
      fail();
      // `{}` is what JSON.stringify makes of an Error, whose message is not enumerable.
      expect(state()).toMatchObject({ isLoggedIn: false, error: '{}' });

      // Watches from here on, so that just the two reports count. Together they may cause one
      // action: the second one brings nothing new.
      const dispatch = vi.spyOn(store, 'dispatch');
      report(true);
      expect(state()).toMatchObject({ isLoggedIn: true, error: '', tokenExpirationDate: EXPIRY });
      report(true);
      expect(dispatch.mock.calls).toEqual([[new ui.AuthLoginErfolgreichAction(false, EXPIRY)]]);
    });

    it('that could not be checked at the start is still there', () => {
      service.startSession();
      expect(state().checkInProgress).toBe(true);
      fail();
      expect(state()).toMatchObject({ isLoggedIn: false, checkInProgress: false, error: expect.stringMatching(/./) });

      // Replays the answer, so that it is heard even by somebody who subscribes after `finish`.
      result = new ReplaySubject();
      const dispatch = vi.spyOn(store, 'dispatch');
      service.startSession();
      report(true);
      finish(true);
      // Report and answer both tell of the same session, yet the login is announced once, and the
      // app starts after it.
      expect(dispatch.mock.calls.flat()).toEqual([
        new ui.AuthCheckInProgressAction(true),
        new ui.AuthLoginErfolgreichAction(false, EXPIRY),
        new StartAppAction(),
      ]);
    });

    it('stays ended, and is no failure, when late reports follow a sign-out', () => {
      store.dispatch(new ui.AuthLoginErfolgreichAction(false, null));
      report(true);
      store.dispatch(new AppResetAction());
      store.dispatch(new ui.AuthLogoutErfolgreichAction(null));
      // Tries both directions: false must not be announced as a lost session, and true must not
      // sign the user in again.
      for (const late of [false, true]) {
        report(late);
        expect(state()).toMatchObject({ isLoggedIn: false, error: '' });
      }
    });

    // Validity and token are separate answers: once the session has ended, the token is still
    // handed out but no longer counts as valid. Login401Interceptor builds on this, since a 401 to
    // the old token then starts a new sign-in.
    it('keeps the last token when it ends', () => {
      expect([service.hasValidToken(), service.accessToken]).toEqual([false, null]);
      report(true);
      expect([service.hasValidToken(), service.accessToken]).toEqual([true, TOKEN]);
      report(false);
      expect([service.hasValidToken(), service.accessToken]).toEqual([false, TOKEN]);
    });

    it('is not renewed while nobody is signed in: that would break a sign-in on its way back to the app', () => {
      refreshToken = '';
      service.doTokenRefresh(store);
      finish(false);
      expect(oidc.checkAuthIncludingServer).not.toHaveBeenCalled();
      expect(state().error).toBe('');
    });

    it('is lost for the app as well once the server has ended it', () => {
      store.dispatch(new ui.AuthLoginErfolgreichAction(false, null));
      report(true);
      report(false);
      expect(state().isLoggedIn).toBe(false);
      expect(state().error).not.toBe('');
    });

    it('gives way to the one that the user goes on with meanwhile, whatever becomes of it', () => {
      service.startSession();
      report(true);
      // The check from `startSession` is still open here. Its failure comes after the user has
      // gone on and must not dispatch anything.
      service.continueSession();
      const dispatch = vi.spyOn(store, 'dispatch');
      fail();
      expect(dispatch).not.toHaveBeenCalled();
      expect(state().isLoggedIn).toBe(true);
    });

    it('that gets no answer on the way back from the sign-in page ends with a message', () => {
      refreshToken = '';
      // Faked before the address arrives, so that a time limit set from then on runs on this
      // clock. `result` stays silent, and the wait has to be over within 30 s.
      vi.useFakeTimers();
      emit(App, 'appUrlOpen', { url: CALLBACK });
      vi.advanceTimersByTime(30_000);
      vi.useRealTimers();
      expect(state().error).not.toBe('');
      expect(service.getloginInProgress).toBe(false);
    });

    // The refused revocation must not stop the rest: the local logoff, the revocation of the
    // access token and the logout page are each checked.
    it('ends on sign-out, here and at the server, although its tokens cannot be revoked', () => {
      oidc.revokeRefreshToken.mockReturnValue(throwError(() => new Error('refused')));
      service.doLogout();
      expect(oidc.logoffLocal).toHaveBeenCalled();
      expect(oidc.revokeAccessToken).toHaveBeenCalledWith(TOKEN);
      expect(Browser.open).toHaveBeenCalledWith(expect.objectContaining({ url: 'https://anmeldung.example/logout' }));
    });

    it('ends here alone when the identity server is in trouble: nobody comes back from its error page', () => {
      oidc.preloadAuthWellKnownDocument.mockReturnValueOnce(throwError(() => new Error('503')));
      service.doLogout();
      expect(oidc.logoffLocal).toHaveBeenCalled();
      expect(Browser.open).not.toHaveBeenCalled();
    });

    it('stays ended when a check that was under way at the sign-out brings the tokens back', () => {
      service.startSession();
      service.doLogout();
      // Forgets the call that `doLogout` made itself. The expectation below then proves a second
      // clearing, after the late answer.
      oidc.logoffLocal.mockClear();
      report(true);
      finish(true);
      expect(oidc.logoffLocal).toHaveBeenCalled();
      expect([service.hasValidToken(), state().isLoggedIn]).toEqual([false, false]);
    });

    it('leaves nothing to somebody else who signs in after it, and everything to the same user', () => {
      const dispatched: string[] = [];
      TestBed.inject(ScannedActionsSubject).subscribe(({ type }) => dispatched.push(type));
      refreshToken = '';
      for (const user of ['petra', 'petra', 'aylin']) {
        // Looks back at the round before: neither the first sign-in nor the second one of the same
        // user may reset the app or change the session number. The third round, with another user,
        // is judged after the loop, where the reset must come before the login and the number goes
        // from 0 to 1.
        expect([dispatched.includes(APP_RESET_ACTION), service.session$.value]).toEqual([false, 0]);
        // The subject of the previous round is completed and could not deliver another answer.
        result = new Subject();
        emit(App, 'appUrlOpen', { url: CALLBACK });
        finish(true, user);
      }
      expect(dispatched.slice(-3)).toEqual([APP_RESET_ACTION, ui.AUTH_LOGIN_ERFOLGREICH, START_APP_ACTION]);
      expect(service.session$.value).toBe(1);
    });

    it('is the one being completed when Android had ended the app behind the sign-in page', () => {
      refreshToken = '';
      emit(App, 'appUrlOpen', { url: CALLBACK });
      service.startSession();
      // Exactly one check, and the one with the address: `startSession` must not add its own
      // beside it.
      expect(oidc.checkAuth).toHaveBeenCalledExactlyOnceWith(CALLBACK);
      finish(true);
      expect(state().isLoggedIn).toBe(true);
    });
  });

  describe('token for a request', () => {
    // Records value and failure in one mock, so that a test can demand a single outcome of either
    // kind.
    const ask = () => {
      const heard = vi.fn();
      service.freshToken$.subscribe({ next: heard, error: () => heard('failed') });
      return heard;
    };

    beforeEach(() => {
      // Just the clock is faked, which is enough to let a token age; real timers keep running.
      vi.useFakeTimers({ toFake: ['Date'] });
      report(true);
      expect(ask()).toHaveBeenCalledWith(TOKEN);
      // 3 600 000 ms are the 3600 s that the fake client names as lifetime, so the token has run
      // out for the tests below.
      vi.advanceTimersByTime(3_600_000);
    });
    afterEach(() => vi.useRealTimers());

    it('is renewed once for all who ask when it has run out', () => {
      const heard = [ask(), ask()];
      expect(heard[0]).not.toHaveBeenCalled();
      token = 'neu';
      // The report with the new token comes before the answer to the renewal. Those who wait must
      // still hear the token once, not once for each of the two.
      report(true);
      finish(true);
      heard.forEach((each) => expect(each).toHaveBeenCalledExactlyOnceWith('neu'));
      expect(oidc.forceRefreshSession).toHaveBeenCalledOnce();
    });

    it('is the old one when the server has ended the session: its refusal leads to a new sign-in', () => {
      const heard = ask();
      // This report tells an ended session from a lost connection. Without it, as in the next
      // test, the same failure reaches the caller as an error.
      report(false);
      fail();
      expect(heard).toHaveBeenCalledExactlyOnceWith(TOKEN);
    });

    it('is not to be had without a connection', () => {
      const heard = ask();
      fail();
      expect(heard).toHaveBeenCalledExactlyOnceWith('failed');
    });
  });

  it('opens one sign-in page when the user taps again because the server has kept them waiting', () => {
    const late = new Subject<{ revocationEndpoint: string }>();
    // Applies to the first look-up alone. Another one would be answered at once and could open a
    // page of its own, so the count of one shows that both taps share a page.
    oidc.preloadAuthWellKnownDocument.mockReturnValueOnce(late);
    service.doLogin(false, store);
    service.doLogin(false, store);
    late.next({ revocationEndpoint: '' });
    expect(Browser.open).toHaveBeenCalledTimes(1);
  });

  it('leaves a signed-in user alone when a web page opens the app', () => {
    // The refresh token from `beforeEach` is still in place, unlike in the tests where this
    // address completes a sign-in.
    emit(App, 'appUrlOpen', { url: CALLBACK });
    expect(oidc.checkAuth).not.toHaveBeenCalled();
    expect(Browser.close).not.toHaveBeenCalled();
  });

  it('names the clock when it is the reason why a sign-in fails', () => {
    refreshToken = '';
    emit(App, 'appUrlOpen', { url: CALLBACK });
    const validationResult = ValidationResult.MaxOffsetExpired;
    // The reason travels through the event, as the answer from `finish` does not carry it. It has
    // to be fired first, so that it is known when the refusal arrives.
    events.fireEvent(EventTypes.NewAuthenticationResult, { isAuthenticated: false, validationResult });
    finish(false);
    expect(state().error).toBe(CLOCK_ERROR);
  });

  // The columns are the address, the access token, the way it ends and the actions expected in
  // their order. A token without a readable expiry still signs the user in, with null as the date.
  it.each([
    ['of another page', 'com.example.app://mandanten', TOKEN, () => undefined, []],
    [
      'with a good answer',
      CALLBACK,
      TOKEN,
      () => finish(true),
      [new ui.AuthLoginErfolgreichAction(false, EXPIRY), new StartAppAction()],
    ],
    [
      'with a token that only the server can read',
      CALLBACK,
      'undurchsichtig',
      () => finish(true),
      [new ui.AuthLoginErfolgreichAction(false, null), new StartAppAction()],
    ],
    [
      'with a refusal',
      CALLBACK,
      TOKEN,
      () => finish(false),
      [new ui.AuthCheckInProgressAction(false), new ui.AuthLoginAction()],
    ],
    [
      'that cannot be completed',
      CALLBACK,
      TOKEN,
      fail,
      [new ui.AuthCheckInProgressAction(false), new ui.AuthLoginAction(), new ui.AuthLoginFehlgeschlagenAction('{}')],
    ],
  ])('is opened through an address %s', (_, url, accessToken, reach, actions) => {
    token = accessToken;
    refreshToken = '';
    const dispatch = vi.spyOn(store, 'dispatch');
    emit(App, 'appUrlOpen', { url });
    // Comes before the answer in each row. The rows with a refusal or a failure expect no login
    // action, so a report alone must not sign anybody in while the way back is being completed.
    report(true);
    reach();
    expect(dispatch.mock.calls.flat()).toEqual(actions);
  });
});
