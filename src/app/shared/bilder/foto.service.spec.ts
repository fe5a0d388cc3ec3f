/*
 * Runs `FotoService` and the `FotoAblage` behind it against a fake camera, a fake HTTP backend and
 * a map that stands for the database of the device. `starten` builds all services anew while the
 * map and localStorage live on, so a test can play a restart of the app in its middle. Time is
 * fake too and moves on only when a test advances it. What the user notices is read from two
 * places: `wartet` counts the open busy indicators, and `showError` holds the messages.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Camera } from '@capacitor/camera';
import { MockStore, provideMockStore } from '@ngrx/store/testing';
import { BASE_PATH } from '@lumra-app/clients/api';
import { getMandant } from '@lumra-app/mandant/reducer';
import { AuthService } from '@lumra-app/auth';
import { BusyService, NotificationService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { FOTO_SEITE_KEY, LOST_COMMAND_KEY } from 'app/storage-keys';
import { EMPTY, firstValueFrom } from 'rxjs';
import { BilderListe } from './bilder-liste';
import { FotoAblage } from './foto-ablage';
import { FotoService } from './foto.service';

// No spread: its helper may lie in a chunk that is not there yet when the mock is made.
vi.mock('@capacitor/camera', async (original) =>
  Object.assign({}, await original(), { Camera: { getPhoto: vi.fn() } }),
);

/**
 * Four base64 characters without padding make three bytes, the size that the tests expect of the
 * uploaded file.
 */
const FOTO = 'data:image/png;base64,QUJD';

