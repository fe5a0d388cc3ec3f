import { Injectable } from '@angular/core';

declare global {
  /** The app id that a build is made for; angular.json names it, also for the scripts that run before the app. */
  const NATIVE_APP_ID: string;
}

export interface AppConfig {
  apiUrl: string;
  wsEndpoint: string;
  appInsightsInstrumentationKey: string | null;
  appInsightsConnectionString?: string;
  themeUrl: string;
  themeType: string;
  downloadsBaseUrl: string;
}

export interface AzureAd {
  clientId: string;
  tenantId: string;
  resource: string;
  discoveryDocumentV1: string;
  clientId2: string;
  /** Directory per app id, for apps that are built for one customer. */
  tenantMappings: Record<string, string>;
  /** Scheme and host of the sign-in endpoint; only the local stages have one of their own. */
  signInHost?: string;
}

export interface Mobile {
  testModeSimulator: boolean;
  autoUpdate: boolean;
  customScheme: string;
  /** PEM text of the key that signs web bundles; without it live update stays off. */
  liveUpdatePublicKey?: string;
}

export interface Versions {
  version: string;
  name: string;
  versionDate: string;
  description: string;
  gitCommitHash: string;
  gitCommitDate: string;
  versionLong: string;
  gitTag: string;
}

export interface BuildEnvironment {
  production: boolean;
  loginRoute: string;
  homeRoute: string;
  debug: boolean;
  testMode: boolean;
  appTitle: string;
  appConfig: AppConfig;
  azureAd: AzureAd;
  version?: Versions;
  mobile: Mobile;
  nativeAppId: string;
}

/** Injectable copy of the stage record. */
@Injectable({ providedIn: 'root' })
export class EnvironmentOptions {
  appConfig!: AppConfig;
  appTitle!: string;
  azureAd!: AzureAd;
  debug!: boolean;
  homeRoute!: string;
  loginRoute!: string;
  mobile!: Mobile;
  production!: boolean;
  testMode!: boolean;
  version?: Versions;
}
