/*
 * Declares an injection token for a native flag and nullable app details.
 */
import { InjectionToken } from '@angular/core';
import type { AppInfo } from '@capacitor/app';

export interface AppInfos {
  isNativeApp: boolean;
  appInfo: AppInfo | null;
}

export const APP_INFOS = new InjectionToken<AppInfos>('app.infos');
