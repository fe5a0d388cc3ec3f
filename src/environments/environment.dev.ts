/*
 * Gathers the settings of the DEV stage into one BuildEnvironment. It shares its directory and
 * mobile settings with the local stage.
 */
import { appConfigDev, aadDev, mobileDev, versions } from '@lumra-app/env';
import { BuildEnvironment } from '@lumra-app/env/model';

export const environment: BuildEnvironment = {
  production: false,
  loginRoute: '/login',
  homeRoute: '/veranstaltung',
  debug: false,
  testMode: false,
  appTitle: 'DEV',
  appConfig: appConfigDev,
  azureAd: aadDev,
  version: versions,
  mobile: mobileDev,
  nativeAppId: NATIVE_APP_ID,
};
