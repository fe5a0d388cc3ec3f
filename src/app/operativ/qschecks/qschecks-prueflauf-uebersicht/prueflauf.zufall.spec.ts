/*
 * Plays random sequences of steps against the page of a check run and compares the end with a
 * simulated server. Store, effects and page work together here, while the two server services hand
 * out subjects that stay open until a later step settles them. So replies can come out of order,
 * outdated or not at all. After the random part the test settles whatever is open and then checks
 * each question. The variables of the describe block hold the server's side and are replaced for
 * each sequence.
 */
import {
  createEnvironmentInjector,
  ElementRef,
  EnvironmentInjector,
  runInInjectionContext,
  signal,
} from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { Subject } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { SessionDataEffects } from 'app/session-data.effects';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../../app-state/app.state.reducer';
import { initialPageState, QsChecksHomeFeature } from '../qschecks-home/qschecks-home.reducer';
import { QschecksPrueflaufUebersichtEffectsUi } from './qschecks-prueflauf-uebersicht.effects.ui';
import { QschecksPrueflaufUebersichtEffectsWs } from './qschecks-prueflauf-uebersicht.effects.ws';
import { QschecksPrueflaufUebersichtPage } from './qschecks-prueflauf-uebersicht.page';
import { QsChecksPrueflaufUebersichtFeature, reducers } from './qschecks-prueflauf-uebersicht.reducer';

/**
 * A step's number from 0 to 11 picks the question with % 2 and the answer with % 3, so every pair
 * can come up: 7 means B with mittel.
 */
const fragen = ['A', 'B'];
const moeglich = ['gut', 'mittel', 'schlecht'];

/** What happens next; the number says to which question, answer or request. */
const schritt = fc.tuple(
  fc.oneof(
    { weight: 6, arbitrary: fc.constant('antworten') },
    { weight: 3, arbitrary: fc.constantFrom('ankommen', 'bestaetigen', 'laden', 'melden') },
    { weight: 1, arbitrary: fc.constantFrom('verlieren', 'ablehnen', 'widerrufen', 'anderer', 'zeit', 'wiederkommen') },
  ),
  fc.nat(11),
);

/**
 * A command waiting for its reply. istAngekommen is kept apart from the reply, because the server
 * can have taken an answer whose confirmation is then lost.
 */
interface Befehl {
  body: op.PrueflaufAufgabeAntwortRequest;
  antwort: Subject<unknown>;
  istAngekommen?: boolean;
}

