import { HttpBackend, HttpErrorResponse, HttpRequest, HttpResponse, provideHttpClient } from '@angular/common/http';
import { signal } from '@angular/core';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { NEVER, Observable, type Subscriber } from 'rxjs';
import { StartAppAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { EintraegeEffects } from 'app/eintraege.effects';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { FotoService } from 'app/shared/bilder/foto.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { WsCommandFailedAction } from 'app/websocket.actions';
import { FehlerbeschreibungPageModule } from '../fehlerbeschreibung/fehlerbeschreibung.module';
import { FehlerbeschreibungPage } from '../fehlerbeschreibung/fehlerbeschreibung.page';
import { meldung } from './aufgabe-ids';
import { AufgabeMeldungen } from './aufgabe-meldungen.service';

const schritt = fc.oneof(
  { weight: 10, arbitrary: fc.constantFrom('nichtOk', 'foto', 'schreiben', 'senden') },
  { weight: 5, arbitrary: fc.constantFrom('ok', 'kollegeOk', 'kollegeNichtOk', 'kollegeSchreibt') },
  { weight: 8, arbitrary: fc.constantFrom('offline', 'langsam', 'fragenZuerst', 'online', 'online', 'hubWeg') },
  { weight: 6, arbitrary: fc.constantFrom('antwortVerlieren', 'ablehnen', 'ausfallen') },
  { weight: 6, arbitrary: fc.constantFrom('warten', 'warten', 'langeWarten') },
  { weight: 3, arbitrary: fc.constantFrom('verlassen', 'neustart', 'nochmal', 'verwerfen') },
);

/** Rare ones that chance once found. */
const schwierige = [
  ['schreiben', 'senden', 'verlassen', 'nichtOk', 'online', 'schreiben', 'senden', 'neustart', 'nichtOk'],
  ['ausfallen', 'nichtOk', 'langsam', 'ok', 'warten', 'fragenZuerst'],
];

const ids = { aufgabe_id: 'A', veranstaltung_id: 'V', funktionsbereich_id: 'F', checkliste_id: 'C' };
type Stand = Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;

interface Anfrage {
  um: number;
  request: HttpRequest<Record<string, string>>;
  antwort: Subscriber<HttpResponse<unknown>>;
  /** What the device had been shown of the task when it asked. */
  gesehen?: string | null;
  gesehenerText: string;
}

/** One task on the server. What it takes and what it shows has to make sense at every moment. */
class Server {
  stand: Stand = { status: 'OFFEN' };
  warOk = false;
  beschreibung = '';
  bilder: string[] = [];
  /** Each upload gets an id of its own, also of a photo that is there already. */
  readonly uploads = new Map<string, string>();
  /** The texts in the order in which the user has sent them. */
  readonly gesendete: string[] = [];
  /** All that has ever arrived. */
  readonly angekommene: string[] = [];
  readonly verstoesse: string[] = [];
  /** The words that this device was shown last. */
  gesehenerText = '';
  private fremderText = { text: '', um: 0 };
  /** When the task had been reported that this device was shown last. */
  gesehen?: string | null;
  private vonKollege = false;

  kollege(status: 'OK' | 'NICHT_OK'): void {
    this.melden(status, new Date().toISOString(), true);
  }

  kollegeSchreibt(text: string): void {
    this.beschreibung = text;
    this.fremderText = { text, um: Date.now() };
  }

  /** `letzteTat` is when the user said something of a fault last. */
  bearbeite(
    { request: { url, body, urlWithParams }, um: gesendetUm, gesehen, gesehenerText }: Anfrage,
    letzteTat: number,
  ): object {
    const [, name] = /uploadId=([^&]+)/.exec(urlWithParams) ?? [];
    if (name) {
      const upload_id = `${this.uploads.size}-${name}`;
      this.uploads.set(upload_id, `foto:${name}`);
      return { upload_id };
    }
    // What was on its way when a colleague reported the task could not know.
    const istNichtOk =
      this.stand.status === 'NICHT_OK' ||
      (this.vonKollege && Date.parse(this.stand.bearbeitet_zeitpunkt_utc!) >= gesendetUm);
    const zeitpunkt = body?.['zeitpunkt_utc'] ?? '';
    switch (url.split('/aufgaben/').at(-1)!.split('/fehler/').at(-1)) {
      case 'A':
        this.gesehen = this.stand.bearbeitet_zeitpunkt_utc;
        this.gesehenerText = this.beschreibung;
        return {
          aufgabe: { ...ids, titel: 'Tor 3', ...this.stand },
          fehler: { ...ids, beschreibung: this.beschreibung, fehler_bilder_ids: this.bilder },
        };
      case 'ok':
        this.melden('OK', zeitpunkt);
        break;
      case 'nok': {
        const { status, bearbeitet_zeitpunkt_utc: um } = this.stand;
        if (status === 'OK' && (gesehen === um || !this.vonKollege)) {
          this.pruefe(Date.parse(um!) <= letzteTat, 'altes „Nicht OK“ über neuem OK');
        }
        this.melden('NICHT_OK', zeitpunkt);
        break;
      }
      case 'beschreibung':
        if (!body) {
          this.gesehenerText = this.beschreibung;
          return { beschreibung: this.beschreibung };
        }
        const { text, um } = this.fremderText;
        this.pruefe(this.beschreibung !== text || text === gesehenerText || um >= gesendetUm, 'Text über ungesehenem');
        this.pruefe(istNichtOk, 'Text ohne „Nicht OK“');
        const [neu, alt] = [body['fehlerbeschreibung'], this.beschreibung].map((text) =>
          this.gesendete.lastIndexOf(text),
        );
        this.pruefe(neu >= alt, 'alter Text über neuem');
        this.beschreibung = body['fehlerbeschreibung'];
        this.angekommene.push(this.beschreibung);
        break;
      case 'bild_ids':
        return { aufgabe_id: 'A', bild_ids: this.bilder };
      case 'bild/hinzufuegen': {
        const foto = this.uploads.get(body!['bild_id'])!;
        this.pruefe(istNichtOk, 'Foto ohne „Nicht OK“');
        this.pruefe(!this.angekommene.includes(foto), 'Foto doppelt, vielleicht im nächsten Fehler');
        this.bilder = [...this.bilder, body!['bild_id']];
        this.angekommene.push(foto);
        break;
      }
      default:
        throw new Error(`Unbekannt: ${url}`);
    }
    return {};
  }

  private melden(status: 'OK' | 'NICHT_OK', bearbeitet_zeitpunkt_utc: string, vonKollege = false): void {
    this.vonKollege = vonKollege;
    this.stand = { status, bearbeitet_zeitpunkt_utc };
    if (status === 'OK') {
      [this.beschreibung, this.bilder, this.warOk] = ['', [], true];
    }
  }

  private pruefe(stimmt: boolean, verstoss: string): void {
    if (!stimmt) {
      this.verstoesse.push(verstoss);
    }
  }
}

describe('a fault, whatever happens to its parts', () => {
  const verbundenSeit = signal<number | null>(null);
  const geraet = new Map<string, unknown>();
  let server: Server;
  let netz: 'online' | 'langsam' | 'offline';
  /** What happens to the next commands. */
  let stoerungen: string[];
  let anfragen: Anfrage[];
  let form: ComponentFixture<FehlerbeschreibungPage> | undefined;
  /** What the user has entered and not given up, and when. */
  let eingaben: Map<string, number>;
  /** The photos that were refused while the hub was away. */
  let unerhoerte: string[];
  let letzterText: string;
  let letzteTat: number;
  let letztesOk: number;
  let zaehler: number;
  /** The task as the user sees it. */
  let gezeigt: Stand;

  const handle = (request: Anfrage['request']) =>
    new Observable<HttpResponse<unknown>>((antwort) => {
      const { gesehen, gesehenerText } = server;
      const anfrage = { um: Date.now(), request, antwort, gesehen, gesehenerText };
      anfragen.push(anfrage);
      setTimeout(() => netz !== 'langsam' && bedienen(), 5);
      setTimeout(() => antwort.error(new HttpErrorResponse({ status: 0 })), 20_000);
      return () => (anfragen = anfragen.filter((each) => each !== anfrage));
    });

  function bedienen(welche = anfragen): void {
    anfragen = anfragen.filter((each) => !welche.includes(each));
    for (const anfrage of welche) {
      const { request, antwort } = anfrage;
      const stoerung = request.url.includes('/command/') ? stoerungen.shift() : undefined;
      if (netz === 'offline' || stoerung === 'ausfallen') {
        antwort.error(new HttpErrorResponse({ status: netz === 'offline' ? 0 : 503 }));
        continue;
      }
      const body = stoerung === 'ablehnen' ? {} : server.bearbeite(anfrage, letzteTat);
      // The user's "OK" holds as soon as the server shows one.
      if (server.stand.status === 'OK') {
        eingaben.forEach((eingegeben, was) => eingegeben <= letztesOk && eingaben.delete(was));
      }
      if (stoerung === 'antwortVerlieren') {
        antwort.error(new HttpErrorResponse({ status: 0 }));
        continue;
      }
      antwort.next(new HttpResponse({ body }));
      antwort.complete();
      if (stoerung === 'ablehnen' && !verbundenSeit()) {
        unerhoerte.push(server.uploads.get(request.body!['bild_id']) ?? '');
      } else if (stoerung === 'ablehnen') {
        TestBed.inject(Eintraege).abgelehnt();
        TestBed.inject(Store).dispatch(new WsCommandFailedAction({ user_id: 'U', error_text: 'Gerade nicht.' }));
      }
    }
  }

  function starten(): void {
    anfragen = [];
    form = undefined;
    // Nothing of the former run goes on, but the time.
    const now = Date.now();
    vi.useRealTimers();
    vi.useFakeTimers({ now });
    verbundenSeit.set(null);
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot([
          EintraegeEffects,
          op.VeranstaltungenAufgabeOkErfassenEffects,
          op.VeranstaltungenAufgabeNichtOkErfassenEffects,
        ]),
        FehlerbeschreibungPageModule,
      ],
      providers: [
        provideHttpClient(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: HttpBackend, useValue: { handle } },
        { provide: WebsocketService, useValue: { verbundenSeit } },
        {
          provide: ActivatedRoute,
          useValue: {
            snapshot: { params: { veranstaltungId: 'V', funktionsbereichId: 'F', checklisteId: 'C', aufgabeId: 'A' } },
          },
        },
        { provide: NavController, useValue: { navigateBack: async () => verlassen() } },
        { provide: NotificationService, useValue: { showError() {}, showMessage() {}, withdrawError() {} } },
        { provide: Rueckfrage, useValue: {} },
        { provide: ImageService, useValue: { getAufgabeFehlerBildScaledWithHttpInfo: () => NEVER } },
        {
          provide: FotoService,
          useValue: {
            fotoErstellen: (ordner: string) => TestBed.inject(FotoAblage).ablegen('data:image/png,x', ordner),
            fotoNachNeustart: async () => null,
          },
        },
        {
          provide: DeviceDatabase,
          useValue: {
            get: async (key: string) => geraet.get(key),
            set: async (key: string, value: unknown) => void geraet.set(key, value),
            keys: async () => [...geraet.keys()],
            delete: async (keys: string[]) => keys.forEach((key) => geraet.delete(key)),
          },
        },
      ],
    });
    TestBed.overrideComponent(FehlerbeschreibungPage, { set: { template: '', templateUrl: undefined } });
    TestBed.inject(Store).dispatch(new StartAppAction());
    verbinden();
  }

  function verbinden(): void {
    verbundenSeit.update((seit) => (netz === 'offline' ? null : (seit ?? Date.now())));
    TestBed.tick();
  }

  function oeffnen(): FehlerbeschreibungPage {
    if (!form) {
      form = TestBed.createComponent(FehlerbeschreibungPage);
      form.componentInstance.viewWillEnterPage();
    }
    return form.componentInstance;
  }

  function verlassen(): void {
    form?.componentInstance.viewWillLeavePage();
    form?.destroy();
    form = undefined;
  }

  function eingeben(was: string): void {
    letzteTat = Date.now();
    eingaben.set(was, letzteTat);
  }

  async function tue(was: string): Promise<void> {
    if (netz === 'online') {
      gezeigt = server.stand;
    }
    switch (was) {
      case 'nichtOk':
        if (gezeigt.status !== 'NICHT_OK') {
          letzteTat = Date.now();
          const aufgabe = { ...ids, titel: 'Tor 3', reihenfolge: 1, ...gezeigt };
          TestBed.inject(AufgabeMeldungen).nichtOk(aufgabe);
        }
        oeffnen();
        break;
      case 'ok':
        verlassen();
        letztesOk = Date.now();
        TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(ids)));
        break;
      case 'foto':
        await oeffnen().fotoErstellen();
        eingeben(TestBed.inject(FotoAblage).fotos().at(-1)!.bildId);
        break;
      case 'schreiben': {
        const { eingabe } = oeffnen();
        if (!eingabe.wirdGesendet()) {
          eingaben.delete(letzterText);
          letzterText = `Text ${++zaehler}.`;
          eingabe.setzen(letzterText);
          eingeben(letzterText);
        }
        break;
      }
      case 'senden':
        if (form?.componentInstance.eingabe.wert().startsWith('Text')) {
          // An older text may have come back: it counts again.
          eingaben.delete(letzterText);
          letzterText = form.componentInstance.eingabe.wert();
          eingeben(letzterText);
          server.gesendete.push(letzterText);
          void form.componentInstance.fehlerbeschreibungSenden();
        }
        break;
      case 'kollegeOk':
        server.kollege('OK');
        break;
      case 'kollegeNichtOk':
        server.kollege('NICHT_OK');
        break;
      case 'kollegeSchreibt':
        if (server.stand.status === 'NICHT_OK') {
          server.kollegeSchreibt(`Kollege ${++zaehler}.`);
        }
        break;
      case 'online':
      case 'langsam':
      case 'offline':
        netz = was;
        bedienen();
        verbinden();
        break;
      case 'fragenZuerst':
        bedienen(anfragen.filter(({ request }) => request.method === 'GET')); // commands take longer
        break;
      case 'hubWeg':
        verbundenSeit.set(null);
        TestBed.tick();
        break;
      case 'antwortVerlieren':
      case 'ablehnen':
      case 'ausfallen':
        stoerungen.push(was);
        break;
      case 'warten':
        await vi.advanceTimersByTimeAsync(6000);
        break;
      case 'langeWarten':
        await vi.advanceTimersByTimeAsync(70_000);
        break;
      case 'nochmal':
        letzteTat = Date.now();
        TestBed.inject(AufgabeMeldungen).nochmalSenden({ ...ids, titel: 'Tor 3', reihenfolge: 1, ...gezeigt });
        break;
      case 'verwerfen':
        eingaben.clear();
        TestBed.inject(AufgabeMeldungen).fehlerVerwerfen('A');
        break;
      case 'verlassen':
        verlassen();
        break;
      case 'neustart':
        starten();
    }
    await vi.advanceTimersByTimeAsync(100);
  }

  afterEach(() => vi.useRealTimers());

  it('arrives with its report and once, or stays in sight', async () => {
    const regel = fc.asyncProperty(fc.array(schritt, { maxLength: 30, size: 'max' }), async (ablauf) => {
      localStorage.clear();
      geraet.clear();
      server = new Server();
      [netz, stoerungen, eingaben, letzterText, letzteTat, letztesOk, zaehler] = ['online', [], new Map(), '', 0, 0, 0];
      unerhoerte = [];
      gezeigt = server.stand;
      starten();
      for (const was of ablauf) {
        await tue(was);
      }
      stoerungen = [];
      for (const was of ['online', 'verlassen', 'warten', 'langeWarten', 'neustart', 'warten', 'langeWarten']) {
        await tue(was);
      }
      if (server.warOk) {
        unerhoerte.forEach((foto) => eingaben.delete(foto)); // it may as well have been put right with the task
      }
      const ungesendete = JSON.stringify(TestBed.inject(Eintraege).ungesendete());
      const verlorene = [...eingaben.keys()].filter(
        (was) => !server.angekommene.includes(was) && !ungesendete.includes(was),
      );
      expect({ verstoesse: server.verstoesse, verlorene }).toEqual({ verstoesse: [], verlorene: [] });
    });
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 300, seed: 31, examples: schwierige.map((ablauf) => [ablauf]) });
  });
});
