import { enableProdMode, LOCALE_ID } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { APP_INFOS, AppInfos } from '@lumra-app/env/app-infos';
import { AppModule } from 'app/app.module';
import { environment } from 'environments/environment';

async function getAppInfo(): Promise<AppInfos> {
  if (!Capacitor.isNativePlatform()) {
    return { isNativeApp: false, appInfo: null };
  }
  // An app that knows no more than what it was built for is better than one that does not start.
  const appInfo = await App.getInfo().catch(() => ({ id: environment.nativeAppId, name: '', build: '', version: '' }));
  return { isNativeApp: true, appInfo };
}

if (environment.production) {
  enableProdMode();
}

getAppInfo()
  .then((appInfos) =>
    platformBrowser([
      { provide: LOCALE_ID, useValue: 'de-DE' },
      { provide: APP_INFOS, useValue: appInfos },
    ]).bootstrapModule(AppModule),
  )
  .catch((error: unknown) => console.error(error));
