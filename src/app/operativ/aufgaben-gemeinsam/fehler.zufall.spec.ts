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
  { weight: 5, arbitrary: fc.constantFrom('ok', 'kollegeOk', 'kollegeNichtOk', 'kollegeSchreibt') },
  { weight: 20, arbitrary: stoerung },
  { weight: 3, arbitrary: fc.constantFrom('verlassen', 'neustart', 'nochmal', 'verwerfen') },
);

/** Rare ones that chance once found. */
const schwierige = [
  ['schreiben', 'senden', 'verlassen', 'nichtOk', 'online', 'schreiben', 'senden', 'neustart', 'nichtOk'],
  ['ausfallen', 'nichtOk', 'langsam', 'ok', 'warten', 'fragenZuerst'],
  ['schreiben', 'hubWeg', 'ablehnen', 'senden', 'kollegeOk'],
  ['antwortVerlieren', 'langsam', 'ablehnen', 'foto', 'ok', 'ok', 'online'],
];

const ids = { aufgabe_id: 'A', veranstaltung_id: 'V', funktionsbereich_id: 'F', checkliste_id: 'C' };
type Stand = Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;

/** When the task had been reported that this device was shown last, and its words. */
interface Wissen {
  gemeldet?: string | null;
  text: string;
}

/** One task on the server. What it takes and what it shows has to make sense at every moment. */
class Server {
  stand: Stand = { status: 'OFFEN' };
  beschreibung = '';
  bilder: string[] = [];
  /** The texts in the order in which the user has sent them. */
  readonly gesendete: string[] = [];
  /** All that has ever arrived. */
  readonly angekommene: string[] = [];
  readonly verstoesse: string[] = [];
  /** What the user has entered and not given up, and when. */
  readonly eingaben = new Map<string, number>();
  /** When they have said something of a fault last, … */
  letzteTat = 0;
  /** … and when that there is none: that holds as soon as the server shows an "OK". */
  letztesOk = 0;
  private gesehen: Wissen = { text: '' };
  private fremderText = { text: '', um: 0 };
  private vonKollege = false;

  kollege(status: 'OK' | 'NICHT_OK'): void {
    this.melden(status, new Date().toISOString(), true);
  }

  kollegeSchreibt(text: string): void {
    this.beschreibung = text;
    this.fremderText = { text, um: Date.now() };
  }

  wissen = () => this.gesehen;

  bearbeite(anfrage: Anfrage<Wissen>): object {
    const antwort = this.antworte(anfrage);
    if (this.stand.status === 'OK') {
      this.eingaben.forEach((um, was) => um <= this.letztesOk && this.eingaben.delete(was));
    }
    return antwort;
  }

  /** What was entered and is neither here nor, as far as the device knows, still to come. */
  verlorene(ungesendete: string): string[] {
    return [...this.eingaben.keys()].filter((was) => !this.angekommene.includes(was) && !ungesendete.includes(was));
  }

  private antworte({ request: { url, body }, um: gesendetUm, wissen }: Anfrage<Wissen>): object {
    // What was on its way when a colleague reported the task could not know.
    const istNichtOk =
      this.stand.status === 'NICHT_OK' ||
      (this.vonKollege && Date.parse(this.stand.bearbeitet_zeitpunkt_utc!) >= gesendetUm);
    const zeitpunkt = body?.['zeitpunkt_utc'] ?? '';
    switch (url.split('/aufgaben/').at(-1)!.split('/fehler/').at(-1)) {
      case 'A':
        this.gesehen = { gemeldet: this.stand.bearbeitet_zeitpunkt_utc, text: this.beschreibung };
        return {
          aufgabe: { ...ids, titel: 'Tor 3', ...this.stand },
          fehler: { ...ids, beschreibung: this.beschreibung, fehler_bilder_ids: this.bilder },
        };
      case 'ok':
        this.melden('OK', zeitpunkt);
        break;
      case 'nok': {
        const { status, bearbeitet_zeitpunkt_utc: um } = this.stand;
        if (status === 'OK' && (wissen.gemeldet === um || !this.vonKollege)) {
          this.pruefe(Date.parse(um!) <= this.letzteTat, 'altes „Nicht OK“ über neuem OK');
        }
        this.melden('NICHT_OK', zeitpunkt);
        break;
      }
      case 'beschreibung':
        if (!body) {
          this.gesehen = { ...this.gesehen, text: this.beschreibung };
          return { beschreibung: this.beschreibung };
        }
        const { text, um } = this.fremderText;
        this.pruefe(this.beschreibung !== text || text === wissen.text || um >= gesendetUm, 'Text über ungesehenem');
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
        const foto = fotoOf(body!['bild_id']);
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
      [this.beschreibung, this.bilder] = ['', []];
    }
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
    server.letzteTat = Date.now();
    server.eingaben.set(was, server.letzteTat);
  }

  async function tue(was: string): Promise<void> {
    if (netz.istOnline) {
      gezeigt = server.stand;
    }
    const aufgabe = { ...ids, titel: 'Tor 3', reihenfolge: 1, ...gezeigt };
    switch (was) {
      case 'nichtOk':
        if (gezeigt.status !== 'NICHT_OK') {
          server.letzteTat = Date.now();
          TestBed.inject(AufgabeMeldungen).nichtOk(aufgabe);
        }
        oeffnen();
        break;
      case 'ok':
        verlassen();
        server.letztesOk = Date.now();
        TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(ids)));
        break;
      case 'foto':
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
      case 'nochmal':
        server.letzteTat = Date.now();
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
        starten();
    }
    await netz.tue(was);
  }

  afterEach(() => vi.useRealTimers());

  it('arrives with its report and once, or stays in sight', async () => {
    const regel = fc.asyncProperty(fc.array(schritt, { maxLength: 30, size: 'max' }), async (ablauf) => {
      server = new Server();
      netz = new Zufallsnetz(server);
      [letzterText, zaehler, gezeigt] = ['', 0, server.stand];
      starten();
      await netz.spielen(ablauf, tue);
      const ungesendete = JSON.stringify(TestBed.inject(Eintraege).ungesendete());
      expect([...server.verstoesse, ...server.verlorene(ungesendete)]).toEqual([]);
    });
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 300, seed: 31, examples: schwierige.map((ablauf) => [ablauf]) });
  });
});
