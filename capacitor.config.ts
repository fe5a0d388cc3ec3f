import type { CapacitorConfig } from '@capacitor/cli';

/** The stage's app id comes from the build: APP_ID=com.halvent.lumraapp.stag npx cap sync */
const config: CapacitorConfig = {
  appId: process.env['APP_ID'] ?? 'com.ostwind.lumraapp.prod',
  appName: 'Halvent',
  webDir: 'www',
  plugins: {
    LiveUpdate: { readyTimeout: 10_000, autoDeleteBundles: true },
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
    SplashScreen: { launchAutoHide: false },
  },
};

export default config;
