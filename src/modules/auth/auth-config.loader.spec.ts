/*
 * Checks which sign-in directory and return address AuthConfigLoader yields for browsers, a local
 * stage and phone apps. Each table row supplies directory settings and app info, and the one
 * resulting configuration is compared with the expected addresses.
 */
import { aadProd } from '@lumra-app/env';
import type { AppInfos } from '@lumra-app/env/app-infos';
import { firstValueFrom } from 'rxjs';
import { AuthConfigLoader } from './auth-config.loader';
import { MyAuthOptions } from './auth.variables';

describe('AuthConfigLoader', () => {
  const phone = (id: string) => ({ isNativeApp: true, appInfo: { id } }) as AppInfos;
  const local = { ...aadProd, signInHost: 'http://localhost:7000/identity' };

  // Both phone rows use the same directory settings, so the app id alone accounts for the last row
  // expecting its own tenant instead of common.
  it.each([
    [
      'a browser',
      aadProd,
      { isNativeApp: false, appInfo: null },
      'https://login.microsoftonline.com/common',
      location.origin,
    ],
    [
      'a local stage',
      local,
      { isNativeApp: false, appInfo: null },
      'http://localhost:7000/identity/common',
      location.origin,
    ],
    [
      'a phone',
      aadProd,
      phone('com.example.app'),
      'https://login.microsoftonline.com/common',
      'com.example.app://login',
    ],
    [
      "a customer's own app",
      aadProd,
      phone('com.quorvit.lumraapp'),
      'https://login.microsoftonline.com/quorvit.example',
      'com.quorvit.lumraapp://login',
    ],
  ])('signs %s in at its directory and back to its address', async (_, azureAd, appInfos, directory, redirectUrl) => {
    const options = { azureAd, tenantMappings: azureAd.tenantMappings, loginRoute: '/login' } as MyAuthOptions;
    // Takes the first emission and rejects if the stream completes without one, which fails the
    // test.
    const configs = await firstValueFrom(new AuthConfigLoader(options, appInfos).loadConfigs());

    expect(configs).toHaveLength(1);
    expect(configs[0]).toMatchObject({
      authority: `${directory}/v2.0`,
      authWellknownEndpointUrl: `${directory}/v2.0`,
      redirectUrl,
      postLogoutRedirectUri: redirectUrl,
    });
  });
});
