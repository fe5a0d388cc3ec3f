import { existsSync, readFileSync } from 'node:fs';
import type { CapacitorConfig } from '@capacitor/cli';

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
const builtStage = 'www/assets/config/app.json';
/** Only the stages on a developer's machine speak it. */
const plainHttp = existsSync(builtStage) && readFileSync(builtStage, 'utf8').includes('"http://');

/** `APP_ID` is set where the app of another stage is built. Gradle takes the id from here. */
const config: CapacitorConfig = {
  appId: process.env['APP_ID'] ?? 'com.ostwind.lumraapp.prod',
  appName: 'Halvent',
  webDir: 'www',
  server: { cleartext: plainHttp },
  android: {
    allowMixedContent: plainHttp,
    // Where the push service's project file is missing, its plugin would end the app.
    includePlugins: existsSync('android/app/google-services.json')
      ? undefined
      : Object.keys(dependencies).filter((name) => name !== '@capacitor/push-notifications'),
  },
  plugins: {
    LiveUpdate: { readyTimeout: 10_000, autoDeleteBundles: true },
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
    SplashScreen: { launchAutoHide: false },
  },
};

export default config;
