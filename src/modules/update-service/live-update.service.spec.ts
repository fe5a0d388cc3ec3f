/*
 * Checks which published bundles LiveUpdateService accepts and how it downloads them. A key pair
 * made for this run signs the records, fetch returns them, and the Capacitor plugins are mocks, so
 * no device or server is needed. Tests of available vary the record or the configuration; the
 * download test varies the list of bundles already on the device.
 */
import { TestBed } from '@angular/core/testing';
import { App } from '@capacitor/app';
import { LiveUpdate } from '@capawesome/capacitor-live-update';
import { EnvironmentOptions } from '@lumra-app/env';
import { generateKeyPairSync, sign, webcrypto } from 'node:crypto';
import { LiveUpdateService } from './live-update.service';

// Vitest hoists these mocks above the imports, so the service receives them although it is
// imported earlier in the text.
vi.mock('@capacitor/app', () => ({ App: { getInfo: vi.fn() } }));
vi.mock('@capawesome/capacitor-live-update', () => ({
  LiveUpdate: {
    addListener: vi.fn(),
    downloadBundle: vi.fn(),
    getDownloadedBundles: vi.fn(),
    setNextBundle: vi.fn(),
  },
}));

const keys = generateKeyPairSync('rsa', { modulusLength: 2048 });
const publicKey = keys.publicKey.export({ type: 'spki', format: 'pem' }).toString();
const CHECKSUM = 'ab'.repeat(32);

/**
 * The signature covers app id, version and checksum, separated by spaces. The default text uses
 * CHECKSUM rather than the checksum argument, so passing another checksum gives a record whose
 * signature does not fit.
 */
function record(version: string, checksum = CHECKSUM, signed = `de.test.app ${version} ${CHECKSUM}`) {
  return { version, checksum, signature: sign('sha256', Buffer.from(signed), keys.privateKey).toString('base64') };
}

describe('LiveUpdateService', () => {
  const fetchRecord = vi.fn();

  // An omitted key falls back to the generated one. The running version is 1.35.1 here, while
  // App.getInfo reports 1.0.0 for the native app.
  function service(liveUpdatePublicKey: string | undefined = publicKey, downloadsBaseUrl = 'https://files.test') {
    const env = { appConfig: { downloadsBaseUrl }, mobile: { liveUpdatePublicKey }, version: { version: '1.35.1' } };
    TestBed.configureTestingModule({ providers: [{ provide: EnvironmentOptions, useValue: env }] });
    return TestBed.inject(LiveUpdateService);
  }

  beforeEach(() => {
    vi.stubGlobal('crypto', webcrypto);
    // mockReset returns the mock itself, without earlier calls or answers, so "not called" below
    // speaks for one test alone.
    vi.stubGlobal('fetch', fetchRecord.mockReset());
    vi.mocked(App.getInfo).mockResolvedValue({ id: 'de.test.app', name: '', build: '', version: '1.0.0' });
  });

  afterEach(() => vi.unstubAllGlobals());

  it('finds a newer bundle with a valid signature', async () => {
    fetchRecord.mockResolvedValue(Response.json(record('1.36.0')));

    expect(await service().available()).toEqual({
      version: '1.36.0',
      checksum: CHECKSUM,
      url: 'https://files.test/de.test.app/web-1.36.0.zip',
    });
  });

  it.each([
    ['another file', record('1.36.0', 'cd'.repeat(32))],
    ['another app', record('1.36.0', CHECKSUM, `de.other.app 1.36.0 ${CHECKSUM}`)],
    ['an older version', { ...record('1.34.0'), version: '1.36.0' }],
    ['nothing', { version: '1.36.0', checksum: CHECKSUM, signature: '' }],
  ])('refuses a bundle whose signature is that of %s', async (_, answer) => {
    fetchRecord.mockResolvedValue(Response.json(answer));

    // A bad signature rejects, whereas having nothing to install gives null; callers can tell the
    // two apart.
    await expect(service().available()).rejects.toThrow();
  });

  it.each([
    ['the bundle runs already', Response.json(record('1.35.1'))],
    ['none was ever published', new Response('', { status: 404 })],
  ])('finds nothing when %s', async (_, answer) => {
    fetchRecord.mockResolvedValue(answer);

    expect(await service().available()).toBeNull();
  });

  it.each([
    ['a key', '', 'https://files.test'],
    ['https', publicKey, 'http://files.test'],
  ])('is off without %s', async (_, key, downloadsBaseUrl) => {
    expect(await service(key, downloadsBaseUrl).available()).toBeNull();
    // The configuration is checked before any request goes out.
    expect(fetchRecord).not.toHaveBeenCalled();
  });

  it('downloads a bundle once and has it start next', async () => {
    const remove = vi.fn();
    vi.mocked(LiveUpdate.addListener).mockResolvedValue({ remove });
    const bundle = { version: '1.36.0', checksum: CHECKSUM, url: 'https://files.test/x.zip' };

    vi.mocked(LiveUpdate.getDownloadedBundles).mockResolvedValue({ bundleIds: [] });
    await service().download(bundle, vi.fn());
    vi.mocked(LiveUpdate.getDownloadedBundles).mockResolvedValue({ bundleIds: ['1.36.0'] });
    // Injects the existing instance, because calling service again would configure a test module
    // that is already in use, which Angular refuses.
    await TestBed.inject(LiveUpdateService).download(bundle, vi.fn());

    expect(vi.mocked(LiveUpdate.downloadBundle).mock.calls).toEqual([
      [{ bundleId: '1.36.0', checksum: CHECKSUM, url: 'https://files.test/x.zip' }],
    ]);
    expect(remove).toHaveBeenCalled();
    // The second call finds 1.36.0 on the device and skips the download, yet still marks the
    // bundle as next: one download, two calls here.
    expect(LiveUpdate.setNextBundle).toHaveBeenCalledTimes(2);
  });
});
