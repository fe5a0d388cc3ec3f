/*
 * Plays random sequences of user steps and network disturbances against four real forms and checks
 * that no text or photo gets lost, mixed up or stored twice. A generated step goes through tue to
 * the open page, whose requests end in a simulated server that notes every breach of its rules. At
 * the end the server's records and the entries still unsent are compared with what the user typed
 * last. Server, network and the sets of expected inputs are renewed for each run, but outlive a
 * restart of the app within it.
 */
import { provideHttpClient } from '@angular/common/http';
import type { Type } from '@angular/core';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { of } from 'rxjs';
import { GetMandantClientConfigErfolgreichAction } from '@lumra-app/clients/api';
import type { IncidentAnlegen2Request } from '@lumra-app/clients/incidents';
import type { TroubleTicketSendenRequest } from '@lumra-app/clients/kommunikation';
import * as qs from '@lumra-app/clients/qschecks';
import * as op from '@lumra-app/clients/veranstaltungen';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { ImageService } from '@lumra-app/providers';
import { EintraegeEffects } from 'app/eintraege.effects';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import type { Eingabe } from 'app/shared/formular/eingabe';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { type Anfrage, fotoOf, stoerung, Zufallsnetz } from 'app/shared/formular/zufall.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { AktuelleVeranstaltungSetzenAction } from './app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers } from './app-state/app.state.reducer';
import { IncidentPageModule } from './incident-management/incident/incident.module';
import { IncidentPage } from './incident-management/incident/incident.page';
import { MitteilungPageModule } from './mitteilung/mitteilung.module';
import { MitteilungPage } from './mitteilung/mitteilung.page';
import { initialPageState as home, QsChecksHomeFeature } from './qschecks/qschecks-home/qschecks-home.reducer';
import { QsChecksPrueflaufBemerkungPageModule } from './qschecks/qschecks-prueflauf-bemerkung/qschecks-prueflauf-bemerkung.module';
import { QschecksPrueflaufBemerkungPage } from './qschecks/qschecks-prueflauf-bemerkung/qschecks-prueflauf-bemerkung.page';
import {
  QsChecksPrueflaufUebersichtFeature,
  reducers as uebersichtReducers,
} from './qschecks/qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import { TicketPageModule } from './ticket/ticket.module';
import { TicketPage } from './ticket/ticket.page';

/**
 * The weights add up to 42, so a disturbance comes in 20 of 42 steps. Repeated names count twice:
 * a step from the first group is writing or sending in two of five cases each, and a photo in one.
 */
const schritt = fc.oneof(
  { weight: 14, arbitrary: fc.constantFrom('schreiben', 'schreiben', 'senden', 'senden', 'foto') },
  { weight: 4, arbitrary: fc.constantFrom('verlassen', 'verlassen', 'neustart') },
  { weight: 4, arbitrary: fc.constantFrom('kollege', 'behalten', 'uebernehmen') },
  { weight: 20, arbitrary: stoerung },
);

/** What a screen has to be asked differently. */
interface Formular<Seite> {
  seite: Type<Seite>;
  /**
   * Imported into the test app so that the form runs with its own reducers and effects.
   */
  modul: Type<unknown>;
  /** Not every form takes photos. */
  foto?: (seite: Seite) => Promise<void>;
  schreiben: (seite: Seite, text: string) => void;
  /**
   * Reads back what the form holds now; tue decides by it whether a text is continued or begun.
   */
  text: (seite: Seite) => string;
  senden: (seite: Seite) => Promise<void>;
  eingabe: (
    seite: Seite,
  ) => Pick<
    Eingabe<object>,
    'wirdGesendet' | 'istGescheitert' | 'istOffen' | 'inzwischen' | 'behalten' | 'uebernehmen'
  >;
  /** Where the command of the form goes, and what it holds. */
  befehl: string;
  /**
   * Brings the different request bodies into one shape, so that the server can check all forms by
   * the same rules.
   */
  inhalt: (body: Body) => Inhalt;
}

/**
 * Ionic's page hooks. The test calls them itself, as no router outlet is there to do it, and a
 * page may lack them.
 */
interface Besucht {
  viewWillEnterPage(): void;
  viewWillLeavePage(): void;
}

/**
 * Without an id each command makes a record of its own. texte holds every text field of one
 * command, and all of them must be equal.
 */
interface Inhalt {
  id?: string;
  texte: string[];
  fotos?: string[];
  zeitpunkt_utc?: string;
}

