import { Signal } from '@angular/core';
import { Store } from '@ngrx/store';
import {
  AuthWellKnownEndpoints,
  EventTypes,
  LoginResponse,
  OidcSecurityService,
  PublicEventsService,
  ValidationResult,
} from 'angular-auth-oidc-client';
import { AppResetAction, StartAppAction } from '@lumra-app/appstart/actions';
import {
  BehaviorSubject,
  Observable,
  Subscription,
  catchError,
  combineLatest,
  defer,
  filter,
  finalize,
  map,
  of,
  share,
  startWith,
  switchMap,
  tap,
  throwError,
  timeout,
  withLatestFrom,
} from 'rxjs';
import * as ui from './auth.actions';
import { AuthState, getAuthState } from './auth.reducer';
import { TokenUtil } from './token-util';

/** Extra parameters of a request to the identity server. */
export type CustomParams = Record<string, string | number | boolean>;

type Login = Pick<LoginResponse, 'isAuthenticated'> & Partial<LoginResponse>;

/** After it the user gets a message and a button: the identity client itself would wait for an answer for ever. */
const SIGN_IN_LIMIT = 30_000;

/** After it a sign-out does without the identity server. */
const SIGN_OUT_LIMIT = 10_000;

/** Whose login it is, by the `sub` of the id token. Gone when they sign out. */
export const USER_KEY = 'LUMRAApp::benutzer';

/** The error of a sign-in that failed because this device's clock is wrong. */
export const CLOCK_ERROR = JSON.stringify(ValidationResult.MaxOffsetExpired);

/** The one door to sign-in. */
export abstract class AuthService {
  private readonly inProgress = new BehaviorSubject(false);
  /** Callers that hold the in-progress flag up; each can only take back its own. */
  protected readonly running = new Set<string>();
  private readonly authState: Signal<AuthState>;
  private validToken = false;
  private token: string | null = null;
  /** By this device's clock, whatever the server's says. */
  private tokenValidUntil = Infinity;
  private openings = 0;
  /** There is one from the sign-out to the next sign-in. */
  private signOut?: Subscription;
  /** The way to the sign-in page. An earlier one that ended later would break the sign-in begun there. */
  private signIn?: Subscription;
  /** The identity client's errors do not say what was wrong with an answer of its server. */
  private readonly validation$: Observable<ValidationResult | null>;
  /** Whoever wants a renewal while one runs shares it. */
  private readonly renewal$ = defer(() => this.oidc.forceRefreshSession()).pipe(share());

  readonly loginInProgress$ = this.inProgress.asObservable();
  /** Another one after each sign-out, and for another user: what was begun in one session has no place in the next. */
  readonly session$ = new BehaviorSubject(0);

  constructor(
    protected readonly oidc: OidcSecurityService,
    protected readonly store: Store,
    events: PublicEventsService,
  ) {
    this.authState = store.selectSignal(getAuthState);
    this.validation$ = events.registerForEvents().pipe(
      filter(({ type }) => type === EventTypes.NewAuthenticationResult),
      map(({ value }) => value.validationResult),
      startWith(null),
    );
    this.isAuthenticated$
      .pipe(
        tap((isAuthenticated) => {
          // A renewal that was under way at the sign-out brings the tokens back: they go once more.
          if (isAuthenticated && this.signOut) {
            this.logoffLocal();
          }
        }),
        filter((isAuthenticated) => !isAuthenticated || !this.signOut),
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
    return this.track('renewToken', this.renewal$).pipe(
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
    this.track('doforceRefreshSession', this.renewal$).subscribe({
      next: ({ isAuthenticated }) =>
        console.log('AuthService :: doforceRefreshSession isAuthenticated', isAuthenticated),
      error: () => console.warn('AuthService :: doforceRefreshSession failed'),
    });
  }

  doforceRefreshSession2(customParams?: CustomParams): Observable<LoginResponse> {
    return customParams ? this.oidc.forceRefreshSession(customParams) : this.renewal$;
  }

  logoffLocal(): void {
    this.oidc.logoffLocal();
  }

  /**
   * Ends at work or on the login screen, which tells of a failure but not of there being no login. The last one counts:
   * an earlier one that ends later must not take the user away from their work.
   */
  protected openSession(login: Observable<Login>): void {
    const opening = ++this.openings;
    login
      .pipe(
        timeout(SIGN_IN_LIMIT),
        catchError((errorMessage): Observable<Login> => of({ isAuthenticated: false, errorMessage })),
        filter(() => opening === this.openings),
        withLatestFrom(this.validation$),
      )
      .subscribe(([{ isAuthenticated, errorMessage, userData }, validation]) => {
        if (isAuthenticated) {
          this.forgetOtherUser(userData?.sub);
          this.store.dispatch(new ui.AuthLoginErfolgreichAction(false, this.getTokenExpirationDate()));
          this.store.dispatch(new StartAppAction());
          return;
        }
        this.store.dispatch(new ui.AuthCheckInProgressAction(false));
        this.store.dispatch(new ui.AuthLoginAction());
        if (validation === ValidationResult.MaxOffsetExpired) {
          this.store.dispatch(new ui.AuthLoginFehlgeschlagenAction(CLOCK_ERROR));
        } else if (errorMessage) {
          this.store.dispatch(new ui.AuthLoginFehlgeschlagenAction(JSON.stringify(errorMessage)));
        }
      });
  }

  /** A session may have ended without a sign-out. Somebody else who signs in then gets nothing of it. */
  private forgetOtherUser(user: string | undefined): void {
    const former = localStorage.getItem(USER_KEY);
    if (user && user !== former) {
      if (former) {
        this.endCalls();
        this.store.dispatch(new AppResetAction());
      }
      localStorage.setItem(USER_KEY, user);
    }
  }

  /**
   * Ends the session here at once, and at the identity server as well if that answers: nothing would lead back from its
   * error page.
   */
  protected endSession(
    open: (url: string) => void,
    revoke: (endpoints: AuthWellKnownEndpoints) => Observable<unknown> = () => of(null),
  ): void {
    this.openings++; // what is still being checked no longer counts
    this.endCalls();
    this.signOut = this.oidc
      .getEndSessionUrl()
      .pipe(
        tap(() => {
          this.logoffLocal();
          localStorage.removeItem(USER_KEY);
        }),
        switchMap((url) =>
          this.oidc.preloadAuthWellKnownDocument().pipe(
            switchMap(revoke),
            map(() => url),
            timeout(SIGN_OUT_LIMIT),
          ),
        ),
      )
      .subscribe({
        next: (url) => url && open(url),
        error: () => console.warn('AuthService :: signed out here alone'),
      });
  }

  private endCalls(): void {
    this.session$.next(this.session$.value + 1);
  }

  /** Holds the in-progress flag up until the operation ends, whichever way. */
  protected track<T>(caller: string, operation: Observable<T>): Observable<T> {
    this.setInProgress(true, caller);
    return operation.pipe(finalize(() => this.setInProgress(false, caller)));
  }

  /** Has the identity client make the address of the sign-in page and opens it. The in-progress flag stays up. */
  protected authorize(store: Store | null, customParams: CustomParams | undefined, open: (url: string) => void): void {
    this.setInProgress(true, 'doLogin');
    this.signOut?.unsubscribe();
    this.signOut = undefined;
    this.signIn?.unsubscribe();
    this.signIn = this.oidc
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
