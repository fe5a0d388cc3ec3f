import { Store } from '@ngrx/store';
import { WindowRefService } from '@lumra-app/providers';
import { OidcSecurityService } from 'angular-auth-oidc-client';
import { AuthService, CustomParams } from './auth.service';

/** Signs in and out by sending the whole page to the identity server and back. */
export class WebAuthService extends AuthService {
  constructor(
    oidc: OidcSecurityService,
    store: Store,
    private readonly windowRef: WindowRefService,
  ) {
    super(oidc, store);
  }

  doLogin(isRefresh: boolean, store: Store | null, customParams?: CustomParams): void {
    this.authorize(store, customParams, (url) => {
      this.windowRef.nativeWindow.location.assign(url);
      // The page may come back as it was left.
      this.setInProgress(false, 'doLogin');
    });
  }

  doLogout(): void {
    this.oidc.logoff().subscribe();
  }
}