/**
 * An intersection, so that each inhalt can take its own fields out of the body. No request really
 * holds all of them.
 */
type Body = TroubleTicketSendenRequest &
  op.MitteilungenSendenRequest2 &
  IncidentAnlegen2Request &
  qs.PrueflaufBemerkungRequest;

/**
 * Each form is checked against its own page type first; only then is that type given up, so that
 * all can stand in one table.
 */
const spiel = <Seite>(formular: Formular<Seite>) => formular as unknown as Formular<FotoSeite>;

const formulare = {
  ticket: spiel({
    seite: TicketPage,
    modul: TicketPageModule,
    foto: (seite) => seite.fotoErstellen(),
    // The recipient has to be the one that starten puts into the client configuration.
    schreiben: (seite, beschreibung) => seite.eingabe.setzen({ empfaenger: 'Technik', beschreibung }),
    text: (seite) => seite.eingabe.wert().beschreibung,
    senden: (seite) => seite.troubleTicketSenden(),
    eingabe: (seite) => seite.eingabe,
    befehl: '/troubleticket/senden',
    inhalt: ({ troubleticket_id: id, text, image_upload_ids: fotos }) => ({ id, texte: [text], fotos }),
  }),
  mitteilung: spiel({
    seite: MitteilungPage,
    modul: MitteilungPageModule,
    schreiben: (seite, mitteilungstext) => seite.eingabe.setzen({ mitteilungstext, istMitteilungAnAlle: true }),
    text: (seite) => seite.eingabe.wert().mitteilungstext,
    senden: (seite) => seite.mitteilungSenden(),
    eingabe: (seite) => seite.eingabe,
    befehl: '/mitteilungen/senden2',
    inhalt: ({ text, zeitpunkt_utc }) => ({ texte: [text], zeitpunkt_utc }),
  }),
  incident: spiel({
    seite: IncidentPage,
    modul: IncidentPageModule,
    foto: (seite) => seite.fotoErstellen(),
    // Title and description get the same text on purpose: if a command combines two versions, the
    // server sees two different texts and notes it.
    schreiben: (seite, text) => {
      seite.setzeTitel(text);
      seite.setzeBeschreibung(text);
    },
    text: (seite) => seite.eingabe.wert().titel ?? '',
    senden: (seite) => seite.ok(),
    eingabe: (seite) => seite.eingabe,
    befehl: '/anlegen2',
    inhalt: ({ incident_id: id, anlegen_request: { titel, beschreibung, bilder_upload_ids: fotos } }) => ({
      id,
      texte: [titel, beschreibung ?? ''],
      fotos,
    }),
  }),
  pruefbemerkung: spiel({
    seite: QschecksPrueflaufBemerkungPage,
    modul: QsChecksPrueflaufBemerkungPageModule,
    foto: (seite) => seite.fotoErstellen(),
    schreiben: (seite, bemerkung) => seite.eingabe.setzen({ bemerkung }),
    text: (seite) => seite.eingabe.wert().bemerkung,
    // Before the remark has loaded, this step does nothing.
    senden: async (seite) => {
      await (seite.istGeladen() && seite.senden());
    },
    eingabe: (seite) => seite.eingabe,
    befehl: '/command/prueflauf/bemerkung',
    // The id is fixed because there is one remark per Prüflauf, and starten sets up only L. A
    // later command therefore replaces the earlier one.
    inhalt: ({ bemerkung, bild_ids: fotos }) => ({ id: 'L', texte: [bemerkung], fotos }),
  }),
};

/** Keeps what it gets by the ids of the records. What it gets has to make sense at every moment. */
class Server {
  stand = new Map<string, Inhalt>();
  /**
   * Collected instead of thrown, so that a run goes on to its end and the breaches show up in the
   * final comparison.
   */
  readonly verstoesse: string[] = [];
  /** When the user has gone on with a text that was not on its way: its former version must not leave any more. */
  readonly ersetzte = new Map<string, number>();
  /** The user's words that have arrived and were replaced by somebody who had read them. */
  readonly vonKollegenErsetzte = new Set<string>();
  /** What a colleague has written last into the same record. */
  private fremder = { text: '', um: 0 };
  /**
   * The remark as last given out by a GET, which can be older than the one in stand.
   */
  private gesehen = '';

  /** It can take a moment until the server shows what it has. */
  constructor(
    private readonly formular: Formular<FotoSeite>,
    private readonly verzug: number,
  ) {}

