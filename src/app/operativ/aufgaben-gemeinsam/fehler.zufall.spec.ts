/*
 * Plays random sequences of taps, network trouble, restarts and a colleague's reports against the
 * real page and its services, and checks that nothing the user entered gets lost or wrongly
 * replaced. The steps run through tue, which works the app as a user would and notes in the model
 * server what was entered, seen and said last. Requests reach that server through Zufallsnetz; it
 * answers them, keeps a history so that it can show old states, and collects violations. Only
 * after the whole sequence are these compared with an empty list, together with the entries that
 * neither arrived nor still wait on the device.
 */
import { provideHttpClient } from '@angular/common/http';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { NEVER } from 'rxjs';
import { GetBenutzerInfoErfolgreichAction } from '@lumra-app/clients/benutzerverwaltung';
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
import { AufgabeMeldungen } from './aufgabe-meldungen.service';
import { gesehenes, type Meldung, type Stand } from './aufgabe-wort';

/**
 * The weights add up to 41, and each group shares its own evenly: 'nichtOk' comes up in 10/41 ·
 * 1/4, about 6 % of the steps, 'neustart' in 3/41 · 1/4, about 2 %.
 */
const schritt = fc.oneof(
  { weight: 10, arbitrary: fc.constantFrom('nichtOk', 'foto', 'schreiben', 'senden') },
  {
    weight: 8,
    arbitrary: fc.constantFrom('ok', 'kommentar', 'freigeben', 'kollegeOk', 'kollegeNichtOk', 'kollegeSchreibt'),
  },
  { weight: 20, arbitrary: stoerung },
  { weight: 3, arbitrary: fc.constantFrom('verlassen', 'neustart', 'nochmal', 'verwerfen') },
);

/** Rare ones that chance once found. */
const schwierige: [verzug: number, ablauf: string[]][] = [
  [1500, ['antwortVerlieren', 'ok', 'kollegeNichtOk', 'nichtOk']],
  [0, ['langsam', 'nichtOk', 'neustart', 'nichtOk', 'fragenZuerst', 'verwerfen']],
];

/**
 * The same ids stand in the route parameters below, and 'A' is also the end of the url by which
 * antworte knows a read of the task.
 */
const ids = { aufgabe_id: 'A', veranstaltung_id: 'V', funktionsbereich_id: 'F', checkliste_id: 'C' };

/** What one of the two has said, and when. */
interface Teil {
  /**
   * A status, a text or the id of a photo, depending on the field of the Akte that holds it.
   */
  was: string;
  vonKollege: boolean;
  um: number;
}

/** What the server has of the task. */
interface Akte {
  /**
   * There is always a report, at first 'OFFEN'. Words and photos belong to a fault and go with it,
   * while the remark outlives a change of status.
   */
  bericht: Teil;
  worte?: Teil;
  kommentar?: Teil;
  bilder: readonly Teil[];
}

/** One task on the server. What it takes and what it shows has to make sense at every moment. */
class Server {
  private akte: Akte = { bericht: { was: 'OFFEN', vonKollege: false, um: 0 }, bilder: [] };
  /**
   * Newest first. The entry at 0 is the one that gezeigte falls back on while no later state is
   * old enough to be shown.
   */
  private readonly verlauf = [{ um: 0, akte: this.akte }];
  /** The texts in the order in which the user has sent them. */
  readonly gesendete: string[] = [];
  /** All that has ever arrived. */
  readonly angekommene: string[] = [];
  /**
   * Violations are gathered, not thrown, so that the sequence runs on and the test can list all of
   * them at its end.
   */
  readonly verstoesse: string[] = [];
  /** What the user has entered and not given up, and when. */
  readonly eingaben = new Map<string, number>();
  /** What the colleague has said and the user has seen. */
  readonly gesehene = new Set<Teil | undefined>();
  /** The user's last word. */
  wort?: { status: Meldung; um: number };

  /** So long it takes to show what it has taken. */
  constructor(private readonly verzug: number) {}

  /**
   * The newest state that is at least verzug old. With 1500, a change made at 10 000 is still
   * hidden at 11 000, where the limit is 9 500, and shows from 11 500 on.
   */
  get gezeigte(): Akte {
    return this.verlauf.find(({ um }) => um <= Date.now() - this.verzug)!.akte;
  }

  kollege(aenderung: Partial<Record<'bericht' | 'worte', string>>): void {
    const [[feld, was]] = Object.entries(aenderung);
    // Words of the colleague count only while there is a fault; otherwise they are dropped.
    // Nothing is checked here, as the rules on unseen parts bind the user's app alone.
    if (feld === 'bericht' || this.akte.bericht.was === 'NICHT_OK') {
      this.aendern({ [feld]: { was, vonKollege: true, um: Date.now() } });
    }
  }

