import { HttpBackend, HttpErrorResponse, HttpRequest, HttpResponse } from '@angular/common/http';
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngrx/store';
import * as fc from 'fast-check';
import { Observable, type Subscriber } from 'rxjs';
import { StartAppAction } from '@lumra-app/appstart/actions';
import { NotificationService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { WsCommandFailedAction } from 'app/websocket.actions';
import { FotoAblage } from '../bilder/foto-ablage';
import { FotoService } from '../bilder/foto.service';
import { Eintraege } from './eintraege.service';

export interface Anfrage<Wissen = unknown> {
  um: number;
  request: HttpRequest<Record<string, string>>;
  antwort: Subscriber<HttpResponse<unknown>>;
  /** What the device knew when it asked. */
  wissen: Wissen;
}

/** The server that a spec plays. */
interface Server<Wissen> {
  wissen?: () => Wissen;
  /** All that it has, where it may take a while to show that. */
  stand?: unknown;
  /** Deals with a request and gives the answer, null if there is no such record. */
  bearbeite: (anfrage: Anfrage<Wissen>) => object | null;
}

/** What can happen on the way between a phone and its server, for the steps of a random sequence. */
export const stoerung = fc.oneof(
  { weight: 8, arbitrary: fc.constantFrom('offline', 'langsam', 'fragenZuerst', 'online', 'online', 'hubWeg') },
  { weight: 6, arbitrary: fc.constantFrom('antwortVerlieren', 'ablehnen', 'ausfallen') },
  { weight: 6, arbitrary: fc.constantFrom('warten', 'warten', 'langeWarten') },
);

/** Also without its page, and after a restart. */
const ausklang = ['online', 'verlassen', 'warten', 'langeWarten', 'neustart', 'warten', 'langeWarten'];

/** The photo that a device has uploaded under this id. Each upload gets one of its own, also of the same photo. */
export const fotoOf = (uploadId: string) => `foto:${uploadId.split('~')[1]}`;

/** A phone with a network that chance disturbs: requests get lost, take long, or are refused after all. */
export class Zufallsnetz<Wissen = unknown> {
  readonly verbundenSeit = signal<number | null>(null);
  private readonly geraet = new Map<string, unknown>();
  private netz: 'online' | 'langsam' | 'offline' = 'online';
  /** What happens to the next commands. */
  private stoerungen: string[] = [];
  private anfragen: Anfrage<Wissen>[] = [];
  private uploads = 0;
  /** What the server had before each change, and until when it still shows that. */
  private readonly fruehere: { bis: number; stand: unknown }[] = [];

  /** The server shows a change so many milliseconds later. */
  constructor(
    private readonly server: Server<Wissen>,
    private readonly verzug = 0,
  ) {
    localStorage.clear();
  }

  readonly providers = [
    { provide: HttpBackend, useValue: { handle: (request: Anfrage['request']) => this.handle(request) } },
    { provide: WebsocketService, useValue: { verbundenSeit: this.verbundenSeit } },
    {
      provide: NotificationService,
      useValue: new Proxy({}, { get: () => async () => undefined }),
    },
    {
      provide: FotoService,
      useFactory: () => ({
        fotoErstellen: (ordner: string) => TestBed.inject(FotoAblage).ablegen('data:image/png,x', ordner),
        fotoNachNeustart: async () => null,
        hochladen: async (ids: string[]) => {
          const uploadIds = await Promise.all(ids.map((id) => TestBed.inject(FotoAblage).hochladen(id)));
          return uploadIds.includes(null) ? null : uploadIds;
        },
      }),
    },
    {
      provide: DeviceDatabase,
      useValue: {
        get: async (key: string) => this.geraet.get(key),
        set: async (key: string, value: unknown) => void this.geraet.set(key, value),
        keys: async () => [...this.geraet.keys()],
        delete: async (keys: string[]) => keys.forEach((key) => this.geraet.delete(key)),
      },
    },
  ];

  get istOnline(): boolean {
    return this.netz === 'online';
  }

  /** The app starts. Nothing of its former run goes on, but the time. */
  starten(einrichten: () => void): void {
    this.anfragen = [];
    const now = Date.now();
    vi.useRealTimers();
    vi.useFakeTimers({ now });
    this.verbundenSeit.set(null);
    TestBed.resetTestingModule();
    einrichten();
    TestBed.inject(Store).dispatch(new StartAppAction());
    this.verbinden();
  }

  /** Lets a step of `stoerung` happen, and gives time to any other. */
  async tue(was: string): Promise<void> {
    switch (was) {
      case 'online':
      case 'langsam':
      case 'offline':
        this.netz = was;
        this.bedienen();
        this.verbinden();
        break;
      case 'fragenZuerst':
        this.bedienen(this.anfragen.filter(({ request }) => request.method === 'GET')); // commands take longer
        break;
      case 'hubWeg':
        this.verbundenSeit.set(null);
        TestBed.tick();
        break;
      case 'antwortVerlieren':
      case 'ablehnen':
      case 'ausfallen':
        this.stoerungen.push(was);
        break;
      case 'warten':
        await vi.advanceTimersByTimeAsync(6000);
        break;
      case 'langeWarten':
        await vi.advanceTimersByTimeAsync(70_000);
    }
    await vi.advanceTimersByTimeAsync(100);
  }

  /** Plays a sequence to its end: there everything that can arrive does. */
  async spielen(ablauf: readonly string[], tue: (was: string) => Promise<void>): Promise<void> {
    for (const was of ablauf) {
      await tue(was);
    }
    this.stoerungen = [];
    for (const was of ausklang) {
      await tue(was);
    }
  }

  /** Changes what the server has, as a command does. */
  aendern<T>(aenderung: () => T): T {
    this.fruehere.push({ bis: Date.now() + this.verzug, stand: structuredClone(this.server.stand) });
    return aenderung();
  }

  private verbinden(): void {
    this.verbundenSeit.update((seit) => (this.netz === 'offline' ? null : (seit ?? Date.now())));
    TestBed.tick();
  }

  private handle(request: Anfrage['request']): Observable<HttpResponse<unknown>> {
    return new Observable((antwort) => {
      const anfrage = { um: Date.now(), request, antwort, wissen: this.server.wissen?.() as Wissen };
      this.anfragen.push(anfrage);
      setTimeout(() => this.netz !== 'langsam' && this.bedienen(), 5);
      setTimeout(() => antwort.error(new HttpErrorResponse({ status: 0 })), 20_000);
      return () => (this.anfragen = this.anfragen.filter((each) => each !== anfrage));
    });
  }

  private beantworten(anfrage: Anfrage<Wissen>): object | null {
    const [, name] = /uploadId=([^&]+)/.exec(anfrage.request.urlWithParams) ?? [];
    if (name) {
      return { upload_id: `${++this.uploads}~${name}` };
    }
    const { server } = this;
    if (anfrage.request.method !== 'GET') {
      return this.aendern(() => server.bearbeite(anfrage));
    }
    const { stand } = server;
    server.stand = this.fruehere.find(({ bis }) => bis > Date.now())?.stand ?? stand;
    const antwort = server.bearbeite(anfrage);
    server.stand = stand;
    return antwort;
  }

  private bedienen(welche = this.anfragen): void {
    this.anfragen = this.anfragen.filter((each) => !welche.includes(each));
    for (const anfrage of welche) {
      const { request, antwort } = anfrage;
      const stoerung = request.url.includes('/command/') ? this.stoerungen.shift() : undefined;
      if (this.netz === 'offline' || stoerung === 'ausfallen') {
        antwort.error(new HttpErrorResponse({ status: this.netz === 'offline' ? 0 : 503 }));
        continue;
      }
      const body = stoerung === 'ablehnen' ? {} : this.beantworten(anfrage);
      if (stoerung === 'antwortVerlieren' || !body) {
        antwort.error(new HttpErrorResponse({ status: body ? 0 : 404 }));
        continue;
      }
      antwort.next(new HttpResponse({ body }));
      antwort.complete();
      if (stoerung === 'ablehnen' && this.verbundenSeit()) {
        TestBed.inject(Eintraege).ablehnen();
        TestBed.inject(Store).dispatch(new WsCommandFailedAction({ user_id: 'U', error_text: 'Gerade nicht.' }));
      }
    }
  }
}
