import { provideHttpClient } from '@angular/common/http';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { NEVER } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ImageService } from '@lumra-app/providers';
import { EintraegeEffects } from 'app/eintraege.effects';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService } from 'app/shared/formular/command.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { type Anfrage, fotoOf, stoerung, Zufallsnetz } from 'app/shared/formular/zufall.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { FehlerbeschreibungPageModule } from '../fehlerbeschreibung/fehlerbeschreibung.module';
import { FehlerbeschreibungPage } from '../fehlerbeschreibung/fehlerbeschreibung.page';
import { meldung } from './aufgabe-ids';
import { AufgabeMeldungen } from './aufgabe-meldungen.service';

const schritt = fc.oneof(
  { weight: 10, arbitrary: fc.constantFrom('nichtOk', 'foto', 'schreiben', 'senden') },
  { weight: 6, arbitrary: fc.constantFrom('ok', 'kommentar', 'kollegeOk', 'kollegeNichtOk', 'kollegeSchreibt') },
  { weight: 20, arbitrary: stoerung },
  { weight: 3, arbitrary: fc.constantFrom('verlassen', 'neustart', 'nochmal', 'verwerfen') },
);

/** Rare ones that chance once found. */
const schwierige: [verzug: number, ablauf: string[]][] = [
  [0, ['schreiben', 'senden', 'verlassen', 'nichtOk', 'online', 'schreiben', 'senden', 'neustart', 'nichtOk']],
  [0, ['ausfallen', 'nichtOk', 'langsam', 'ok', 'warten', 'fragenZuerst']],
  [0, ['schreiben', 'hubWeg', 'ablehnen', 'senden', 'kollegeOk']],
  [0, ['antwortVerlieren', 'langsam', 'ablehnen', 'foto', 'ok', 'ok', 'online']],
  [1500, ['nichtOk', 'warten', 'foto', 'ok', 'offline', 'warten', 'online', 'nichtOk']],
  [1500, ['ok', 'foto', 'online', 'kollegeNichtOk', 'neustart', 'nichtOk', 'offline', 'ok']],
  [1500, ['langsam', 'foto', 'ok', 'kollegeNichtOk', 'warten', 'kommentar', 'nichtOk']],
  [1500, ['ok', 'warten', 'kollegeNichtOk', 'ok', 'foto', 'ok', 'foto']],
  [1500, ['nichtOk', 'warten', 'ok', 'ablehnen', 'ok', 'foto']],
  [1500, ['foto', 'antwortVerlieren', 'neustart', 'nichtOk', 'kollegeOk', 'warten', 'ok', 'nichtOk']],
];

const ids = { aufgabe_id: 'A', veranstaltung_id: 'V', funktionsbereich_id: 'F', checkliste_id: 'C' };
type Stand = Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;

/** When the task had been reported that this device was shown last, and its words. */
interface Wissen {
  gemeldet?: string | null;
  text: string;
}

/** What the server has of the task. */
interface Akte {
  stand: Stand;
  beschreibung: string;
  bilder: string[];
}

/** One task on the server. What it takes and what it shows has to make sense at every moment. */
class Server {
  private akte: Akte = { stand: { status: 'OFFEN' }, beschreibung: '', bilder: [] };
  private readonly verlauf = [{ um: 0, akte: this.akte }];
  /** The texts in the order in which the user has sent them. */
  readonly gesendete: string[] = [];
  /** All that has ever arrived. */
  readonly angekommene: string[] = [];
  readonly verstoesse: string[] = [];
  /** What the user has entered and not given up, and when. */
  readonly eingaben = new Map<string, number>();
  /** When they have reported a fault last, or a part of it, … */
  letzteMeldung = 0;
  /** … and when that there is none: that holds as soon as the server shows an "OK". */
  letztesOk = 0;
  /** The user has wanted all that waits to be sent, however the task stands. */
  wurdeNochmalGesendet = false;
  private gesehen: Wissen = { text: '' };
  private fremderText = { text: '', um: 0 };
  private vonKollege = false;

  /** So long it takes to show what it has taken. */
  constructor(private readonly verzug: number) {}

  get gezeigte(): Akte {
    return this.verlauf.find(({ um }) => um <= Date.now() - this.verzug)!.akte;
  }

  kollege(status: 'OK' | 'NICHT_OK'): void {
    this.melden(status, new Date().toISOString(), true);
  }

  kollegeSchreibt(text: string): void {
    if (this.akte.stand.status === 'NICHT_OK') {
      this.aendern({ beschreibung: text });
      this.fremderText = { text, um: Date.now() };
    }
  }

  wissen = () => this.gesehen;

