/**
 * A phone around the app. The page gets the bridge that Capacitor's shell puts into the web view; its calls come out here
 * and are answered as the plugins' native code answers them, refusals included.
 *
 *     test.use({ phoneOptions: { platform: 'ios' } });
 *     test('…', async ({ phone }) => { await phone.start(); await phone.page.getByRole(…).click(); });
 */
import { existsSync, readFileSync } from 'node:fs';
import type { BrowserContext, BrowserContextOptions, Page } from '@playwright/test';
import config from '../capacitor.config.ts';
import { appFile } from '../local-stage/files.ts';
import type { Stage } from '../local-stage/stage.ts';
import { appFolder } from './app.ts';
import { expect, foto, test as base } from './journey.ts';

type Platform = 'android' | 'ios';

interface PhoneOptions {
  platform?: Platform;
  /** Android: the app was built with the push service's project file, which does not lie in this repository. */
  push?: boolean;
}

export const test = base.extend<{ phone: Phone; phoneOptions: PhoneOptions }>({
  phoneOptions: [{}, { option: true }],
  phone: async ({ newContext, stage, phoneOptions }, use) => {
    await use(new Phone(newContext, stage, phoneOptions));
    globalThis.Date = RealDate;
  },
});
export { expect };

/** The shell serves the app here. An iPhone's own address, capacitor://localhost, is none that this browser can open. */
const origin = 'https://localhost';
const read = (path: string) => readFileSync(new URL(`../${path}`, import.meta.url), 'utf8');

/** Where each shell keeps its script, and how a page reaches the native side. */
const shells = {
  android: {
    bridge: 'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js',
    channel: 'androidBridge = { postMessage: phone }',
    userAgent:
      'Mozilla/5.0 (Linux; Android 16; Pixel 8; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/147.0.0.0 Mobile Safari/537.36',
  },
  ios: {
    bridge: 'node_modules/@capacitor/ios/Capacitor/Capacitor/assets/native-bridge.js',
    channel: 'webkit = { messageHandlers: { bridge: { postMessage: (call) => phone(JSON.stringify(call)) } } }',
    userAgent:
      'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
  },
};

/** A call from the page to a plugin. */
interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: object;
}

/** Puts a page or this process, and with it the stage, ahead of time. */
function moveClock(milliseconds: number): void {
  const RealDate = Date;
  const later = () => RealDate.now() + milliseconds;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, time) => Reflect.construct(RealDate, time.length ? time : [later()]),
    get: (_, name) => (name === 'now' ? later : Reflect.get(RealDate, name)),
  });
}

const RealDate = Date;

export class Phone {
  /** The app's web view. */
  page!: Page;
  /** Whether the app is in front. */
  active = false;
  /** Covers the app until the app takes it away. */
  splash = true;
  /** Lies over the app in the in-app browser. */
  signInPage: Page | undefined;
  /** How many pages the in-app browser has shown and closed again, at sign-ins and at sign-outs. */
  closedPages = 0;
  /** Android: the system ends the app behind the camera or the sign-in page. The next start hands over what they gave. */
  shortOfMemory = false;
  /** Whether push messages reach the phone. */
  hearsPush = false;
  /** Folder and name of each file in the app's cache. */
  cache: string[] = [];

  private readonly newContext: (options?: BrowserContextOptions) => Promise<BrowserContext>;
  private readonly stage: Stage;
  private readonly platform: Platform;
  private readonly push: boolean;
  private app: BrowserContext | undefined;
  private listeners: { event: string; callbackId: string }[] = [];
  /** What came for an app that had been ended; the native side keeps it until somebody listens. */
  private readonly retained = new Map<string, object>();
  private connection = { connected: true, connectionType: 'wifi' };

  constructor(newContext: Phone['newContext'], stage: Stage, { platform = 'android', push }: PhoneOptions) {
    this.newContext = newContext;
    this.stage = stage;
    this.platform = platform;
    this.push = push ?? (platform === 'ios' || existsSync('android/app/google-services.json'));
  }

  /** A tap on the app's icon while the app does not run. */
  async start(): Promise<void> {
    this.app ??= await this.install();
    this.splash = true;
    this.page = await this.app.newPage();
    this.active = true;
    await this.page.goto(origin, { waitUntil: 'commit' });
  }

