/*
 * Runs the real pre-boot scripts from the assets folder against the test page and checks the body
 * class, the linked style sheet and local storage. Before each test the page and storage are
 * reset, fetch is replaced by a table of answers, and the origin mapping is run, since the loader
 * needs it to find a brand. A test then fills answers and storage and calls start, which runs the
 * loader and waits for it.
 */
import { readFileSync } from 'node:fs';
import { defaultSettings, ThemeSettings } from './model';
import {
  localstorageKeyAppId,
  localstorageKeyThemes,
  localstorageKeyThemesDefault,
  localstorageKeyThemeSettings,
  localstorageKeyThemesUserSettings,
} from './storage-keys';

/**
 * The indirect call evaluates the script in the global scope, much as a script tag would, instead
 * of inside this module. The path is relative to the working directory, so the tests have to start
 * in the folder that contains src.
 */
const run = (script: string) => (0, eval)(readFileSync(`src/assets/preboot/${script}.js`, 'utf8'));
/**
 * The variants inherit the club "Halvent" from the built-in one, which is why the stored choices
 * below use that key.
 */
const variant = (value: string, more: Partial<ThemeSettings> = {}) => ({ ...defaultSettings, value, ...more });
/**
 * Two variants are marked as default on purpose: theme-c wins over theme-b because the last one
 * counts.
 */
const names = [variant('theme-a'), variant('theme-b', { isDefault: true }), variant('theme-c', { isDefault: true })];

describe('Pre-boot theme loader', () => {
  const answers = new Map<string, unknown>();
  const requests: string[] = [];

  async function start(stored: Record<string, unknown> = {}): Promise<void> {
    for (const [key, value] of Object.entries(stored)) {
      localStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
    }
    run('theme-loader');
    // The stubbed answers settle in microtasks, so one timer turn is enough for the loader's whole
    // chain of requests to finish.
    await new Promise((resolve) => setTimeout(resolve));
  }

  beforeEach(() => {
    localStorage.clear();
    document.head.innerHTML = '';
    // Two of these classes are not themes. "some-theme-like" merely contains the word, and must
    // stay when the loader removes the old theme class.
    document.body.className = 'theme-lumra-hell some-theme-like keyboard-open';
    answers.clear();
    requests.length = 0;
    vi.stubGlobal('fetch', async (url: string) => {
      // Cuts off a trailing "?" with digits, so answers and requests can be compared by plain
      // path. A path without an entry in answers gets a 404.
      const path = url.replace(/\?\d+$/, '');
      requests.push(path);
      return { status: answers.has(path) ? 200 : 404, json: async () => answers.get(path) };
    });
    run('origin-mapping');
  });

  afterEach(() => vi.unstubAllGlobals());

  it.each([
    ['the choice for the club', { usersetting: { Halvent: 'theme-a' }, names }, 'theme-a'],
    ['the last default when the choice is gone', { usersetting: { Halvent: 'theme-x' }, names }, 'theme-c'],
    ['the first one without a default', { names: [variant('theme-a'), variant('theme-d')] }, 'theme-a'],
    ['the built-in one from an empty list', { names: [] }, 'theme-lumra-hell'],
  ])('takes %s and leaves one theme class', async (_, { names, ...stored }, expected) => {
    await start({
      [localstorageKeyThemes]: { names },
      ...('usersetting' in stored && { [localstorageKeyThemesUserSettings]: stored.usersetting }),
    });
    // The full string is compared: the former theme class is gone, the others keep their order and
    // the new one stands at the end.
    expect(document.body.className).toBe(`some-theme-like keyboard-open ${expected}`);
  });

  it('loads the own theme of the app at the first start', async () => {
    const themes = { files: ['theme.hell.css'], names };
    answers.set('assets/mandanten/default/themes.json', themes);

    // Leftover theme files in local storage have to go. Of these two entries none remains, and the
    // length of 2 below is the list plus its default copy.
    await start({ 'LUMRAApp::Theme::File::a': 'old', 'LUMRAApp::Theme::File::b': 'old' });

    expect(document.body.className).toContain('theme-c');
    expect(document.querySelector('link')!.getAttribute('href')).toBe('assets/mandanten/default/theme.hell.css');
    expect(localStorage.getItem(localstorageKeyThemesDefault)).toBe(localStorage.getItem(localstorageKeyThemes));
    expect(localStorage).toHaveLength(2);
  });

  describe('in the app of a brand', () => {
    const brand = 'https://files.example/themes/skb/2021';

    beforeEach(() => {
      // The origin mapping turns this app id into the code "skb", which becomes the folder of the
      // brand's requests.
      localStorage.setItem(localstorageKeyAppId, 'com.seeblick.lumraapp.prod');
      answers.set('assets/config/app.json', { themeUrl: 'https://files.example/themes' });
      answers.set(`${brand}/themes.json`, { files: ['skb.css'], names });
    });

    it('keeps the variant that the user chose', async () => {
      await start({ [localstorageKeyThemesUserSettings]: { Halvent: 'theme-b' } });

      // The list would give theme-c as its last default, so theme-b can only come from the stored
      // choice.
      expect(document.body.className).toContain('theme-b');
      expect(JSON.parse(localStorage.getItem(localstorageKeyThemeSettings)!).value).toBe('theme-b');
      expect(document.querySelector('link')!.href).toBe(`${brand}/skb.css`);
    });

    it('leaves the theme of a chosen tenant alone', async () => {
      await start({ mandant_id: 't1', [localstorageKeyThemeSettings]: variant('theme-t1') });

      expect(document.body.className).toContain('theme-t1');
      // With a tenant chosen, not even the app's configuration is fetched.
      expect(requests).toEqual([]);
    });

    it('drops a list that arrives after the user has chosen a tenant', async () => {
      const started = start();
      // start returns at its first await with the loader's requests still pending, so the tenant
      // is stored before the brand's list is handled. The list is still requested, but neither
      // applied nor stored.
      localStorage.setItem('mandant_id', 't1');
      await started;

      expect(requests).toContain(`${brand}/themes.json`);
      expect(document.body.className).toContain('theme-lumra-hell');
      expect(localStorage.getItem(localstorageKeyThemes)).toBeNull();
    });

    it('takes the own theme of the app when the brand has no variant', async () => {
      // The brand answers with a list that has no names, which leads to the same fallback as a
      // missing list.
      answers.set(`${brand}/themes.json`, {});
      answers.set('assets/mandanten/default/themes.json', { names: [variant('theme-own')] });
      await start();
      expect(document.body.className).toContain('theme-own');
    });
  });

  it('gives the app id of the build to a device that has none', () => {
    vi.stubGlobal('nativeAppId', 'com.example.build');
    localStorage.setItem(localstorageKeyAppId, '');
    run('app-id-seed');
    expect(localStorage.getItem(localstorageKeyAppId)).toBe('com.example.build');

    // An id already on the device wins over the build's, although nativeAppId still holds the
    // other value.
    localStorage.setItem(localstorageKeyAppId, 'com.example.installed');
    run('app-id-seed');
    expect(localStorage.getItem(localstorageKeyAppId)).toBe('com.example.installed');
  });
});
