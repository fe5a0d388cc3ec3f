import { InjectionToken } from '@angular/core';
import type { AzureAd } from '@lumra-app/env/model';

export enum AuthTypes {
  aad1 = 'AzureAdV1',
  aad2 = 'AzureAdV2',
}

/** What sign-in needs to know of the stage. */
export class MyAuthOptions {
  azureAd!: AzureAd;
  debug!: boolean;
  loginRoute!: string;
  homeRoute!: string;
  type!: AuthTypes;
  tenantMappings!: Record<string, string>;
  apiUrl!: string;
}

export const MY_AUTH_CONFIG = new InjectionToken<MyAuthOptions>('My Auth Configuration');

/** Scheme and host of the sign-in endpoint: the stage's own, else the public cloud's. */
export function signInHost(azureAd?: AzureAd): string {
  return azureAd?.signInHost ?? 'https://login.microsoftonline.com';
}
