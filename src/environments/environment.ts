/*
 * Gathers the settings of the local stage, combining the localhost app configuration with the DEV
 * directory and mobile settings. The sign-in host is overridden in a copy, which leaves the shared
 * aadDev object unchanged.
 */
import { appConfigLocalHost, aadDev, mobileDev, versions } from '@lumra-app/env';
import { BuildEnvironment } from '@lumra-app/env/model';

export const environment: BuildEnvironment = {
  production: false,
  loginRoute: '/login',
  homeRoute: '/veranstaltung',
  debug: false,
  testMode: false,
  appTitle: 'LOKAL',
  appConfig: appConfigLocalHost,
  // The local stage signs in by itself.
  azureAd: { ...aadDev, signInHost: `${appConfigLocalHost.apiUrl}/identity` },
  version: versions,
  mobile: mobileDev,
  nativeAppId: NATIVE_APP_ID,
};
