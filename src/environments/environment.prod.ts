/*
 * Gathers the settings of the PROD stage into one BuildEnvironment. Its production flag makes
 * main.ts call enableProdMode before bootstrapping.
 */
import { appConfigProd, aadProd, mobileProd, versions } from '@lumra-app/env';
import { BuildEnvironment } from '@lumra-app/env/model';

export const environment: BuildEnvironment = {
  production: true,
  loginRoute: '/login',
  homeRoute: '/veranstaltung',
  debug: false,
  testMode: false,
  appTitle: 'PROD',
  appConfig: appConfigProd,
  azureAd: aadProd,
  version: versions,
  mobile: mobileProd,
  nativeAppId: NATIVE_APP_ID,
};