  /**
   * An arrow function, so that it keeps its server when it is passed on.
   */
  wissen = () => this.gesehen;

  /**
   * The text replaced here is remembered, as its absence at the end is no loss. Photos of the
   * record stay; without a record it starts with none.
   */
  kollege(text: string): void {
    this.fremder = { text, um: Date.now() };
    this.vonKollegenErsetzte.add(this.stand.get('L')?.texte[0] ?? '');
    this.stand.set('L', { fotos: [], ...this.stand.get('L'), texte: [text] });
  }

  /**
   * A command is checked against the state before it, and stored even if it breaks a rule.
   * Requests that are neither a GET nor the form's command get an empty answer.
   */
  bearbeite({ request: { url, body, method }, um, wissen }: Anfrage<string>): object {
    if (method === 'GET') {
      return this.zeige(url);
    }
    if (url.endsWith(this.formular.befehl)) {
      const inhalt = this.formular.inhalt(body as unknown as Body);
      const [text] = inhalt.texte;
      const { text: fremder, um: fremdUm } = this.fremder;
      const vorher = this.stand.get(inhalt.id ?? '')?.texte[0];
      this.pruefe(new Set(inhalt.texte).size === 1, `Gemischt: ${inhalt.texte}`);
      // A text that was never replaced has the limit Infinity and passes. If T1 was replaced at
      // 2000, a request for it with um 1500 is fine and one with um 2500 is a breach.
      this.pruefe(!(um > (this.ersetzte.get(text) ?? Infinity)), `Alter Wortlaut: ${text}`);
      // Replacing a colleague's text is allowed only if the sender knew it or could not have seen
      // it yet. With a delay of 1500 and a colleague's change at 10000, a request up to 11500
      // passes; after that, wissen has to be the colleague's text.
      this.pruefe(
        !fremder || vorher !== fremder || wissen === fremder || fremdUm + this.verzug >= um,
        `Ungesehenes ersetzt: ${text}`,
      );
      // An empty text may arrive only where there was none before.
      this.pruefe(!!text || !vorher, 'Text geleert');
      // Records without an id are numbered by the size of the map: '0', then '1'. As nothing is
      // ever removed, no number comes twice, and a message sent twice stays visible as two
      // records.
      this.stand.set(inhalt.id ?? `${this.stand.size}`, inhalt);
    }
    return {};
  }

  private zeige(url: string): object {
    const liste = [...this.stand.values()].map(({ texte: [text], zeitpunkt_utc }) => ({ text, zeitpunkt_utc }));
    if (url.endsWith('/prueflauf/L/bemerkung')) {
      // Without a record the remark is empty and has no photos, which is also what counts as seen
      // from then on.
      const { texte: [bemerkung] = [''], fotos: bild_ids = [] } = this.stand.get('L') ?? { texte: [''] };
      this.gesehen = bemerkung;
      return { prueflauf_id: 'L', bemerkung, bild_ids };
    }
    return url.endsWith('/gesendet/gruppiert') ? [{ mitteilungen: liste }] : [];
  }

  private pruefe(stimmt: boolean, verstoss: string): void {
    if (!stimmt) {
      this.verstoesse.push(verstoss);
    }
  }
}

/** An answer from before must not take away a photo that has arrived. */
const fotoVorEinemSpaetenServer = 'schreiben foto senden verlassen schreiben verlassen schreiben senden'.split(' ');

