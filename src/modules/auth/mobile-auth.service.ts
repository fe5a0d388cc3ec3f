import { App } from '@capacitor/app';
import { Browser } from '@capacitor/browser';
import { Capacitor } from '@capacitor/core';
import { Store } from '@ngrx/store';
import { OidcSecurityService } from 'angular-auth-oidc-client';
import { catchError, finalize } from 'rxjs';
import { AuthService, CustomParams } from './auth.service';
import { MyAuthOptions } from './auth.variables';

/** Signs in and out on pages in the in-app browser; they come back through the app's own address. */
export class MobileAuthService extends AuthService {
  constructor(
    oidc: OidcSecurityService,
    store: Store,
    private readonly options: MyAuthOptions,
  ) {
    super(oidc, store);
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
    const page = { urlHandler: (url: string) => this.openBrowser(url) };
    this.oidc
      .logoffAndRevokeTokens(undefined, page)
      .pipe(
        // Servers refuse to revoke some tokens, and there may be no connection. The user signs out all the same.
        catchError(() => this.oidc.logoff(undefined, page)),
        finalize(() => this.logoffLocal()),
      )
      .subscribe();
  }

  private completeLogin(url: string): void {
    if (!url.includes(this.options.loginRoute)) {
      return;
    }
    Browser.close().catch(() => undefined);
    const completion = this.track('AppUrlOpen Handler', this.oidc.checkAuth(url));
    this.setInProgress(false, 'doLogin');
    this.openSession(completion);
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