  bearbeite(anfrage: Anfrage): object {
    // The request is carried out first, so that what follows judges the state it has led to.
    const antwort = this.antworte(anfrage);
    const { status, um = 0 } = this.wort ?? {};
    // It is enough that either the real or the shown state is done or matches the last word, since
    // the two can differ for as long as verzug.
    const gilt = [this.akte, this.gezeigte].some(({ bericht }) => ['OK', status].includes(bericht.was));
    if (status !== 'NICHT_OK' && gilt) {
      // Once a fault is over by the user's own later word, its words and photos need not arrive
      // any more. With a word at 5 000, a text from 4 000 is struck off, but one from 6 000 is
      // still owed.
      this.eingaben.forEach((seit, was) => seit <= um && this.eingaben.delete(was));
    }
    return antwort;
  }

  /** What was entered and is neither here nor, as far as the device knows, still to come. */
  verlorene(ungesendete: string): string[] {
    const { bericht } = this.akte;
    // A release also counts as fulfilled where the task is OK, because the app sends none for a
    // task that is done.
    const istDa = bericht.was === this.wort?.status || (bericht.was === 'OK' && this.wort?.status === 'FREIGEGEBEN');
    // The last word may be missing on the server only if a colleague reported after it or an entry
    // with '::wort' is still unsent.
    const gilt = !this.wort || istDa || bericht.vonKollege || ungesendete.includes('::wort');
    const verlorene = [...this.eingaben.keys()].filter((was) => !this.angekommene.includes(was));
    return [...verlorene.filter((was) => !ungesendete.includes(was)), ...(gilt ? [] : ['Letztes Wort verloren'])];
  }

  private antworte({ request: { url, body }, um }: Anfrage): object {
    const { bericht, worte, kommentar, bilder } = this.akte;
    // All that an OK, a release or a remark would end along with the fault. Without a fault there
    // is nothing of it to replace.
    const fehler = bericht.was === 'NICHT_OK' ? [bericht, worte, ...bilder] : [];
    // What follows the last '/aufgaben/', and in that the last '/fehler/', names the operation:
    // 'A/fehler/beschreibung' becomes 'beschreibung'. Reads answer with the delayed state,
    // commands work on the real one.
    switch (url.split('/aufgaben/').at(-1)!.split('/fehler/').at(-1)) {
      case 'A':
        return zeige(this.gezeigte);
      case 'bemerkung':
        if (!body) {
          return { bemerkung: this.gezeigte.kommentar?.was };
        }
        this.ersetze(um, ...fehler, kommentar);
        this.aendern({ kommentar: { was: body['bemerkung'], vonKollege: false, um: Date.now() } });
        this.melden('OK');
        break;
      case 'ok':
      case 'freigeben':
        this.ersetze(um, ...fehler);
        this.melden(url.endsWith('ok') ? 'OK' : 'FREIGEGEBEN');
        break;
      case 'nok':
        // A „Nicht OK“ may still arrive after the user has changed their mind, but it must not
        // have left after that.
        this.pruefe(this.wort?.status === 'NICHT_OK' || this.wort!.um >= um, 'zurückgenommenes „Nicht OK“');
        // With the tap at 5 000, a request from 5 060 passes as sent at once. One from 5 200 has
        // waited, and a colleague's report from the meantime must not be overrun by it unseen.
        if (um > this.wort!.um + 100) {
          this.ersetze(um, bericht); // else it left at the tap
        }
        this.melden('NICHT_OK');
        break;
      case 'beschreibung': {
        if (!body) {
          this.gesehene.add(this.gezeigte.worte); // the form shows it, also beside what is typed
          return { beschreibung: this.gezeigte.worte?.was };
        }
        const neue = body['fehlerbeschreibung'];
        this.ersetze(um, worte);
        this.pruefe(this.kannFehlerHaben(um), 'Text ohne „Nicht OK“');
        // The last position counts, because a text can be sent again. If 'Text 1.' and 'Text 2.'
        // were sent and 'Text 2.' is there, a late 'Text 1.' gives 0 >= 1 and is a violation.
        // Words of the colleague are not in the list, give -1 and never fail here.
        this.pruefe(
          this.gesendete.lastIndexOf(neue) >= this.gesendete.lastIndexOf(worte?.was ?? ''),
          'alter Text über neuem',
        );
        this.aendern({ worte: { was: neue, vonKollege: false, um: Date.now() } });
        this.angekommene.push(neue);
        break;
      }
      case 'bild_ids':
        return { aufgabe_id: 'A', bild_ids: this.gezeigte.bilder.map(({ was }) => was) };
      case 'bild/hinzufuegen': {
        const bild = { was: body!['bild_id'], vonKollege: false, um: Date.now() };
        this.pruefe(this.kannFehlerHaben(um), 'Foto ohne „Nicht OK“');
        this.pruefe(!bilder.some(({ was }) => fotoOf(was) === fotoOf(bild.was)), 'Foto doppelt');
        this.aendern({ bilder: [...bilder, bild] });
        // This has to be the form in which the step 'foto' notes its bildId, or verlorene would
        // miss a photo that has arrived.
        this.angekommene.push(fotoOf(bild.was));
        break;
      }
      default:
        throw new Error(`Unbekannt: ${url}`);
    }
    return {};
  }