describe('a check run, whatever happens', () => {
  /** What the server has, and what it shows: with some it takes a moment. */
  let server: Record<string, string>;
  let sichtbar: Record<string, string>;
  let istSpaet: boolean;
  let befehle: Befehl[];
  // damals is a copy of what was visible when the load was asked for, so its reply can be outdated
  // by the time it comes.
  let ladungen: { body: op.PrueflaufRequest; damals: Record<string, string>; antwort: Subject<unknown> }[];
  let meldungen: number;
  /** The command sent last for each question, and where somebody else has changed what the server had of it. */
  let letzte: Record<string, Befehl>;
  let ueberholte: Set<string>;
  let store: Store;
  let page: QschecksPrueflaufUebersichtPage;
  let besuch: EnvironmentInjector | undefined;

  // Runs once for the single test, not for each sequence, so the sequences share the store and the
  // root services.
  beforeEach(() => {
    vi.useFakeTimers();
    localStorage.clear();
    const home = () => ({
      ...initialPageState,
      prueflaufStatus: { pruefplan: { pruefplan_id: 'P' }, pruefer_rolle: { rolle: { rolle_id: 'R' } } },
      aktuellerPrueflauf: { prueflauf_id: 'L', pruefobjekt_id: 'K' },
    });
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(QsChecksHomeFeature, { page: home }),
        StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, reducers),
        EffectsModule.forRoot([
          QschecksPrueflaufUebersichtEffectsUi,
          QschecksPrueflaufUebersichtEffectsWs,
          op.QschecksVeranstaltungPrueflaufEffects,
          op.QschecksAufgabePruefenEffects,
        ]),
      ],
      providers: [
        provideFormularTesting(),
        SessionDataEffects,
        { provide: WebsocketService, useValue: { verbundenSeit: signal(0) } },
        { provide: NotificationService, useValue: { showError() {}, showMessage() {}, withdrawError() {} } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
        { provide: NavController, useValue: {} },
        { provide: ElementRef, useValue: { nativeElement: document.body } },
        {
          provide: op.PrueflaufCommandService,
          useValue: {
            postAufgabePruefen(body: op.PrueflaufAufgabeAntwortRequest) {
              const antwort = new Subject();
              letzte[body.pruefaufgabe_id] = { body, antwort };
              befehle.push(letzte[body.pruefaufgabe_id]);
              // The new command is the one given last, so a change somebody else made before it no
              // longer counts.
              ueberholte.delete(body.pruefaufgabe_id);
              return antwort;
            },
          },
        },
        {
          provide: op.PrueflaufQueryService,
          useValue: {
            getVeranstaltungPrueflauf(body: op.PrueflaufRequest) {
              const antwort = new Subject();
              ladungen.push({ body, damals: { ...sichtbar }, antwort });
              return antwort;
            },
          },
        },
      ],
    });
    store = TestBed.inject(Store);
  });

  afterEach(() => vi.useRealTimers());

  const aufgabe = (frage: string) =>
    page
      .gezeichnet()
      .flatMap(({ aufgaben }) => aufgaben ?? [])
      .find(({ pruefaufgabe_id }) => pruefaufgabe_id === frage);

  // The server has the answer at once. With istSpaet it becomes visible, and its hub message due,
  // only after 1500 ms; a load in between still returns the old one.
  function aendern(frage: string, antwort: string) {
    server[frage] = antwort;
    const zeigen = () => {
      sichtbar[frage] = antwort;
      meldungen++;
    };
    if (istSpaet) {
      setTimeout(zeigen, 1500);
    } else {
      zeigen();
    }
  }

  // Writes at most once per command. Without the flag, confirming a command that had arrived
  // earlier would overwrite an answer that came after it.
  function ankommen(befehl: Befehl) {
    if (!befehl.istAngekommen) {
      befehl.istAngekommen = true;
      aendern(befehl.body.pruefaufgabe_id, befehl.body.antwort_id);
    }
  }

  function laden(nummer: number, istAlt: boolean) {
    const [ladung] = ladungen.splice(nummer % ladungen.length, 1);
    const stand = istAlt ? ladung.damals : sichtbar;
    const aufgaben = fragen.map((pruefaufgabe_id) => ({
      pruefaufgabe_id,
      titel: '',
      antwort_id: stand[pruefaufgabe_id],
    }));
    ladung.antwort.next({
      prueflauf_id: ladung.body.prueflauf_id,
      pruefobjekt_id: 'K',
      pruefplan_id: 'P',
      checklisten: [{ pruefcheckliste_id: 'C', aufgaben }],
    });
    ladung.antwort.complete();
  }

  // Takes one command out and settles it. One that has arrived can no longer be refused, so
  // ablehnen and widerrufen end as a lost reply for it. Otherwise widerrufen replies with success
  // although the server keeps its old answer.
  function beenden(nummer: number, wie: string) {
    const [befehl] = befehle.splice(nummer % befehle.length, 1);
    if (wie === 'bestaetigen') {
      ankommen(befehl);
    } else if (wie === 'verlieren' || befehl.istAngekommen) {
      befehl.antwort.error({ status: 0 });
      return;
    } else if (wie === 'ablehnen') {
      befehl.antwort.error({ status: 400 });
      return;
    } else {
      TestBed.inject(Eintraege).ablehnen();
    }
    befehl.antwort.next({});
    befehl.antwort.complete();
  }

  function betreten() {
    besuch?.destroy();
    besuch = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
    page = runInInjectionContext(besuch, () => new QschecksPrueflaufUebersichtPage());
    page.erneutLaden();
  }

  // A step whose condition is not met falls through to the last branches: laden without an open
  // load, like melden and zeit, delivers a due hub message or else moves the clock by up to 11
  // seconds.
  async function tue([was, nummer]: [string, number]) {
    const frage = fragen[nummer % 2];
    const antwort = moeglich[nummer % 3];
    const gezeigte = aufgabe(frage);
    if (was === 'antworten' && gezeigte) {
      page.antwortSetzen(gezeigte, { antwort_id: antwort });
    } else if (was === 'anderer') {
      // Only an answer the server already holds can be overtaken; one still on its way arrives
      // later and replaces the other.
      if (server[frage] === letzte[frage]?.body.antwort_id) {
        ueberholte.add(frage);
      }
      aendern(frage, antwort);
    } else if (was === 'wiederkommen') {
      betreten();
    } else if (was === 'laden' && ladungen.length) {
      laden(nummer, nummer % 2 === 0);
    } else if (was === 'ankommen' && befehle.length) {
      ankommen(befehle[nummer % befehle.length]);
    } else if (['bestaetigen', 'verlieren', 'ablehnen', 'widerrufen'].includes(was) && befehle.length) {
      beenden(nummer, was);
    } else if (meldungen) {
      meldungen--;
      const message = { entity_type: 'QS.PRUEFLAUF', reason: '', method: 'UPDATE', entity: '{"prueflauf_id":"L"}' };
      store.dispatch(new WsReadModelUpdatedAction(message));
    } else {
      vi.advanceTimersByTime(1000 * nummer);
    }
    // Lets the promises behind the step run on, such as geben after its await, without moving the
    // faked clock.
    for (let i = 0; i < 10; i++) {
      await Promise.resolve();
    }
  }

  it('shows what the server has, or which answer has to be given again', async () => {
    const ablauf = fc.array(schritt, { maxLength: 40, size: 'max' });
    const regel = fc.asyncProperty(fc.boolean(), ablauf, async (spaet, schritte) => {
      istSpaet = spaet;
      [server, sichtbar, befehle, ladungen, meldungen, letzte, ueberholte] = [{}, {}, [], [], 0, {}, new Set()];

      // What the root services remember of the sequence before has to go first: the reset clears
      // the map in PrueflaufAntworten, alleVerwerfen the stored answers.
      store.dispatch(new AppResetAction());
      TestBed.inject(Eintraege).alleVerwerfen();
      store.dispatch(new AktuelleVeranstaltungSetzenAction({ veranstaltung_id: 'V', titel: 'Heimspiel' }));
      betreten();
      for (const each of schritte) {
        await tue(each);
      }
      // Ends after three rounds in a row that leave nothing open; anything new sets ruhe back to
      // 0. As 11 is odd, loads return the current state, and 11 seconds outlast the 1500 ms delay,
      // so no timer reaches into the next sequence.
      for (let ruhe = 0; ruhe < 3; ruhe = befehle.length || ladungen.length || meldungen ? 0 : ruhe + 1) {
        await tue([befehle.length ? 'bestaetigen' : ladungen.length ? 'laden' : 'zeit', 11]);
      }
      for (const frage of fragen) {
        const gezeigt = aufgabe(frage)?.antwort_id;
        const marke = page.fehlende()[frage];
        expect(gezeigt, 'what the server has').toBe(server[frage]);
        expect(page.antworten()[frage], 'nothing is under way any more').toBeUndefined();
        // If gut was lost while the server has mittel, the mark has to say gut. Where somebody
        // else has overtaken the answer, neither is required.
        if (frage in letzte && !ueberholte.has(frage)) {
          expect(marke ?? gezeigt, 'the answer given last').toBe(letzte[frage].body.antwort_id);
        }
        if (marke) {
          expect(marke, 'no mark for what has arrived').not.toBe(gezeigt);
        }
      }
    });
    // The fixed seed gives the same sequences each time, so a failure can be repeated.
    await fc.assert(regel, { numRuns: 2000, seed: 1 });
  });
});
