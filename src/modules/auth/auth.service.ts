import { Signal } from '@angular/core';
import { Store } from '@ngrx/store';
import { LoginResponse, OidcSecurityService } from 'angular-auth-oidc-client';
import { StartAppAction } from '@lumra-app/appstart/actions';
import {
  BehaviorSubject,
  Observable,
  catchError,
  combineLatest,
  defer,
  filter,
  finalize,
  map,
  of,
  share,
  switchMap,
  tap,
  throwError,
  timeout,
} from 'rxjs';
import * as ui from './auth.actions';
import { AuthState, getAuthState } from './auth.reducer';
import { TokenUtil } from './token-util';

/** Extra parameters of a request to the identity server. */
export type CustomParams = Record<string, string | number | boolean>;

/** After it the user gets a message and a button: the identity client itself would wait for an answer for ever. */
const SIGN_IN_LIMIT = 30_000;

/** The one door to sign-in. */
export abstract class AuthService {
  private readonly inProgress = new BehaviorSubject(false);
  /** Callers that hold the in-progress flag up; each can only take back its own. */
  private readonly running = new Set<string>();
  private readonly authState: Signal<AuthState>;
  private validToken = false;
  private token: string | null = null;
  /** By this device's clock, whatever the server's says. */
  private tokenValidUntil = Infinity;
  private openings = 0;
  private readonly renewal$ = defer(() => this.track('renewToken', this.oidc.forceRefreshSession())).pipe(share());

  readonly loginInProgress$ = this.inProgress.asObservable();

  constructor(
    protected readonly oidc: OidcSecurityService,
    protected readonly store: Store,
  ) {
    this.authState = store.selectSignal(getAuthState);
    this.isAuthenticated$
      .pipe(
        tap((isAuthenticated) => {
          const ended = this.validToken && !isAuthenticated;
          this.validToken = isAuthenticated;
          if (ended && this.authState().isLoggedIn) {
            store.dispatch(new ui.AuthLoginFehlgeschlagenAction(JSON.stringify({ message: 'The session has ended.' })));
          }
        }),
        filter(Boolean),
        switchMap(() => combineLatest([oidc.getAccessToken(), oidc.getAuthenticationResult()])),
      )
      .subscribe(([token, result]) => {
        if (token !== this.token) {
          this.token = token;
          this.tokenValidUntil = Date.now() + (result?.expires_in ?? Infinity) * 1000;
        }
        // Only a failure leaves an error in the slice: the session that seemed lost goes on.
        const { error, checkInProgress } = this.authState();
        if (error && !checkInProgress) {
          store.dispatch(new ui.AuthLoginErfolgreichAction(false, this.getTokenExpirationDate()));
        }
      });
  }

  abstract doLogin(isRefresh: boolean, store: Store | null, customParams?: CustomParams): void;

  abstract doLogout(): void;

  get getloginInProgress(): boolean {
    return this.inProgress.value;
  }

  get isAuthenticated$(): Observable<boolean> {
    return this.oidc.isAuthenticated$.pipe(map(({ isAuthenticated }) => isAuthenticated));
  }

  get accessToken(): string | null {
    return this.token;
  }

  /** The token for a request. One that has run out, as after an hour in a pocket, is renewed first. */
  get freshToken$(): Observable<string | null> {
    return defer(() => (Date.now() < this.tokenValidUntil ? of(this.token) : this.renewToken(this.token)));
  }

  /**
   * Gives a newer token than the one that is no good. All who ask meanwhile wait for the same renewal. When the server
   * refuses it, the session has ended and the old token is all there is.
   */
  renewToken(old: string | null): Observable<string | null> {
    if (!this.validToken || this.token !== old) {
      return of(this.token);
    }
    return this.renewal$.pipe(
      catchError((error: unknown) => (this.validToken ? throwError(() => error) : of(null))),
      map(() => this.token),
    );
  }

  /** Whether there is a session. Its token may have run out and wait to be renewed. */
  hasValidToken(): boolean {
    return this.validToken;
  }

  /** Null as well for a token that only the server can read. */
  getTokenExpirationDate(): Date | null {
    try {
      return new TokenUtil().getTokenExpirationDate(this.token);
    } catch {
      return null;
    }
  }

  setInProgress(value: boolean, caller: string): void {
    console.log('AuthService :: setInProgress', value, caller);
    if (value) {
      this.running.add(caller);
    } else {
      this.running.delete(caller);
    }
    this.inProgress.next(this.running.size > 0);
  }

