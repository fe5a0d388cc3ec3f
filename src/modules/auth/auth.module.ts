/*
 * Wires sign-in into the application. The module itself brings the interceptors, the guards and
 * the store feature, while `forRoot` adds what depends on the settings: the identity client, its
 * storage and the AuthService. The settings travel from MY_AUTH_CONFIG through
 * `provideMyAuthOptions` into MyAuthOptions, which the config loader and `authFactory` both
 * receive.
 */
import { HTTP_INTERCEPTORS } from '@angular/common/http';
import { ModuleWithProviders, NgModule, inject } from '@angular/core';
import { APP_INFOS, AppInfos } from '@lumra-app/env/app-infos';
import { WindowRefService } from '@lumra-app/providers';
import { Store, StoreModule } from '@ngrx/store';
import {
  AbstractSecurityStorage,
  EventTypes,
  OidcSecurityService,
  PublicEventsService,
  StsConfigLoader,
  provideAuth,
} from 'angular-auth-oidc-client';
import { AuthConfigLoader } from './auth-config.loader';
import { authFactory } from './auth.factory';
import {
  IdentityServerInterceptor,
  Login401Interceptor,
  MyAuthInterceptor,
  SessionInterceptor,
} from './auth.interceptor';
import { IsAuthenticatedGuard } from './auth.isAuthenticatedGuard';
import { LogGuard } from './auth.logGuard';
import { reducers } from './auth.reducer';
import { AuthService } from './auth.service';
import { MY_AUTH_CONFIG, MyAuthOptions } from './auth.variables';
import { LocalStorageStorageService } from './local-storage-storage.service';

/**
 * Copies field by field into a real MyAuthOptions instance, so an option that is not listed here
 * gets lost on the way. Without a config the instance stays as its class creates it.
 */
export function provideMyAuthOptions(config?: MyAuthOptions | null): MyAuthOptions {
  const options = new MyAuthOptions();
  if (config) {
    options.azureAd = config.azureAd;
    options.debug = config.debug;
    options.loginRoute = config.loginRoute;
    options.homeRoute = config.homeRoute;
    options.type = config.type;
    options.tenantMappings = config.tenantMappings;
    options.apiUrl = config.apiUrl;
  }
  console.log('provideMyAuthOptions', JSON.stringify(options));
  return options;
}

/**
 * Requests pass the interceptors in this order, answers in reverse. SessionInterceptor has to come
 * before MyAuthInterceptor: it waits for a good token, which the other one then reads.
 * Login401Interceptor sees a 401 first, but leaves it alone while the token is valid, so that
 * SessionInterceptor can renew and repeat.
 */
@NgModule({
  imports: [StoreModule.forFeature('Auth', reducers)],
  providers: [
    { provide: HTTP_INTERCEPTORS, useClass: SessionInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: MyAuthInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: Login401Interceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: IdentityServerInterceptor, multi: true },
    IsAuthenticatedGuard,
    LogGuard,
  ],
})
export class AuthModule {
  constructor() {
    // The values of the events hold tokens and user data.
    inject(PublicEventsService)
      .registerForEvents()
      .subscribe(({ type }) => console.log('AuthModule :: event', EventTypes[type]));
  }

  /**
   * The storage is provided after `provideAuth` because the last provider of a token wins: placed
   * before, it would give way to the client's default session storage.
   */
  static forRoot(config: MyAuthOptions): ModuleWithProviders<AuthModule> {
    return {
      ngModule: AuthModule,
      providers: [
        provideAuth({
          loader: {
            provide: StsConfigLoader,
            useFactory: (options: MyAuthOptions, appInfos: AppInfos) => new AuthConfigLoader(options, appInfos),
            deps: [MyAuthOptions, APP_INFOS],
          },
        }),
        { provide: AbstractSecurityStorage, useClass: LocalStorageStorageService },
        { provide: MY_AUTH_CONFIG, useValue: config },
        { provide: MyAuthOptions, useFactory: provideMyAuthOptions, deps: [MY_AUTH_CONFIG] },
        {
          provide: AuthService,
          useFactory: authFactory,
          deps: [OidcSecurityService, Store, MyAuthOptions, WindowRefService, PublicEventsService],
        },
      ],
    };
  }
}