  private async install(): Promise<BrowserContext> {
    const { bridge, channel, userAgent } = shells[this.platform];
    const context = await this.newContext({ userAgent });
    // A desktop browser guards its own machine's addresses from pages; the local stage has one.
    await context.grantPermissions(['local-network-access']);
    await context.exposeBinding('phone', ({ page }, message: string) => this.receive(page, message));
    await context.addInitScript({
      content: `if (window === top && location.origin === '${origin}') {
        phone('page started');
        window.${channel};
        window.Capacitor = { DEBUG: false, isLoggingEnabled: false };
        ${read(bridge)}
        window.Capacitor.PluginHeaders = ${JSON.stringify(this.pluginHeaders())};
      }`,
    });
    await context.route(`${origin}/**`, async (route) => {
      const file = await appFile(appFolder(), new URL(route.request().url()).pathname, this.stage.url).catch(
        () => null,
      );
      await route.fulfill(file ? { contentType: file.type, body: Buffer.from(file.bytes) } : { status: 404 });
    });
    return context;
  }

  /** The plugins that the app is built with. */
  private pluginHeaders() {
    const built = config[this.platform]?.includePlugins;
    const hasPush = this.push || !built || built.includes('@capacitor/push-notifications');
    const calls = Object.keys(this.answers).map((name) => name.split('.'));
    return [...new Set(calls.map(([plugin]) => plugin))]
      .filter((name) => name !== 'PushNotifications' || hasPush)
      .map((name) => ({
        name,
        methods: [
          { name: 'addListener' },
          { name: 'removeListener' },
          ...calls.filter(([plugin]) => plugin === name).map(([, method]) => ({ name: method, rtype: 'promise' })),
        ],
      }));
  }

  // ------------------------------------------------------------------------------------------------- what a user does

  /** Waits for the sign-in page in the in-app browser. */
  async signInOpened(): Promise<Page> {
    await expect.poll(() => this.signInPage, 'the in-app browser opens').toBeTruthy();
    return this.signInPage!;
  }

  /** Android: a tap on the icon of the running app. The system clears the in-app browser away and tells nobody. */
  tapIcon(): void {
    this.signInPage = undefined;
    this.setActive(true);
  }

  /** Follows an address of the app's own scheme, as any web page or QR code may hold one. */
  async openAddress(url: string): Promise<void> {
    if (this.page.isClosed()) {
      this.retained.set('App.appUrlOpen', { url });
      await this.start();
    } else {
      this.notify('App.appUrlOpen', { url });
      this.setActive(true);
    }
  }

  /** Android's back button or gesture. */
  async back(): Promise<void> {
    expect(this.listeners).toContainEqual(expect.objectContaining({ event: 'App.backButton' }));
    await this.page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  }

  /** The phone finds another network, or none. A Wi-Fi can be there and lead nowhere that the system knows of. */
  connect(connectionType: 'wifi' | 'cellular' | 'none', connected = connectionType !== 'none'): void {
    this.connection = { connected, connectionType };
    this.notify('Network.networkStatusChange', this.connection);
  }

  /** The phone lies in a pocket for so long, without any timer of the page running, and is taken out again. */
  async sleep(minutes: number): Promise<void> {
    this.setActive(false);
    moveClock(minutes * 60_000);
    await this.page.evaluate(moveClock, minutes * 60_000);
    this.setActive(true);
  }

  private setActive(isActive: boolean): void {
    if (this.active !== isActive) {
      this.active = isActive;
      this.notify('App.appStateChange', { isActive });
    }
  }

  // --------------------------------------------------------------------------------------------------------- the bridge

  private async receive(page: Page, message: string): Promise<void> {
    if (message === 'page started') {
      this.listeners = [];
      return;
    }
    const { callbackId, pluginId, methodName, options } = JSON.parse(message) as Call;
    if (methodName === 'addListener') {
      const event = `${pluginId}.${(options as { eventName: string }).eventName}`;
      this.listeners.push({ event, callbackId });
      const data = this.retained.get(event);
      if (data && this.retained.delete(event)) {
        this.notify(event, data);
      }
    } else if (methodName === 'removeListener') {
      const { callbackId } = options as Call;
      this.listeners = this.listeners.filter((each) => each.callbackId !== callbackId);
    } else if (pluginId && pluginId !== 'Console') {
      const answer = { callbackId, pluginId, methodName };
      try {
        const data = await this.answers[`${pluginId}.${methodName}`](options as never);
        this.send(page, { ...answer, success: true, data });
      } catch (error) {
        this.send(page, { ...answer, success: false, error: { message: (error as Error).message } });
      }
    }
  }