  /** Goes on with the stored login, if there is one and it is still good. */
  startSession(): void {
    this.openSession(
      this.checkAuth(this.store).pipe(
        switchMap((check) => (check.isAuthenticated ? this.doforceRefreshSession2() : of(check))),
      ),
    );
  }

  /** Goes to work with the login that the identity client holds for good, without waiting for a check under way. */
  continueSession(): void {
    this.openSession(of({ isAuthenticated: true }));
  }

  /** Whether there is a login to go on with once the server can be reached. */
  get hasStoredLogin$(): Observable<boolean> {
    return this.oidc.isAuthenticated$.pipe(
      switchMap(() => this.oidc.getRefreshToken()),
      map(Boolean),
    );
  }

  checkAuth(store: Store | null): Observable<LoginResponse> {
    store?.dispatch(new ui.AuthCheckInProgressAction(true));
    return this.track('checkAuth', this.checkSession());
  }

  doTokenRefresh(store: Store): void {
    this.track('doTokenRefresh', this.checkSession()).subscribe({
      next: ({ isAuthenticated }) => console.log('AuthService :: doTokenRefresh isAuthenticated', isAuthenticated),
      error: (error) => store.dispatch(new ui.AuthLoginFehlgeschlagenAction(JSON.stringify(error))),
    });
  }

  doforceRefreshSession(): void {
    this.track('doforceRefreshSession', this.oidc.forceRefreshSession()).subscribe({
      next: ({ isAuthenticated }) =>
        console.log('AuthService :: doforceRefreshSession isAuthenticated', isAuthenticated),
      error: () => console.warn('AuthService :: doforceRefreshSession failed'),
    });
  }

  doforceRefreshSession2(customParams?: CustomParams): Observable<LoginResponse> {
    return this.oidc.forceRefreshSession(customParams);
  }

  logoffLocal(): void {
    this.oidc.logoffLocal();
  }

  /**
   * Ends at work or on the login screen, which tells of a failure but not of there being no login. The last one counts:
   * an earlier one that ends later must not take the user away from their work.
   */
  protected openSession(login: Observable<Pick<LoginResponse, 'isAuthenticated' | 'errorMessage'>>): void {
    const opening = ++this.openings;
    login
      .pipe(
        timeout(SIGN_IN_LIMIT),
        catchError((errorMessage) => of({ isAuthenticated: false, errorMessage })),
        filter(() => opening === this.openings),
      )
      .subscribe(({ isAuthenticated, errorMessage }) => {
        if (isAuthenticated) {
          this.store.dispatch(new ui.AuthLoginErfolgreichAction(false, this.getTokenExpirationDate()));
          this.store.dispatch(new StartAppAction());
          return;
        }
        this.store.dispatch(new ui.AuthCheckInProgressAction(false));
        this.store.dispatch(new ui.AuthLoginAction());
        if (errorMessage) {
          this.store.dispatch(new ui.AuthLoginFehlgeschlagenAction(JSON.stringify(errorMessage)));
        }
      });
  }

  /** Holds the in-progress flag up until the operation ends, whichever way. */
  protected track<T>(caller: string, operation: Observable<T>): Observable<T> {
    this.setInProgress(true, caller);
    return operation.pipe(finalize(() => this.setInProgress(false, caller)));
  }

  /** Has the identity client make the address of the sign-in page and opens it. The in-progress flag stays up. */
  protected authorize(store: Store | null, customParams: CustomParams | undefined, open: (url: string) => void): void {
    this.setInProgress(true, 'doLogin');
    this.oidc
      .preloadAuthWellKnownDocument()
      .pipe(switchMap(() => this.oidc.getAuthorizeUrl(customParams)))
      .subscribe({
        next: (url) => open(url!),
        error: (error) => {
          this.setInProgress(false, 'doLogin');
          store?.dispatch(new ui.AuthLoginFehlgeschlagenAction(JSON.stringify(error)));
        },
      });
  }

  /**
   * Asks the identity server only when there is a session to renew. The client would ask in any case, which keeps a
   * signed-out user waiting and, when the app comes back from the sign-in page, clears the sign-in being completed.
   */
  private checkSession(): Observable<LoginResponse> {
    return this.oidc
      .getRefreshToken()
      .pipe(switchMap((token) => (token ? this.oidc.checkAuthIncludingServer() : this.oidc.checkAuth())));
  }
}
