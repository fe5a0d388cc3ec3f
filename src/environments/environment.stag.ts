/*
 * Gathers the settings of the STAG stage. It sets production to true as PROD does, so appTitle
 * tells the two apart.
 */
import { appConfigStag, aadStag, mobileStag, versions } from '@lumra-app/env';
import { BuildEnvironment } from '@lumra-app/env/model';

export const environment: BuildEnvironment = {
  production: true,
  loginRoute: '/login',
  homeRoute: '/veranstaltung',
  debug: false,
  testMode: false,
  appTitle: 'STAG',
  appConfig: appConfigStag,
  azureAd: aadStag,
  version: versions,
  mobile: mobileStag,
  nativeAppId: NATIVE_APP_ID,
};