  /** What was on its way when a colleague ended the fault, or left before that was shown, could not know. */
  private kannFehlerHaben(gesendetUm: number): boolean {
    // With a verzug of 1500 and a request sent at 10 000, a colleague's OK from 8 500 or later
    // excuses it, one from 8 400 does not. A fault that the user ended themselves excuses nothing.
    const { was, um, vonKollege } = this.akte.bericht;
    return was === 'NICHT_OK' || (vonKollege && um >= gesendetUm - this.verzug);
  }

  /**
   * Seen parts are found by identity, not by their text. This works because aendern copies the
   * Akte but hands on the same Teil objects.
   */
  private ersetze(gesendetUm: number, ...teile: (Teil | undefined)[]): void {
    const ungesehene = teile.filter((teil) => teil?.vonKollege && !this.gesehene.has(teil));
    ungesehene.forEach((teil) => this.pruefe(teil!.um >= gesendetUm - this.verzug, `ungesehen ersetzt: ${teil!.was}`));
  }

  private melden(was: Meldung): void {
    this.aendern({ bericht: { was, vonKollege: false, um: Date.now() } });
  }

  private aendern(aenderung: Partial<Akte>): void {
    const istVorbei = aenderung.bericht && aenderung.bericht.was !== 'NICHT_OK';
    // A new object each time, as the history still holds the old one. Any report but 'NICHT_OK'
    // takes words and photos with it, while a repeated 'NICHT_OK' keeps them.
    this.akte = { ...this.akte, ...aenderung, ...(istVorbei && { worte: undefined, bilder: [] }) };
    this.verlauf.unshift({ um: Date.now(), akte: this.akte });
  }

  private pruefe(stimmt: boolean, verstoss: string): void {
    if (!stimmt) {
      this.verstoesse.push(verstoss);
    }
  }
}

/** As the app gets it. */
function zeige({ bericht, worte, kommentar, bilder }: Akte): Stand {
  // 'I' is the user whom starten signs in, so that the app can tell their own reports from those
  // of 'K'.
  return {
    aufgabe: {
      ...ids,
      titel: 'Tor 3',
      reihenfolge: 1,
      status: bericht.was as Meldung,
      bearbeitet_benutzer: { benutzer_id: bericht.vonKollege ? 'K' : 'I' } as op.Benutzer,
      bearbeitet_zeitpunkt_utc: new Date(bericht.um).toISOString(),
      bemerkung: kommentar?.was,
    },
    fehler: { aufgabe_id: 'A', beschreibung: worte?.was, fehler_bilder_ids: bilder.map(({ was }) => was) },
  };
}

