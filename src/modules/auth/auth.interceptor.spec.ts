/*
 * Checks the four interceptors as one chain, against Angular's fake HTTP backend and a hand-made
 * auth object that the tests share. A test sets the token state on that object, sends a request
 * through HttpClient and lets the backend answer. It then looks at the header that left, the
 * sign-ins that were started and what the caller heard.
 */
import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, defer, EMPTY, Observable, of, Subject } from 'rxjs';
import { EnvironmentOptions } from '@lumra-app/env';
import { NotificationService } from '@lumra-app/providers';
import { TokenDisable } from './auth.constants';
import {
  IdentityServerInterceptor,
  Login401Interceptor,
  MyAuthInterceptor,
  SessionInterceptor,
} from './auth.interceptor';
import { AuthService } from './auth.service';

const identity = 'https://anmeldung.example';
const API = 'https://api.example/api/query/aufgaben';

describe('auth interceptors', () => {
  // `renewToken` also writes `accessToken`: MyAuthInterceptor reads that field when the request is
  // sent again and would otherwise attach the old token.
  const auth = {
    accessToken: null as string | null,
    freshToken$: EMPTY as Observable<string | null>,
    session$: new BehaviorSubject(0),
    renewToken: vi.fn(() => of((auth.accessToken = 'renewed'))),
    hasValidToken: vi.fn(),
    getloginInProgress: false,
    doLogin: vi.fn(),
  };
  const notifications = { showError: vi.fn() };
  let http: HttpClient;
  let server: HttpTestingController;

  beforeEach(() => {
    vi.clearAllMocks();
    auth.accessToken = 'token';
    // `defer` reads the token at subscription, so a test can still change `accessToken` after this
    // setup.
    auth.freshToken$ = defer(() => of(auth.accessToken));
    auth.session$ = new BehaviorSubject(0);
    // The order counts. SessionInterceptor stands outermost, so what it sends a second time passes
    // MyAuthInterceptor again and picks up the renewed token.
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(withInterceptorsFromDi()),
        provideHttpClientTesting(),
        { provide: EnvironmentOptions, useValue: { azureAd: { signInHost: identity } } },
        { provide: HTTP_INTERCEPTORS, useClass: SessionInterceptor, multi: true },
        { provide: HTTP_INTERCEPTORS, useClass: MyAuthInterceptor, multi: true },
        { provide: HTTP_INTERCEPTORS, useClass: Login401Interceptor, multi: true },
        { provide: HTTP_INTERCEPTORS, useClass: IdentityServerInterceptor, multi: true },
        { provide: AuthService, useValue: auth },
        { provide: NotificationService, useValue: notifications },
      ],
    });
    http = TestBed.inject(HttpClient);
    server = TestBed.inject(HttpTestingController);
  });

  // The columns are the address, the token at hand, the caller's own header and the header that
  // leaves. The query is cut off before the endings are compared, so `api/account/login?next=1`
  // still counts as exempt.
  it.each([
    ['the server', API, 'token', undefined, 'Bearer token'],
    ['the server, in place of another one', API, 'token', 'Basic x', 'Bearer token'],
    ['the server before the first sign-in', API, null, undefined, null],
    ['the server without the token', API, 'token', TokenDisable, TokenDisable],
    ['the translations', './assets/i18n/de.json', 'token', undefined, null],
    ['the identity server', `${identity}/common/v2.0/token`, 'token', undefined, null],
    ['the old sign-in', 'https://api.example/api/account/login?next=1', 'token', undefined, null],
  ])('a request to %s carries what it should', (_, url, accessToken, header, expected) => {
    auth.accessToken = accessToken;
    http.get(url, { headers: header ? { Authorization: header } : {} }).subscribe();
    expect(server.expectOne(url).request.headers.get('Authorization')).toBe(expected);
  });

  // After the status come whether the token is valid, whether a sign-in runs, and how many
  // sign-ins to expect. The message to the user is tied to the sign-in, hence the same count for
  // both.
  it.each([
    ['401 without a valid token', API, 401, false, false, 1],
    ['401 while a sign-in runs', API, 401, false, true, 0],
    ['403', API, 403, false, false, 0],
    ['401 of the identity server', `${identity}/common/v2.0/token`, 401, false, false, 0],
  ])('an answer %s starts the sign-ins it should and reaches the caller', (_, url, status, valid, running, signIns) => {
    auth.hasValidToken.mockReturnValue(valid);
    auth.getloginInProgress = running;
    const failed = vi.fn();
    http.get(url).subscribe({ error: failed });
    server.expectOne(url).flush(null, { status, statusText: 'refused' });

    expect(auth.doLogin).toHaveBeenCalledTimes(signIns);
    expect(notifications.showError).toHaveBeenCalledTimes(signIns);
    expect(failed).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ status }));
  });

  // The second 401 is not caught again, since the renewal runs inside the handler of the first
  // one. It reaches the caller, and no sign-in follows because the token still counts as valid.
  it.each([
    ['works with a renewed token', 200, 'answer'],
    ['is refused all the same', 401, 'failure'],
  ])('a request refused with a token that should be good is sent once more and %s', (_, status, expected) => {
    auth.hasValidToken.mockReturnValue(true);
    const heard = vi.fn();
    http.get(API).subscribe({ next: () => heard('answer'), error: () => heard('failure') });
    server.expectOne(API).flush(null, { status: 401, statusText: 'refused' });
    expect(auth.renewToken).toHaveBeenCalledExactlyOnceWith('token');

    const again = server.expectOne(API);
    expect(again.request.headers.get('Authorization')).toBe('Bearer renewed');
    again.flush(null, { status, statusText: 'second answer' });
    expect(heard).toHaveBeenCalledExactlyOnceWith(expected);
    expect(auth.doLogin).not.toHaveBeenCalled();
  });

  it('never leaves with the token of the next user, who gets no answer to it either', () => {
    auth.hasValidToken.mockReturnValue(true);
    const [fresh, answered] = [new Subject<string>(), vi.fn()];
    const observer = { next: answered, error: answered };
    http.post(API, 'sent').subscribe(observer);
    const sent = server.expectOne(API);
    // Swapped once the first request has left, so that just the second one has to wait for its
    // token.
    auth.freshToken$ = fresh;
    http.post(API, 'waiting').subscribe(observer);

    // The session number goes from 0 to 1 while one request waits and one is under way. The
    // waiting one ends without being sent; the 401 of the other leads to a renewal, but not to a
    // second send.
    auth.session$.next(1);
    fresh.next('token of the next user');
    sent.flush(null, { status: 401, statusText: 'refused' });
    // Fails if a request is still open, which would be the waiting one or a repeat of the refused
    // one.
    server.verify();
    expect(answered).not.toHaveBeenCalled();
  });

  // Status 0 is how HttpClient reports a server out of reach. The 503 is turned into it, while the
  // 400 passes unchanged as a real refusal.
  it.each([
    ['a refusal', 400, 400],
    ['trouble', 503, 0],
  ])('the identity client hears of %s of its server as such', (_, status, heard) => {
    const url = `${identity}/common/v2.0/token`;
    const failed = vi.fn();
    http.post(url, {}).subscribe({ error: failed });
    server.expectOne(url).flush(null, { status, statusText: 'failed' });
    expect(failed.mock.lastCall![0].status).toBe(heard);
  });
});
