import type { AppInfos } from '@lumra-app/env/app-infos';
import { LogLevel, OpenIdConfiguration, StsConfigLoader } from 'angular-auth-oidc-client';
import { Observable, of } from 'rxjs';
import { MyAuthOptions, signInHost } from './auth.variables';

/** Configures the identity client for the stage and the platform. */
export class AuthConfigLoader implements StsConfigLoader {
  constructor(
    private readonly options: MyAuthOptions,
    private readonly appInfos: AppInfos,
  ) {}

  loadConfigs(): Observable<OpenIdConfiguration[]> {
    const { azureAd, tenantMappings, loginRoute, apiUrl, debug } = this.options;
    console.log('AuthConfigLoader :: loadConfigs', this.options, location.origin);

    let directory = azureAd.tenantId;
    let redirectUrl = location.origin;
    if (this.appInfos.isNativeApp) {
      const appId = this.appInfos.appInfo!.id;
      redirectUrl = `${appId}:/${loginRoute}`;
      directory = tenantMappings[appId] ?? directory;
      console.log('AuthConfigLoader :: app id and directory', appId, directory);
    }
    const authority = `${signInHost(azureAd)}/${directory}/v2.0`;

    return of([
      {
        configId: 'aad-5',
        authority,
        authWellknownEndpointUrl: authority,
        redirectUrl,
        postLogoutRedirectUri: redirectUrl,
        unauthorizedRoute: redirectUrl,
        clientId: azureAd.clientId2,
        scope: `openid profile offline_access ${azureAd.resource}/user_impersonation`,
        responseType: 'code',
        autoUserInfo: false,
        logLevel: debug ? LogLevel.Debug : LogLevel.Warn,
        silentRenew: true,
        useRefreshToken: true,
        // Without it a renewal that overlaps another one can spend the same token twice, which ends the session at servers
        // that change it with each use, and the one that follows a check with the server waits in vain.
        useRefreshTokenLock: true,
        renewTimeBeforeTokenExpiresInSeconds: 300,
        // How often the client looks at the tokens. A look no longer waits for a renewal that still runs; one that reached
        // its own limit of 20 s would end all later looks.
        tokenRefreshInSeconds: 15,
        triggerAuthorizationResultEvent: true,
        disableRefreshIdTokenAuthTimeValidation: true,
        ignoreNonceAfterRefresh: true,
        issValidationOff: true,
        // For the directory "common" the server names an issuer that is only a pattern.
        strictIssuerValidationOnWellKnownRetrievalOff: true,
        maxIdTokenIatOffsetAllowedInSeconds: 600,
        customParamsAuthRequest: { prompt: 'select_account' },
        secureRoutes: [apiUrl],
      },
    ]);
  }
}