  private send(page: Page, result: object): void {
    // A page that is gone hears nothing, like the real one.
    page.evaluate((data) => (window as never as Shell).Capacitor.fromNative(data), result).catch(() => undefined);
  }

  private notify(event: string, data: object): void {
    for (const { callbackId } of this.listeners.filter((each) => each.event === event)) {
      this.send(this.page, { callbackId, save: true, success: true, data });
    }
  }

  // -------------------------------------------------------------------------------------------------------- the plugins

  private readonly answers: Record<string, (options: never) => unknown> = {
    'App.getInfo': () => ({ id: config.appId, name: config.appName, build: '1', version: '1.0.0' }),
    'App.minimizeApp': () => this.setActive(false),

    'Browser.open': async ({ url }: { url: string }) => {
      // It shares no cookies with the app.
      const page = await (await this.newContext()).newPage();
      page.on('request', (request) => {
        if (request.url().startsWith(`${config.appId}:`)) {
          void this.openAddress(request.url());
        }
      });
      this.signInPage = page;
      void page.goto(url).catch(() => undefined);
      // On an iPhone the page is a part of the app.
      this.setActive(this.platform === 'ios');
      if (this.shortOfMemory) {
        await this.page.close();
      }
    },
    'Browser.close': () => {
      this.signInPage = undefined;
      this.closedPages += 1;
    },

    'Camera.getPhoto': async () => {
      if (this.platform === 'ios') {
        for (const key of [
          'NSPhotoLibraryAddUsageDescription',
          'NSPhotoLibraryUsageDescription',
          'NSCameraUsageDescription',
        ]) {
          if (!read('ios/App/App/Info.plist').includes(`<key>${key}</key>`)) {
            throw new Error(`You are missing ${key} in your Info.plist file. Camera will not function without it.`);
          }
        }
      }
      this.setActive(this.platform === 'ios');
      const data = { format: 'jpeg', dataUrl: `data:image/jpeg;base64,${foto.buffer.toString('base64')}` };
      if (this.shortOfMemory) {
        this.retained.set('App.appRestoredResult', { pluginId: 'Camera', methodName: 'getPhoto', success: true, data });
        await this.page.close();
      }
      this.setActive(true);
      return data;
    },

    // An iPhone answers when its user closes the viewer.
    'FileOpener.open': () => (this.platform === 'ios' ? new Promise(() => undefined) : undefined),
    'Filesystem.writeFile': ({ path }: { path: string }) => {
      this.cache.push(path);
      return { uri: `file:///cache/${path}` };
    },
    'Filesystem.rmdir': ({ path }: { path: string }) => {
      this.cache = this.cache.filter((file) => !file.startsWith(`${path}/`));
    },

    'LiveUpdate.ready': () => undefined,
    'Network.getStatus': () => this.connection,

    'PushNotifications.checkPermissions': () => ({ receive: 'prompt' }),
    'PushNotifications.requestPermissions': () => ({ receive: 'granted' }),
    'PushNotifications.register': async () => {
      if (!this.push) {
        await this.page.close(); // "Default FirebaseApp is not initialized in this process"
      }
      this.hearsPush = true;
      // Android's push service reports a new token by itself as well.
      for (let reports = this.platform === 'android' ? 2 : 1; reports; reports--) {
        this.notify('PushNotifications.registration', { value: 'push-token' });
      }
    },
    'PushNotifications.unregister': () => void (this.hearsPush = false),

    'SplashScreen.hide': () => void (this.splash = false),
    'StatusBar.setStyle': () => undefined,
    'StatusBar.setOverlaysWebView': () => undefined,
    'SystemBars.setStyle': () => undefined,
  };
}

interface Shell {
  Capacitor: { fromNative(result: object): void };
}
