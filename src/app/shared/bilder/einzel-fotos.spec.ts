import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Actions } from '@ngrx/effects';
import type { Action } from '@ngrx/store';
import { provideMockStore } from '@ngrx/store/testing';
import { TranslateService } from '@ngx-translate/core';
import { NEVER, of, throwError } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { type Ausgang, CommandService } from 'app/shared/formular/command.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { Zustellung } from 'app/shared/formular/zustellung';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { MyUploadService } from 'app/upload.service';
import { EinzelFotos } from './einzel-fotos';
import { FotoAblage } from './foto-ablage';
import { FotoService } from './foto.service';
import type { MitFotos } from './formular-fotos';

describe('EinzelFotos', () => {
  const entfernen = vi.fn();
  const postUpload = vi.fn();
  const stellen = vi.fn();
  const ausgang = vi.fn<(befehl: Action) => Promise<Ausgang>>();
  const hinzufuegen = { type: 'Bild hinzufügen', bild_id: 'neu.jpeg' };
  const verbundenSeit = signal<number | null>(null);
  const gespeichert = new Map<string, string>();
  /** What the incident has there. */
  let server: readonly string[];
  let liste: EinzelFotos;

  /** The page as it comes up after each start of the app. */
  function starten(mandant_id = 'M'): void {
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        provideMockStore({ selectors: [{ selector: getMandant, value: { mandant_id } }] }),
        { provide: NotificationService, useValue: { showError() {}, showMessage() {}, withdrawError() {} } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
        { provide: WebsocketService, useValue: { verbundenSeit } },
        { provide: CommandService, useValue: { ausgang } },
        { provide: Actions, useValue: NEVER },
        {
          provide: DeviceDatabase,
          useValue: {
            get: async (key: string) => gespeichert.get(key),
            set: async (key: string, data: string) => void gespeichert.set(key, data),
            delete: async (keys: string[]) => keys.forEach((key) => gespeichert.delete(key)),
          },
        },
        {
          provide: FotoService,
          useValue: {
            fotoErstellen: (ordner: string) => TestBed.inject(FotoAblage).ablegen('data:image/png,x', ordner),
            fotoNachNeustart: async () => null,
          },
        },
        { provide: MyUploadService, useValue: { postUpload } },
        { provide: Rueckfrage, useValue: { stellen } },
      ],
    });
    liste = TestBed.runInInjectionContext(() => {
      const zustellung = new Zustellung<MitFotos, readonly string[]>({
        praefix: 'incidentfoto::',
        frage: () => of(server),
        schritt: (_, bildIds, bild_id) =>
          bildIds.includes(bild_id) ? null : { befehl: { type: 'Bild hinzufügen', bild_id } as Action },
      });
      return new EinzelFotos({
        name: () => 'incidentfoto::A::',
        ordner: () => 'incidents',
        titel: () => 'Tor 3',
        senden: (foto) => void zustellung.senden(foto),
        entfernen,
      });
    });
    liste.beginnen();
  }

  const vomServer = (...ids: string[]) => liste.laden(ids, () => NEVER);
  const gezeigt = () => {
    TestBed.tick();
    return liste.bildIds.map((bildId) => (liste.istUnterwegs(bildId) ? 'unterwegs' : bildId));
  };
  const verbinden = () => {
    verbundenSeit.set(Date.now());
    TestBed.tick();
    return settled(6000);
  };
  const settled = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);

  beforeEach(() => {
    vi.useFakeTimers();
    vi.resetAllMocks();
    verbundenSeit.set(null);
    localStorage.clear();
    gespeichert.clear();
    postUpload.mockReturnValue(of({ upload_id: 'neu.jpeg' }));
    server = [];
    ausgang.mockImplementation(async () => {
      server = ['neu.jpeg'];
      return 'angenommen';
    });
    starten();
  });

  afterEach(() => vi.useRealTimers());

  it('shows a photo in its place until the server has it in its list, and sends it once', async () => {
    await verbinden();
    vomServer('alt.jpeg');
    await liste.fotoErstellen();
    expect(gezeigt()).toEqual(['alt.jpeg', 'unterwegs']);
    await settled(10_000);
    expect(gezeigt()).toEqual(['alt.jpeg', expect.stringMatching(/^foto:/)]);
    vomServer('alt.jpeg', 'neu.jpeg');
    expect(gezeigt()).toEqual(['alt.jpeg', 'neu.jpeg']);
    await settled(60_000);
    expect(ausgang).toHaveBeenCalledExactlyOnceWith(hinzufuegen);
  });

  it('goes on after a restart, without the page, for the tenant that the photo was taken for', async () => {
    postUpload.mockReturnValueOnce(throwError(() => new Error('offline')));
    postUpload.mockReturnValueOnce(throwError(() => new Error('offline')));
    await liste.fotoErstellen();
    await settled();

    starten('anderer');
    await verbinden();
    expect([gezeigt(), ausgang.mock.calls]).toEqual([[], []]);
    starten();
    expect(gezeigt()).toEqual(['unterwegs']);
    await verbinden();
    expect(ausgang).toHaveBeenCalledExactlyOnceWith(hinzufuegen);
  });

  it('sends a photo that the server has refused again only when the user wants that', async () => {
    ausgang.mockResolvedValueOnce('abgelehnt');
    await liste.fotoErstellen();
    await settled(120_000);
    expect([gezeigt(), ausgang.mock.calls.length]).toEqual([['unterwegs'], 1]);

    stellen.mockImplementationOnce(async ({ buttons }) => buttons[1].handler() ?? {});
    expect(await liste.darfEntfernen(liste.bildIds[0])).toBe(false);
    await settled();
    expect(ausgang).toHaveBeenCalledTimes(2);
  });

  it('takes a photo away again that the server was taking while the user gave it up', async () => {
    ausgang.mockImplementationOnce(() => new Promise((resolve) => setTimeout(() => resolve('angenommen'), 1000)));
    await liste.fotoErstellen();
    await settled();
    liste.entfernen(liste.bildIds[0] ?? gezeigt() ?? '');
    expect([gezeigt(), TestBed.inject(Eintraege).ungesendete(), entfernen.mock.calls]).toEqual([[], [], []]);
    await settled(1000);
    vomServer('neu.jpeg');
    expect(entfernen).toHaveBeenCalledExactlyOnceWith('neu.jpeg');
  });
});