describe('FotoService', () => {
  let fotos: FotoService;
  let http: HttpTestingController;
  let gespeichert: Map<string, string>;
  /** How many uploads the user is waiting for. */
  let wartet: number;
  // Read at each call of `hasValidToken`, so a test may change it after `starten`.
  let istSitzungBeendet: boolean;
  const showError = vi.fn();

  /** The app as it is after each start: what lies on the device is still there. */
  function starten(): void {
    // Drops the old services with all they hold in memory. `fotos` and `http` must be fetched
    // again below, since the old ones belong to the injector that is gone.
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        provideMockStore({ selectors: [{ selector: getMandant, value: null }] }),
        provideHttpClientTesting(),
        { provide: BASE_PATH, useValue: 'https://api.test' },
        { provide: AuthService, useValue: { hasValidToken: () => !istSitzungBeendet } },
        { provide: NotificationService, useValue: { showError } },
        {
          provide: BusyService,
          useValue: {
            during: async (_: unknown, work: () => Promise<unknown>) => {
              wartet += 1;
              await work();
              // Not reached before the work has settled, so the count stays at 1 for as long as
              // the service lets the user wait.
              wartet -= 1;
            },
          },
        },
        {
          provide: DeviceDatabase,
          useValue: {
            get: async (key: string) => gespeichert.get(key),
            set: async (key: string, data: string) => void gespeichert.set(key, data),
            keys: async () => [...gespeichert.keys()],
            delete: async (keys: string[]) => keys.forEach((key) => gespeichert.delete(key)),
          },
        },
      ],
    });
    fotos = TestBed.inject(FotoService);
    http = TestBed.inject(HttpTestingController);
  }

  beforeEach(() => {
    vi.useFakeTimers();
    showError.mockReset();
    localStorage.clear();
    sessionStorage.clear();
    istSitzungBeendet = false;
    wartet = 0;
    // An entry that is no photo; cleaning up and signing out must both leave it alone.
    gespeichert = new Map([['theme', 'bleibt']]);
    vi.mocked(Camera.getPhoto).mockResolvedValue({ dataUrl: FOTO, format: 'png', saved: false });
    starten();
  });

  afterEach(() => vi.useRealTimers());

  // Advancing by 0 ms lets waiting promises run on without coming nearer to the service's limits
  // of 5 and 60 seconds.
  const settled = () => vi.advanceTimersByTimeAsync(0);
  const upload = async () => {
    await settled();
    // Fails unless exactly one open request matches, so each use also proves that no second upload
    // was started. `url` comes without the query, which the tests check on their own.
    return http.expectOne(({ url }) => url === 'https://api.test/api/upload');
  };
  // Undefined as long as no message has been shown in this test.
  const meldung = () => showError.mock.lastCall?.[0];

  it('gives a photo at once, uploads it once and knows it from then on by the id of the answer', async () => {
    const foto = await fotos.fotoErstellen('veranstaltungen/V1/aufgaben/A1/fehler');
    expect(foto).toMatchObject({ data: FOTO, type: 'image/jpeg' });
    expect(wartet).toBe(1);

    // The first id belongs to no photo on this device and has to come back unchanged, in its
    // place. The upload begun by `fotoErstellen` is still open here, and the form must join it
    // instead of starting another.
    const gesendet = fotos.hochladen(['alt.jpeg', foto!.bildId], 'Ticket');
    const call = await upload();
    expect(call.request.urlWithParams).toMatch(
      /\?folder=veranstaltungen%2FV1%2Faufgaben%2FA1%2Ffehler&uploadId=[-0-9a-f]{36}\.jpeg$/,
    );
    expect(call.request.headers.get('Accept')).toBe('application/json');
    // The file keeps the type of its data, png, while the picture above is given its type by its
    // id.
    expect((call.request.body as FormData).get('file')).toMatchObject({ size: 3, type: 'image/png' });

    call.flush({ upload_id: 'neu.jpeg' });
    expect(await gesendet).toEqual(['alt.jpeg', 'neu.jpeg']);
    await settled();
    expect(wartet).toBe(0);
    // After the restart only the device can know the server's id; `verify` then shows that nothing
    // was sent again.
    starten();
    expect(await fotos.hochladen([foto!.bildId], 'Ticket')).toEqual(['neu.jpeg']);
    http.verify();
  });

  it('lets the user go on in a dead network, and sends the photo with its form, also after a restart', async () => {
    const { bildId } = (await fotos.fotoAuswaehlen('troubletickets'))!;
    // Kept to compare with the last try: each upload of a photo must name the same `uploadId`,
    // even after a restart.
    const name = (await upload()).request.params.get('uploadId');
    expect(wartet).toBe(1);
    // The limit after taking a photo is 5000 ms. The indicator goes, though the request has had no
    // answer.
    await vi.advanceTimersByTimeAsync(5000);
    expect(wartet).toBe(0);

    starten();
    const bilder = TestBed.runInInjectionContext(() => new BilderListe());
    bilder.laden([bildId], () => EMPTY);
    await settled();
    expect(await firstValueFrom(bilder.bilder$)).toEqual([{ bildId, data: FOTO, type: 'image/jpeg' }]);
    expect(bilder.istUnterwegs(bildId)).toBe(true);

    const erster = fotos.hochladen([bildId], 'Ticket');
    (await upload()).error(new ProgressEvent('error'));
    expect([await erster, meldung()]).toEqual([null, expect.stringContaining('Verbindung')]);

    const zweiter = fotos.hochladen([bildId], 'Ticket');
    const call = await upload();
    expect(call.request.params.get('uploadId')).toBe(name);
    expect((call.request.body as FormData).get('file')).toMatchObject({ size: 3, type: 'image/png' });
    call.flush({ upload_id: 'neu.jpeg' });
    expect([await zweiter, bilder.istUnterwegs(bildId)]).toEqual([['neu.jpeg'], false]);
  });

  it.each([
    [
      'works for another tenant',
      () => {
        const store = TestBed.inject(MockStore);
        store.overrideSelector(getMandant, { mandant_id: 'anderer', beschreibung: '' });
        store.refreshState();
      },
      expect.stringContaining('Verbindung'),
    ],
    ['has signed out', () => TestBed.inject(FotoAblage).alleVerwerfen(), undefined],
  ])('gives nothing to send when the user %s before the photo is there', async (_, geht, text) => {
    const { bildId } = (await fotos.fotoErstellen('troubletickets'))!;
    const gesendet = fotos.hochladen([bildId], 'Ticket');
    const call = await upload();
    // The change comes while the upload is open, and the upload itself then succeeds. The form
    // must get null all the same. After signing out the photo is no longer found, so `hochladen`
    // returns before it would show a message.
    geht();
    call.flush({ upload_id: 'neu.jpeg' });
    expect([await gesendet, meldung()]).toEqual([null, text]);
  });

  it.each([false, true])('tells after the next sign-in of a form lost to an ended session: %s', async (beendet) => {
    istSitzungBeendet = beendet;
    const { bildId } = (await fotos.fotoErstellen('troubletickets'))!;
    (await upload()).flush(null, { status: 401, statusText: 'refused' });
    await settled();
    // This refusal met the upload that follows the taking of a photo. No form was sent yet, so
    // none is lost.
    expect(sessionStorage.getItem(LOST_COMMAND_KEY)).toBeNull();
    const gesendet = fotos.hochladen([bildId], 'Ticket');
    (await upload()).flush(null, { status: 401, statusText: 'refused' });
    await gesendet;
    // The status 401 alone does not count: the mark is set only if `hasValidToken` also says that
    // the session is over.
    expect(sessionStorage.getItem(LOST_COMMAND_KEY)).toBe(beendet ? 'true' : null);
  });

  it('says which photo stands in the way when the device could not keep it', async () => {
    // The photo now lives in memory only. Until the restart it can still be read, so a failed
    // upload is put down to the connection.
    vi.spyOn(TestBed.inject(DeviceDatabase), 'set').mockRejectedValue(new Error('QuotaExceededError'));
    const { bildId } = (await fotos.fotoErstellen('troubletickets'))!;
    (await upload()).error(new ProgressEvent('error'));
    await settled();
    const gesendet = fotos.hochladen([bildId], 'Ticket');
    (await upload()).error(new ProgressEvent('error'));
    await gesendet;
    expect(meldung()).toContain('Verbindung');

    starten();
    expect(await fotos.hochladen([bildId], 'Ticket')).toBeNull();
    expect(showError).toHaveBeenLastCalledWith(expect.stringContaining('entferne es'), 'Ticket');
  });

  it('leaves nothing on the device that no entry mentions, and nothing at all to the next user', async () => {
    const aufnehmen = async () => (await fotos.fotoErstellen('incidents'))!.bildId;
    // Both photos are taken, one after the other, but the id of the first is dropped: it plays the
    // photo that no entry mentions.
    const [, benutzt] = [await aufnehmen(), await aufnehmen()];
    // Two hours later. The next photo is new by this clock and must survive the cleaning although
    // it is not named there.
    vi.setSystemTime(Date.now() + 7_200_000);
    const frisch = await aufnehmen();
    gespeichert.set('foto:verwaist.jpeg', FOTO);
    starten();

    await TestBed.inject(FotoAblage).aufraeumen([benutzt]);
    // Gone are the unnamed photo of two hours ago and the orphan, which was put into the map
    // without going through the service.
    expect([...gespeichert.keys()]).toEqual(['theme', benutzt, frisch]);
    TestBed.inject(FotoAblage).alleVerwerfen();
    expect([[...gespeichert.keys()], localStorage.length]).toEqual([['theme'], 0]);
  });

  it('remembers while the camera is open which page gets the photo after a restart', async () => {
    const seiten: (string | null)[] = [];
    vi.mocked(Camera.getPhoto).mockImplementation(async () => {
      // Read while the camera is open, after `foto` has set the key and before its `finally`
      // removes it.
      seiten.push(localStorage.getItem(FOTO_SEITE_KEY));
      throw new Error('User cancelled photos app');
    });
    // Nothing was being taken, so this gives null at once and only notes the page for the folder.
    // Without a second argument that is the router's address, here `/`.
    await fotos.fotoNachNeustart('incidents');
    await fotos.fotoNachNeustart('troubletickets', '/neu');
    for (const folder of ['incidents', 'troubletickets', 'qschecks']) {
      await fotos.fotoErstellen(folder);
    }
    // No page was noted for `qschecks`, so nothing was stored for it. The last null shows that the
    // key is gone once the camera is closed, also after an error.
    expect([...seiten, localStorage.getItem(FOTO_SEITE_KEY)]).toEqual(['/', '/neu', null, null]);
  });

  it.each([
    ['the photo cannot be read', () => Promise.resolve({ dataUrl: 'data:image/png;base64,*' }), 'gelesen'],
    ['the app may not use the camera', () => Promise.reject(new Error('User denied access to camera')), 'Kamera'],
    ['the user cancels', () => Promise.reject(new Error('User cancelled photos app')), undefined],
  ])('gives nothing when %s, and says so unless the user knows', async (_, getPhoto, text) => {
    vi.mocked(Camera.getPhoto).mockImplementation(getPhoto as typeof Camera.getPhoto);
    expect(await fotos.fotoErstellen('incidents')).toBeNull();
    // Without a text no message may have been shown: who cancels knows it already.
    expect(meldung()).toEqual(text && expect.stringContaining(text));
    // The indicator was never left open, and no trace of the page or the photo remains.
    expect([wartet, localStorage.length]).toEqual([0, 0]);
  });
});