describe.each(Object.entries(formulare))('the form "%s" in a hurry, whatever happens', (name, formular) => {
  let netz: Zufallsnetz<string>;
  let server: Server;
  let fixture: ComponentFixture<FotoSeite & Partial<Besucht>> | undefined;
  /** The last version of each text that the user began. */
  let eingaben: Set<string>;
  // The ids of all photos taken in this run; each has to be found again at the end.
  let fotos: Set<string>;
  // Shared by the user and the colleague, so that no number is used twice: T1, K2, T3.
  let zaehler: number;

  // Starts the app, both at the beginning of a run and for a restart in the middle of it. The
  // server is left as it is.
  const starten = () =>
    netz.starten(() => {
      // The page is dropped without its leave hook, unlike in verlassen: a restart gives it no
      // chance to finish anything.
      fixture = undefined;
      const veranstaltung = { veranstaltung_id: 'V', titel: 'Heimspiel' };
      const prueflaufStatus = { pruefer_rolle: { rolle: { rolle_id: 'R' } }, aktuelle: [] };
      TestBed.configureTestingModule({
        imports: [
          StoreModule.forRoot(),
          StoreModule.forFeature(globalFeatureName, reducers),
          StoreModule.forFeature(QsChecksHomeFeature, { page: () => ({ ...home, prueflaufStatus }) }),
          StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, uebersichtReducers),
          EffectsModule.forRoot([EintraegeEffects]),
          formular.modul,
        ],
        providers: [
          provideHttpClient(),
          provideTranslateService(),
          provideFormularTesting(),
          ...netz.providers,
          { provide: ActivatedRoute, useValue: { snapshot: { params: {} } } },
          { provide: AlertController, useValue: {} },
          { provide: IonModalToken, useValue: null },
          { provide: NavController, useValue: { navigateBack: async () => verlassen() } },
          { provide: Rueckfrage, useValue: {} },
          { provide: ImageService, useValue: { getPrueflaufBildWithHttpInfo: () => of(new Blob(['x'])) } },
        ],
      });
      // Only the class of the page is under test; with an empty template none of its child
      // components have to be provided.
      TestBed.overrideComponent(formular.seite, { set: { template: '', templateUrl: undefined, imports: [] } });
      // From here on the store gets what the forms build on: the tenant, the recipients, the event
      // and the Prüflauf L.
      const store = TestBed.inject(Store);
      store.dispatch(new MandantSetzenAction({ mandant_id: 'M', beschreibung: 'M' }));
      const recipients = [{ name: 'Technik', empfaenger: [{}] }];
      store.dispatch(
        new GetMandantClientConfigErfolgreichAction({ 'kom-troubleticket': { betreff: 'Störung', recipients } }),
      );
      store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
      store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
      const anfrage = { prueflauf_id: 'L' } as qs.PrueflaufRequest;
      store.dispatch(new qs.GetVeranstaltungPrueflaufAction(anfrage));
      const prueflauf = { ...anfrage, pruefobjekt_id: 'K', pruefobjekt_titel: 'Kiosk', pruefplan_id: 'P' };
      store.dispatch(new qs.GetVeranstaltungPrueflaufErfolgreichAction(prueflauf, anfrage));
    });

  // Keeps a page that is already open, and opens a new one after leaving or a restart.
  function oeffnen() {
    if (!fixture) {
      fixture = TestBed.createComponent(formular.seite);
      fixture.componentInstance.viewWillEnterPage?.();
    }
    return fixture.componentInstance;
  }

  // Also called when a form navigates back by itself. Without an open page it does nothing, so
  // leaving twice does no harm.
  function verlassen(): void {
    fixture?.componentInstance.viewWillLeavePage?.();
    fixture?.destroy();
    fixture = undefined;
  }

  // Carries out one step. A step that a user could not take at this moment changes nothing, and
  // names unknown to the switch are disturbances. The network gets every step afterwards, whether
  // the form has used it or not.
  async function tue(was: string): Promise<void> {
    const seite = oeffnen();
    const eingabe = formular.eingabe(seite);
    switch (was) {
      case 'schreiben':
        if (!eingabe.wirdGesendet()) {
          const vorher = formular.text(seite);
          // An own text is continued, anything else gives way to a new one: T1 becomes T1+, then
          // T1++, while an empty field or a colleague's K2 becomes T3.
          const text = vorher.startsWith('T') ? `${vorher}+` : `T${++zaehler}`;
          // Only the last version has to arrive, so the former one is no longer expected.
          eingaben.delete(vorher);
          eingaben.add(text);
          // The entry of the remark form that is on its way, if there is one; its text may still
          // arrive although the user has gone on.
          const unterwegs = TestBed.inject(Eintraege).gesendeter('qschecksBemerkung::L');
          // The quotation marks belong to the search: without them T1 would also be found in T1+
          // or T12. If nothing is on its way, stringify gives undefined and the former text counts
          // as replaced.
          if (eingabe.istOffen() && !JSON.stringify(unterwegs)?.includes(`"${vorher}"`)) {
            server.ersetzte.set(vorher, Date.now());
          }
          formular.schreiben(seite, text);
        }
        break;
      case 'foto':
        // What is changed after an attempt is another record, also by a photo alone.
        if (formular.foto && !eingabe.wirdGesendet() && !eingabe.istGescheitert()) {
          // Has to be awaited, as the next line takes the last photo of the store for the new one.
          await formular.foto(seite);
          fotos.add(TestBed.inject(FotoAblage).fotos().at(-1)!.bildId);
        }
        break;
      case 'senden':
        if (formular.text(seite) && !eingabe.inzwischen()) {
          // Not awaited: the answer may depend on steps that are still to come, such as the
          // network returning.
          void formular.senden(seite);
        }
        break;
      case 'kollege':
        // Only the remark is a record that a colleague writes as well.
        if (name === 'pruefbemerkung') {
          netz.aendern(() => server.kollege(`K${++zaehler}`));
        }
        break;
      case 'behalten':
      case 'uebernehmen':
        if (eingabe.inzwischen()) {
          // Either can be the user's own, sent before the form had loaded.
          const andere = /T\d+\+*/.exec(JSON.stringify(eingabe.inzwischen()));
          // Taking over gives up the text in the form, keeping gives up the other one. If the
          // other is a colleague's K2, the pattern finds nothing and nothing is deleted.
          eingaben.delete(was === 'uebernehmen' ? formular.text(seite) : `${andere}`);
          // The names of the steps are the names of the methods, so both have to be renamed
          // together.
          eingabe[was]();
          // The text now in the form was chosen by the user, so it may leave again even if it had
          // been replaced before.
          server.ersetzte.delete(formular.text(seite));
        }
        break;
      case 'verlassen':
        verlassen();
        break;
      case 'neustart':
        starten();
    }
    await netz.tue(was);
  }

  // Gives the real clock back to whatever runs next, also after a failed run.
  afterEach(() => vi.useRealTimers());

  it('sends what was entered, as it was entered, and once', async () => {
    // Without the size, fast-check would keep the arrays well below the maximum length of 30.
    const schritte = fc.array(schritt, { maxLength: 30, size: 'max' });
    const regel = fc.asyncProperty(fc.constantFrom(0, 1500), schritte, async (verzug, ablauf) => {
      // Everything is new for each run, as fast-check also repeats runs to shorten a failing
      // sequence.
      server = new Server(formular, verzug);
      netz = new Zufallsnetz(server, verzug);
      [eingaben, fotos, zaehler] = [new Set(), new Set(), 0];
      starten();
      await netz.spielen(ablauf, tue);
      // Flattens the records into the form in which the app is shown them: id, first text and the
      // rest side by side.
      const liste = [...server.stand].map(
        ([
          id,
          {
            texte: [text],
            ...rest
          },
        ]) => ({ id, text, ...rest }),
      );
      // Has to come before the unsent entries are read: one that is stored and still listed there
      // would count as a duplicate.
      TestBed.inject(Eintraege).gesehen(liste);
      // Turned into strings, so that texts and photo ids can be searched without knowing the
      // fields of each form.
      const ungesendete = TestBed.inject(Eintraege)
        .ungesendete()
        .map(({ wert }) => JSON.stringify(wert));
      // exec takes only the first match of an entry, so an unsent incident with the same title and
      // description counts once.
      const texte = [...liste.map(({ text }) => text), ...ungesendete.flatMap((wert) => /T\d+\+*/.exec(wert) ?? [])];
      // Former versions and a colleague's texts are left out, so only what the user wrote last is
      // checked for duplicates.
      const gefundene = texte.filter((text) => eingaben.has(text));
      // Lost is what is neither at the server nor among the unsent entries, unless a colleague has
      // replaced it.
      const verlorene = [...eingaben].filter((text) => !texte.includes(text) && !server.vonKollegenErsetzte.has(text));
      // A photo can still be on its way to a remark whose words are there.
      const doppelte = gefundene.filter(
        (text, index) => name !== 'pruefbemerkung' && gefundene.indexOf(text) !== index,
      );
      // A photo is accounted for if a stored record refers to it or an unsent entry still contains
      // its id.
      const verloreneFotos = [...fotos].filter(
        (foto) => !liste.some(({ fotos }) => fotos?.map(fotoOf).includes(foto)) && !ungesendete.join().includes(foto),
      );
      // Compared as one object, so that a failure shows all four lists at once.
      expect({ verstoesse: server.verstoesse, verlorene, doppelte, verloreneFotos }).toEqual({
        verstoesse: [],
        verlorene: [],
        doppelte: [],
        verloreneFotos: [],
      });
    });
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 100, seed: 7, examples: [[1500, fotoVorEinemSpaetenServer]] });
  });
});
