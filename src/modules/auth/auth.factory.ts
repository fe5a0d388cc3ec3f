/*
 * Picks the mobile sign-in service inside a native Capacitor app and the web one elsewhere. The
 * parameters cover the needs of both and follow the order of `deps` in the module, because Angular
 * passes them by position.
 */
import { Capacitor } from '@capacitor/core';
import { Store } from '@ngrx/store';
import { WindowRefService } from '@lumra-app/providers';
import { OidcSecurityService, PublicEventsService } from 'angular-auth-oidc-client';
import { AuthService } from './auth.service';
import { MyAuthOptions } from './auth.variables';
import { MobileAuthService } from './mobile-auth.service';
import { WebAuthService } from './web-auth.service';

export function authFactory(
  oidc: OidcSecurityService,
  store: Store,
  options: MyAuthOptions,
  windowRef: WindowRefService,
  events: PublicEventsService,
): AuthService {
  return Capacitor.isNativePlatform()
    ? new MobileAuthService(oidc, store, options, events)
    : new WebAuthService(oidc, store, windowRef, events);
}
