import { App } from '@capacitor/app';
import { Browser } from '@capacitor/browser';
import { Capacitor } from '@capacitor/core';
import { Store } from '@ngrx/store';
import { OidcSecurityService, PublicEventsService } from 'angular-auth-oidc-client';
import { catchError, filter, forkJoin, of } from 'rxjs';
import { AuthService, CustomParams } from './auth.service';
import { MyAuthOptions } from './auth.variables';

const COMPLETION = 'AppUrlOpen Handler';

/** Signs in and out on pages in the in-app browser; they come back through the app's own address. */
export class MobileAuthService extends AuthService {
  constructor(
    oidc: OidcSecurityService,
    store: Store,
    private readonly options: MyAuthOptions,
    events: PublicEventsService,
  ) {
    super(oidc, store, events);
    void App.addListener('appUrlOpen', ({ url }) => this.completeLogin(url));
    void Browser.addListener('browserFinished', () => this.setInProgress(false, 'doLogin'));
    // Android clears the page away without a word when the user comes back by the app's icon. An iPhone's stays open.
    if (Capacitor.getPlatform() === 'android') {
      void App.addListener('appStateChange', ({ isActive }) => isActive && this.setInProgress(false, 'doLogin'));
    }
  }

  doLogin(isRefresh: boolean, store: Store | null, customParams?: CustomParams): void {
    this.authorize(store, customParams, (url) => this.openBrowser(url));
  }

  doLogout(): void {
    forkJoin([this.oidc.getRefreshToken(), this.oidc.getAccessToken()]).subscribe(([refreshToken, accessToken]) =>
      this.endSession(
        (url) => this.openBrowser(url),
        ({ revocationEndpoint }) =>
          revocationEndpoint && refreshToken
            ? // Servers refuse to revoke some tokens. The user signs out all the same.
              forkJoin([
                this.oidc.revokeRefreshToken(refreshToken).pipe(catchError(() => of(null))),
                this.oidc.revokeAccessToken(accessToken).pipe(catchError(() => of(null))),
              ])
            : of(null),
      ),
    );
  }

  /** Android may end the app behind the sign-in page. Then the way back from there starts it, and that sign-in counts. */
  override startSession(): void {
    if (!this.running.has(COMPLETION)) {
      super.startSession();
    }
  }

  /** Any web page can open the app like this. It has no say while there is a session. */
  private completeLogin(url: string): void {
    if (!url.includes(this.options.loginRoute)) {
      return;
    }
    this.oidc
      .getRefreshToken()
      .pipe(filter((refreshToken) => !refreshToken && !this.hasValidToken()))
      .subscribe(() => {
        Browser.close().catch(() => undefined);
        const completion = this.track(COMPLETION, this.oidc.checkAuth(url));
        this.setInProgress(false, 'doLogin');
        this.openSession(completion);
      });
  }

  private openBrowser(url: string): void {
    Browser.open({ url, presentationStyle: 'popover' }).then(
      () => console.log('AuthService :: in-app browser opened'),
      () => {
        console.warn('AuthService :: in-app browser did not open');
        this.setInProgress(false, 'doLogin');
      },
    );
  }
}
