import { Store } from '@ngrx/store';
import { WindowRefService } from '@lumra-app/providers';
import { OidcSecurityService, PublicEventsService } from 'angular-auth-oidc-client';
import { AuthService, CustomParams, USER_KEY } from './auth.service';

/** Signs in and out by sending the whole page to the identity server and back. */
export class WebAuthService extends AuthService {
  constructor(
    oidc: OidcSecurityService,
    store: Store,
    private readonly windowRef: WindowRefService,
    events: PublicEventsService,
  ) {
    super(oidc, store, events);
    // Signed out in another tab, or somebody else signed in there: this one starts anew with what is left.
    windowRef.nativeWindow.addEventListener('storage', ({ key, oldValue }) => {
      if (key === USER_KEY && oldValue) {
        windowRef.nativeWindow.location.reload();
      }
    });
  }

  doLogin(isRefresh: boolean, store: Store | null, customParams?: CustomParams): void {
    this.authorize(store, customParams, (url) => {
      this.windowRef.nativeWindow.location.assign(url);
      // The page may come back as it was left.
      this.setInProgress(false, 'doLogin');
    });
  }

  doLogout(): void {
    this.endSession((url) => this.windowRef.nativeWindow.location.assign(url));
  }
}