  bearbeite(anfrage: Anfrage<Wissen>): object {
    const antwort = this.antworte(anfrage);
    if ([this.akte, this.gezeigte].some(({ stand }) => stand.status === 'OK')) {
      this.eingaben.forEach((um, was) => um <= this.letztesOk && this.eingaben.delete(was));
    }
    return antwort;
  }

  /** What was entered and is neither here nor, as far as the device knows, still to come. */
  verlorene(ungesendete: string): string[] {
    return [...this.eingaben.keys()].filter((was) => !this.angekommene.includes(was) && !ungesendete.includes(was));
  }

  private antworte({ request: { url, body }, um: gesendetUm, wissen }: Anfrage<Wissen>): object {
    const { stand, beschreibung, bilder } = this.akte;
    // What was on its way when a colleague reported the task, or left before that was shown, could not know.
    const gewusstUm = gesendetUm - this.verzug;
    const istNichtOk =
      stand.status === 'NICHT_OK' || (this.vonKollege && Date.parse(stand.bearbeitet_zeitpunkt_utc!) >= gewusstUm);
    const zeitpunkt = body?.['zeitpunkt_utc'] ?? '';
    switch (url.split('/aufgaben/').at(-1)!.split('/fehler/').at(-1)) {
      case 'A': {
        const { stand, beschreibung, bilder } = this.gezeigte;
        this.gesehen = { gemeldet: stand.bearbeitet_zeitpunkt_utc, text: beschreibung };
        return {
          aufgabe: { ...ids, titel: 'Tor 3', ...stand },
          fehler: { ...ids, beschreibung, fehler_bilder_ids: bilder },
        };
      }
      case 'bemerkung': {
        const gemeldetUm = stand.bearbeitet_zeitpunkt_utc ?? '';
        const istUngesehen = stand.status === 'NICHT_OK' && this.vonKollege && gemeldetUm !== body!['bemerkung'];
        this.pruefe(!istUngesehen || Date.parse(gemeldetUm) >= gewusstUm, 'ungesehener Fehler weg');
        this.melden('OK', zeitpunkt);
        break;
      }
      case 'ok':
        this.melden('OK', zeitpunkt);
        break;
      case 'nok': {
        const { status, bearbeitet_zeitpunkt_utc: um } = stand;
        if (status === 'OK' && (wissen.gemeldet === um || !this.vonKollege)) {
          this.pruefe(Date.parse(um!) <= this.letzteMeldung, 'altes „Nicht OK“ über neuem OK');
        }
        const istZurueckgenommen = this.letzteMeldung < this.letztesOk && this.letztesOk < gesendetUm;
        this.pruefe(!istZurueckgenommen, 'zurückgenommenes „Nicht OK“');
        this.melden('NICHT_OK', zeitpunkt);
        break;
      }
      case 'beschreibung':
        if (!body) {
          this.gesehen = { ...this.gesehen, text: this.gezeigte.beschreibung };
          return { beschreibung: this.gezeigte.beschreibung };
        }
        const { text, um } = this.fremderText;
        this.pruefe(!text || beschreibung !== text || text === wissen.text || um >= gewusstUm, 'Text über ungesehenem');
        this.pruefe(istNichtOk, 'Text ohne „Nicht OK“');
        const neue = body['fehlerbeschreibung'];
        const [neu, alt] = [neue, beschreibung].map((text) => this.gesendete.lastIndexOf(text));
        this.pruefe(neu >= alt, 'alter Text über neuem');
        this.aendern({ beschreibung: neue });
        this.angekommene.push(neue);
        break;
      case 'bild_ids':
        return { aufgabe_id: 'A', bild_ids: this.gezeigte.bilder };
      case 'bild/hinzufuegen': {
        const foto = fotoOf(body!['bild_id']);
        this.pruefe(istNichtOk, 'Foto ohne „Nicht OK“');
        const istGewollt = this.wurdeNochmalGesendet && !bilder.some((bildId) => fotoOf(bildId) === foto);
        this.pruefe(!this.angekommene.includes(foto) || istGewollt, 'Foto doppelt, vielleicht im nächsten Fehler');
        this.aendern({ bilder: [...bilder, body!['bild_id']] });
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
    this.aendern({
      stand: { status, bearbeitet_zeitpunkt_utc },
      ...(status === 'OK' && { beschreibung: '', bilder: [] }),
    });
  }

  private aendern(aenderung: Partial<Akte>): void {
    this.akte = { ...this.akte, ...aenderung };
    this.verlauf.unshift({ um: Date.now(), akte: this.akte });
  }

  private pruefe(stimmt: boolean, verstoss: string): void {
    if (!stimmt) {
      this.verstoesse.push(verstoss);
    }
  }
}

describe('a fault, whatever happens to its parts', () => {
  let netz: Zufallsnetz<Wissen>;
  let server: Server;
  let form: ComponentFixture<FehlerbeschreibungPage> | undefined;
  let letzterText: string;
  let zaehler: number;
  /** The task as the user sees it. */
  let gezeigt: Stand;

  const starten = () =>
    netz.starten(() => {
      form = undefined;
      TestBed.configureTestingModule({
        imports: [
          StoreModule.forRoot(),
          EffectsModule.forRoot([
            EintraegeEffects,
            op.VeranstaltungenAufgabeBemerkungErfassenEffects,
            op.VeranstaltungenAufgabeOkErfassenEffects,
            op.VeranstaltungenAufgabeNichtOkErfassenEffects,
          ]),
          FehlerbeschreibungPageModule,
        ],
        providers: [
          provideHttpClient(),
          provideTranslateService(),
          provideFormularTesting(),
          ...netz.providers,
          {
            provide: ActivatedRoute,
            useValue: {
              snapshot: {
                params: { veranstaltungId: 'V', funktionsbereichId: 'F', checklisteId: 'C', aufgabeId: 'A' },
              },
            },
          },
          { provide: NavController, useValue: { navigateBack: async () => verlassen() } },
          { provide: Rueckfrage, useValue: {} },
          { provide: ImageService, useValue: { getAufgabeFehlerBildScaledWithHttpInfo: () => NEVER } },
        ],
      });
      TestBed.overrideComponent(FehlerbeschreibungPage, { set: { template: '', templateUrl: undefined } });
    });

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
    server.eingaben.set(was, Date.now());
  }

  async function tue(was: string): Promise<void> {
    if (netz.istOnline) {
      gezeigt = server.gezeigte.stand;
    }
    const aufgabe = { ...ids, titel: 'Tor 3', reihenfolge: 1, ...gezeigt };
    switch (was) {
      case 'nichtOk':
        if ((TestBed.inject(AufgabeMeldungen).kommenderStatus(aufgabe) ?? gezeigt.status) !== 'NICHT_OK') {
          server.letzteMeldung = Date.now();
          TestBed.inject(AufgabeMeldungen).nichtOk(aufgabe);
        }
        oeffnen();
        break;
      case 'ok':
        verlassen();
        server.letztesOk = Date.now();
        TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(ids)));
        break;
      case 'kommentar': {
        verlassen();
        server.letztesOk = Date.now();
        const request = { ...meldung(ids), bemerkung: gezeigt.bearbeitet_zeitpunkt_utc ?? '' };
        void TestBed.inject(CommandService).send(
          new op.PostAufgabeBemerkungErfassenAction(request, { titel: 'Tor 3', gezeigte: aufgabe }),
        );
        break;
      }
      case 'foto':
        server.letzteMeldung = Date.now();
        await oeffnen().fotoErstellen();
        eingeben(TestBed.inject(FotoAblage).fotos().at(-1)!.bildId);
        break;
      case 'schreiben': {
        const { eingabe } = oeffnen();
        server.eingaben.delete(letzterText);
        letzterText = `Text ${++zaehler}.`;
        eingabe.setzen(letzterText);
        eingeben(letzterText);
        break;
      }
      case 'senden':
        if (form?.componentInstance.eingabe.wert().startsWith('Text')) {
          // An older text may have come back: it counts again.
          server.eingaben.delete(letzterText);
          letzterText = form.componentInstance.eingabe.wert();
          eingeben(letzterText);
          server.letzteMeldung = Date.now();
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
        server.kollegeSchreibt(`Kollege ${++zaehler}.`);
        break;
      case 'nochmal':
        server.letzteMeldung = Date.now();
        server.wurdeNochmalGesendet = true;
        TestBed.inject(AufgabeMeldungen).nochmalSenden(aufgabe);
        break;
      case 'verwerfen':
        server.eingaben.clear();
        TestBed.inject(AufgabeMeldungen).fehlerVerwerfen('A');
        break;
      case 'verlassen':
        verlassen();
        break;
      case 'neustart':
        vi.setSystemTime(Date.now() + 2000); // no app starts faster
        starten();
    }
    await netz.tue(was);
  }

  afterEach(() => vi.useRealTimers());

  it('arrives with its report and once, or stays in sight', async () => {
    const regel = fc.asyncProperty(
      fc.constantFrom(0, 1500),
      fc.array(schritt, { maxLength: 30, size: 'max' }),
      async (verzug, ablauf) => {
        server = new Server(verzug);
        netz = new Zufallsnetz(server);
        [letzterText, zaehler, gezeigt] = ['', 0, server.gezeigte.stand];
        starten();
        await netz.spielen(ablauf, tue);
        const ungesendete = JSON.stringify(TestBed.inject(Eintraege).ungesendete());
        expect([...server.verstoesse, ...server.verlorene(ungesendete)]).toEqual([]);
      },
    );
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 300, seed: 31, examples: schwierige });
  });
});
