import { InjectionToken } from '@angular/core';

/** Address of the hub; the same for every tenant. */
export const WS_PATH = new InjectionToken<string>('wsPath');

/** Loads the hub client, which no first screen needs. */
export const HUB_CLIENT = new InjectionToken('hubClient', {
  providedIn: 'root',
  factory: () => () => import('@microsoft/signalr'),
});
