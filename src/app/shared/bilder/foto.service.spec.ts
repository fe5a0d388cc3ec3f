import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Camera } from '@capacitor/camera';
import { provideIonicAngular } from '@ionic/angular/provide';
import { BASE_PATH } from '@lumra-app/clients/api';
import { FOTO_SEITE_KEY } from 'app/storage-keys';
import { FotoService } from './foto.service';

// No spread: its helper may lie in a chunk that is not there yet when the mock is made.
vi.mock('@capacitor/camera', async (original) =>
  Object.assign({}, await original(), { Camera: { getPhoto: vi.fn() } }),
);

const FOTO = 'data:image/png;base64,QUJD';

describe('FotoService', () => {
  let fotos: FotoService;
  let http: HttpTestingController;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    TestBed.configureTestingModule({
      providers: [
        provideIonicAngular(),
        provideHttpClientTesting(),
        { provide: BASE_PATH, useValue: 'https://api.test' },
      ],
    });
    fotos = TestBed.inject(FotoService);
    http = TestBed.inject(HttpTestingController);
  });

  const upload = () =>
    vi.waitFor(() => {
      expect(document.querySelector('ion-loading')).not.toBeNull();
      return http.expectOne(({ url }) => url === 'https://api.test/api/upload');
    });
  const indicatorGone = () => vi.waitFor(() => expect(document.querySelector('ion-loading')).toBeNull());

  it('uploads a photo and gives it under the id of the answer', async () => {
    vi.mocked(Camera.getPhoto).mockResolvedValue({ dataUrl: FOTO, format: 'png', saved: false });
    const foto = fotos.fotoErstellen('veranstaltungen/V1/aufgaben/A1/fehler');

    const call = await upload();
    expect(call.request.urlWithParams).toMatch(
      /\?folder=veranstaltungen%2FV1%2Faufgaben%2FA1%2Ffehler&uploadId=[-0-9a-f]{36}\.jpeg$/,
    );
    expect(call.request.headers.get('Accept')).toBe('application/json');
    expect((call.request.body as FormData).get('file')).toMatchObject({ size: 3, type: 'image/png' });

    call.flush({ upload_id: 'neu.jpeg' });
    expect(await foto).toEqual({ bildId: 'neu.jpeg', data: FOTO, type: 'image/jpeg' });
    await indicatorGone();
  });

  it('keeps a photo whose upload has failed until the user discards it', async () => {
    vi.mocked(Camera.getPhoto).mockResolvedValue({ dataUrl: FOTO, format: 'png', saved: false });
    const foto = fotos.fotoAuswaehlen('incidents');
    const answer = (text: string) =>
      vi.waitFor(() => {
        const button = [...document.querySelectorAll<HTMLElement>('ion-alert button')].find(
          ({ textContent }) => textContent === text,
        );
        button!.click();
      });

    (await upload()).error(new ProgressEvent('error'));
    await answer('Erneut versuchen');
    const again = await upload();
    expect((again.request.body as FormData).get('file')).toMatchObject({ size: 3 });
    again.error(new ProgressEvent('error'));
    await answer('Verwerfen');
    expect(await foto).toBeNull();
    await indicatorGone();
  });

  it('remembers while the camera is open which page gets the photo after a restart', async () => {
    const seiten: (string | null)[] = [];
    vi.mocked(Camera.getPhoto).mockImplementation(async () => {
      seiten.push(localStorage.getItem(FOTO_SEITE_KEY));
      throw new Error('User cancelled photos app');
    });
    await fotos.fotoNachNeustart('incidents');
    await fotos.fotoNachNeustart('troubletickets', '/neu');
    for (const folder of ['incidents', 'troubletickets', 'qschecks']) {
      await fotos.fotoErstellen(folder);
    }
    expect([...seiten, localStorage.getItem(FOTO_SEITE_KEY)]).toEqual(['/', '/neu', null, null]);
  });

  it('says so when the photo cannot be read', async () => {
    vi.mocked(Camera.getPhoto).mockResolvedValue({ dataUrl: 'data:image/png;base64,*', format: 'png', saved: false });

    expect(await fotos.fotoErstellen('incidents')).toBeNull();
    expect(document.querySelector('ion-toast')).not.toBeNull();
    await indicatorGone();
  });

  it('says so when the app may not use the camera', async () => {
    vi.mocked(Camera.getPhoto).mockRejectedValue(new Error('User denied access to camera'));

    expect(await fotos.fotoErstellen('incidents')).toBeNull();
    expect(document.querySelector('ion-toast')).toMatchObject({ message: expect.stringContaining('Kamera') });
  });

  it('is silent when the user cancels', async () => {
    vi.mocked(Camera.getPhoto).mockRejectedValue(new Error('User cancelled photos app'));

    expect(await fotos.fotoErstellen('incidents')).toBeNull();
    expect(document.querySelector('ion-toast, ion-loading')).toBeNull();
  });
});
