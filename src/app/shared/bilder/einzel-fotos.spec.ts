import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { provideMockActions } from '@ngrx/effects/testing';
import type { Action } from '@ngrx/store';
import { provideMockStore } from '@ngrx/store/testing';
import { getMandant } from '@lumra-app/mandant/reducer';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { MyUploadService } from 'app/upload.service';
import { CommandService } from 'app/shared/formular/command.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { EMPTY, of, Subject, throwError } from 'rxjs';
import { EinzelFotos } from './einzel-fotos';
import { FotoAblage } from './foto-ablage';
import { FotoService } from './foto.service';

describe('EinzelFotos', () => {
  const entfernen = vi.fn();
  const postUpload = vi.fn();
  const stellen = vi.fn();
  const bestaetigt = vi.fn();
  const gespeichert = new Map<string, string>();
  let liste: EinzelFotos;

  const send = vi.fn<(befehl: Action) => Promise<boolean>>();
  const hinzufuegen = { type: 'Bild hinzufügen', bild_id: 'neu.jpeg' };
  const verbundenSeit = signal<number | null>(null);
  const actions$ = new Subject<Action>();

  /** The page as it comes up after each start of the app. */
  function starten(mandant_id = 'M'): void {
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        provideMockStore({ selectors: [{ selector: getMandant, value: { mandant_id } }] }),
        provideMockActions(actions$),
        { provide: WebsocketService, useValue: { verbundenSeit } },
        { provide: CommandService, useValue: { send } },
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
        { provide: Router, useValue: { url: '/incident/A' } },
        { provide: Rueckfrage, useValue: { stellen, bestaetigt } },
      ],
    });
    oeffnen();
  }

  function oeffnen(): void {
    const befehl = (bild_id: string) => ({ type: 'Bild hinzufügen', bild_id });
    liste = TestBed.runInInjectionContext(
      () => new EinzelFotos({ ordner: () => 'incidents', titel: () => 'Tor 3', befehl, entfernen }),
    );
    liste.beginnen();
  }

  const vomServer = (...ids: string[]) => liste.laden(ids, () => EMPTY);
  const gezeigt = () => liste.bildIds.map((bildId, index) => (liste.istUnterwegs(index) ? 'unterwegs' : bildId));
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
    send.mockResolvedValue(true);
    starten();
  });

  afterEach(() => vi.useRealTimers());

  it('shows a photo as coming until the server has it in its list, and sends it once', async () => {
    vomServer('alt.jpeg');
    await liste.fotoErstellen();
    await settled();
    vomServer('alt.jpeg');
    expect(gezeigt()).toEqual(['alt.jpeg', 'unterwegs']);

    vomServer('alt.jpeg', 'neu.jpeg');
    await settled(60_000);
    expect([gezeigt(), gespeichert.size, localStorage.length]).toEqual([['alt.jpeg', 'neu.jpeg'], 0, 0]);
    expect(send).toHaveBeenCalledExactlyOnceWith(hinzufuegen);
  });

  it('sends a photo when the network is back, also when its page is gone', async () => {
    postUpload.mockReturnValueOnce(throwError(() => new Error('offline')));
    send.mockResolvedValueOnce(false);
    await liste.fotoErstellen();
    await settled();
    expect(send).not.toHaveBeenCalled();

    await verbinden();
    expect(send).toHaveBeenCalledTimes(1);
    await verbinden();
    expect(send.mock.calls).toEqual([[hinzufuegen], [hinzufuegen]]);
    expect(postUpload).toHaveBeenCalledTimes(2);
  });

  it('goes on after a restart, unless the command had arrived and only its answer was lost', async () => {
    send.mockResolvedValue(false);
    await liste.fotoErstellen();
    await settled();
    starten();
    expect(gezeigt()).toEqual(['unterwegs']);
    vomServer();
    await settled();
    expect(send.mock.calls).toEqual([[hinzufuegen], [hinzufuegen]]);

    starten();
    vomServer('neu.jpeg');
    await settled();
    expect([gezeigt(), send.mock.calls.length]).toEqual([['neu.jpeg'], 2]);
  });

  it('goes on after a restart also without the page, for the tenant that the photo was taken for', async () => {
    postUpload.mockReturnValueOnce(throwError(() => new Error('offline')));
    await liste.fotoErstellen();
    await settled();

    starten('anderer');
    await verbinden();
    expect(send).not.toHaveBeenCalled();
    starten();
    send.mockResolvedValue(true);
    await verbinden();
    expect(send).toHaveBeenCalledExactlyOnceWith(hinzufuegen);
  });

  it('sends a photo again that the server has taken, but does not have', async () => {
    await liste.fotoErstellen();
    await settled(10_000);
    vomServer();
    await settled();
    expect(send).toHaveBeenCalledTimes(2);
  });

  it.each([
    ['no photo again that somebody has taken away since', false],
    ['a photo again that the hub has refused', true],
  ])('sends %s', async (_, istAbgelehnt) => {
    await verbinden();
    await liste.fotoErstellen();
    await settled(100);
    if (istAbgelehnt) {
      actions$.next({ type: WS_COMMAND_FAILED });
    }
    await settled(10_000);
    await verbinden();
    expect(send).toHaveBeenCalledOnce(); // only the page knows whether it is missing
    oeffnen();
    vomServer();
    await settled();
    expect([gezeigt(), send.mock.calls.length]).toEqual(istAbgelehnt ? [['unterwegs'], 2] : [[], 1]);
    await settled(10_000);
    vomServer();
    expect(gezeigt()).toEqual([]);
  });

  it('gives up a photo that did not arrive only when the user says so', async () => {
    send.mockResolvedValue(false);
    await liste.fotoErstellen();
    await settled();
    const [bildId] = liste.bildIds;

    stellen.mockImplementationOnce(async ({ buttons }) => buttons[1].handler() ?? {});
    await liste.entfernen(bildId);
    expect([gezeigt(), send.mock.calls.length]).toEqual([['unterwegs'], 2]);

    stellen.mockResolvedValueOnce({ role: 'destructive' });
    await liste.entfernen(bildId);
    expect([gezeigt(), gespeichert.size]).toEqual([[], 0]);
    expect(entfernen).not.toHaveBeenCalled();

    vomServer('alt.jpeg');
    bestaetigt.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    await liste.entfernen('alt.jpeg');
    expect(entfernen).not.toHaveBeenCalled();
    await liste.entfernen('alt.jpeg');
    expect(entfernen).toHaveBeenCalledExactlyOnceWith('alt.jpeg');
  });

  it.each([
    ['while the user is asked', 0, 100],
    ['after the user has given it up', 100, 0],
  ])('takes a photo away again that the server takes %s', async (_, antwortNach, frageNach) => {
    const nach = <T>(milliseconds: number, wert: T) =>
      new Promise<T>((resolve) => setTimeout(() => resolve(wert), 1000 + milliseconds));
    send.mockImplementationOnce(() => nach(antwortNach, true));
    stellen.mockImplementationOnce(() => nach(frageNach, { role: 'destructive' }));
    await liste.fotoErstellen();
    await settled();
    void liste.entfernen(liste.bildIds[0]);
    await settled(2000);
    expect(gezeigt()).toEqual([]);
    expect(entfernen).toHaveBeenCalledExactlyOnceWith('neu.jpeg');
  });
});