describe('a fault, whatever happens to its parts', () => {
  let netz: Zufallsnetz;
  let server: Server;
  let form: ComponentFixture<FehlerbeschreibungPage> | undefined;
  let letzterText: string;
  let zaehler: number;
  /** The task as the user sees it. */
  let gezeigt: Akte;

  const starten = () =>
    netz.starten(() => {
      // A restart drops the page without its leave hook, unlike verlassen. The server lives on, so
      // only the app begins anew.
      form = undefined;
      TestBed.configureTestingModule({
        imports: [
          StoreModule.forRoot(),
          EffectsModule.forRoot([
            EintraegeEffects,
            op.VeranstaltungenAufgabeBemerkungErfassenEffects,
            op.VeranstaltungenAufgabeFreigebenEffects,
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
      // Without a template only the class of the page runs; the steps call its methods directly.
      TestBed.overrideComponent(FehlerbeschreibungPage, { set: { template: '', templateUrl: undefined } });
      TestBed.inject(Store).dispatch(new GetBenutzerInfoErfolgreichAction({ benutzer_id: 'I' } as op.Benutzer));
    });

  function oeffnen(): FehlerbeschreibungPage {
    if (!form) {
      // An open page is kept and not entered a second time, so that what is typed in it stays.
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

  /** The user looks at what is on their screen, and says something. */
  function melden(status: Meldung, text?: string): void {
    // This has to come before the report goes out, since the server judges arriving requests by
    // the last word. What is known is taken from the screen, which can be out of date.
    ansehen(status);
    const stand = zeige(gezeigt);
    TestBed.inject(AufgabeMeldungen).melden(stand.aufgabe, status, gesehenes(stand), text);
  }

  function ansehen(status: Meldung): void {
    [gezeigt.bericht, gezeigt.worte, gezeigt.kommentar, ...gezeigt.bilder].forEach((teil) => server.gesehene.add(teil));
    server.wort = { status, um: Date.now() };
  }

  async function tue(was: string): Promise<void> {
    // Offline the screen keeps the last state it got, so the user may act on something long
    // overtaken.
    if (netz.istOnline) {
      gezeigt = server.gezeigte;
    }
    const stand = zeige(gezeigt);
    // A status that is still on its way goes before the shown one, so a second tap on the same
    // status says nothing new.
    const status = TestBed.inject(AufgabeMeldungen).kommenderStatus(stand.aufgabe) ?? gezeigt.bericht.was;
    switch (was) {
      case 'nichtOk':
        if (status !== 'NICHT_OK') {
          melden('NICHT_OK');
        }
        oeffnen();
        break;
      case 'ok':
        verlassen();
        if (status !== 'OK') {
          melden('OK');
        }
        break;
      case 'freigeben':
        verlassen();
        if (!['OK', 'FREIGEGEBEN'].includes(status)) {
          melden('FREIGEGEBEN', 'Regen');
        }
        break;
      case 'kommentar':
        verlassen();
        melden('OK', `Kommentar ${++zaehler}.`);
        break;
      case 'foto':
        await oeffnen().fotoErstellen();
        eingeben(TestBed.inject(FotoAblage).fotos().at(-1)!.bildId);
        break;
      case 'schreiben': {
        const { eingabe } = oeffnen();
        // The new draft takes the place of the old one, which therefore is no longer owed.
        server.eingaben.delete(letzterText);
        // The full stop closes the number: verlorene searches in a string, and 'Text 1.' is not
        // found in 'Text 12.'.
        letzterText = `Text ${++zaehler}.`;
        eingabe.setzen(letzterText);
        eingeben(letzterText);
        break;
      }
      case 'senden':
        if (form?.componentInstance.eingabe.wert().startsWith('Text') && !form.componentInstance.eingabe.inzwischen()) {
          // An older text may have come back: it counts again.
          server.eingaben.delete(letzterText);
          letzterText = form.componentInstance.eingabe.wert();
          eingeben(letzterText);
          ansehen('NICHT_OK');
          // Noted before sending, because the server checks the order of the texts against this
          // list. The sending itself is not awaited, so that later steps can fall into it.
          server.gesendete.push(letzterText);
          void form.componentInstance.fehlerbeschreibungSenden();
        }
        break;
      case 'kollegeOk':
        server.kollege({ bericht: 'OK' });
        break;
      case 'kollegeNichtOk':
        server.kollege({ bericht: 'NICHT_OK' });
        break;
      case 'kollegeSchreibt':
        server.kollege({ worte: `Kollege ${++zaehler}.` });
        break;
      case 'nochmal': {
        const offenes = TestBed.inject(AufgabeMeldungen).offenes(stand);
        if (offenes) {
          ansehen(offenes.status);
          TestBed.inject(AufgabeMeldungen).nochmal(stand);
        }
        break;
      }
      case 'verwerfen':
        if (TestBed.inject(AufgabeMeldungen).offenes(stand)) {
          // Whoever gives up is owed nothing any more, neither entries nor the last word.
          server.eingaben.clear();
          server.wort = undefined;
          TestBed.inject(AufgabeMeldungen).aufgeben(stand);
        }
        break;
      case 'verlassen':
        verlassen();
        break;
      case 'neustart':
        vi.setSystemTime(Date.now() + 2000); // no app starts faster
        starten();
    }
    // The network gets each step, also those handled above. Disturbances have no case there and
    // take effect only here.
    await netz.tue(was);
  }

  afterEach(() => vi.useRealTimers());

  it('arrives with its report and once, or stays in sight', async () => {
    // Without size 'max' fast-check would tend to much shorter sequences than the 30 allowed. The
    // fixed seed repeats the same ones on each run, and schwierige are tried first.
    const regel = fc.asyncProperty(
      fc.constantFrom(0, 1500),
      fc.array(schritt, { maxLength: 30, size: 'max' }),
      async (verzug, ablauf) => {
        server = new Server(verzug);
        netz = new Zufallsnetz(server);
        [letzterText, zaehler, gezeigt] = ['', 0, server.gezeigte];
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
