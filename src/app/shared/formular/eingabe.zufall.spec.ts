/*
 * Plays random sequences of steps against the real form and entry service, and checks that no text
 * is lost or doubled. A fake clock drives all waiting, and a map stands for the server. Sending
 * only queues a request; later steps decide it, answer it or lose the answer, independently of
 * each other. Local storage and the queued requests outlive a restart within a run, while the
 * services are made anew.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideMockStore } from '@ngrx/store/testing';
import { TranslateService } from '@ngx-translate/core';
import * as fc from 'fast-check';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { CommandService } from './command.service';
import { Eingabe } from './eingabe';
import { Eintraege } from './eintraege.service';
import { istWeg } from './eintrag';

/**
 * A weight is shared by the names in its group: of 20 in all, typing gets 4, accepting 3 and a
 * restart 0.5, so most sequences get far enough to have something to lose.
 */
const schritt = fc.oneof(
  { weight: 8, arbitrary: fc.constantFrom('tippen', 'senden') },
  { weight: 6, arbitrary: fc.constantFrom('annehmen', 'antworten') },
  { weight: 3, arbitrary: fc.constantFrom('ablehnen', 'verlieren', 'warten', 'laden', 'nochmal', 'korrigieren') },
  { weight: 2, arbitrary: fc.constantFrom('trennen', 'verbinden') },
  { weight: 1, arbitrary: fc.constantFrom('verlassen', 'neustart') },
);

/** A request may reach the server when the app has given it up. */
interface Anfrage {
  um: number;
  id: string;
  text: string;
  istEntschieden: boolean;
  antworten: (angenommen: boolean) => void;
}

describe('a form in a hurry, whatever happens', () => {
  const verbundenSeit = signal<number | null>(1);
  /** What the server has, by the ids of the records. */
  let server: Map<string, string>;
  let anfragen: Anfrage[];
  let form: Eingabe;
  /** The last version of each text that the user began. */
  let texte: string[];

  const eintraege = () => TestBed.inject(Eintraege);
  const oeffnen = (sofortFrei: boolean) =>
    (form = TestBed.runInInjectionContext(
      () =>
        new Eingabe<string>(() => 'meldung', '', {
          titel: () => 'Meldung',
          // A promise instead of an action, so the form awaits it and never asks the mocked
          // CommandService. The request is queued before senden first yields, so the next step can
          // already decide it.
          senden: ({ wert: text, id }) =>
            new Promise<boolean>((antworten) =>
              anfragen.push({ um: Date.now(), id, text, istEntschieden: false, antworten }),
            ),
          sofortFrei,
        }),
    ));

  function starten(sofortFrei: boolean): void {
    // Nobody is left to hear the answers, but the requests stay in the queue and may still reach
    // the server after the restart.
    anfragen.forEach((anfrage) => (anfrage.antworten = () => {}));
    const jetzt = Date.now();
    vi.clearAllTimers(); // sets the clock back
    vi.setSystemTime(jetzt);
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        provideMockStore({ selectors: [{ selector: getMandant, value: { mandant_id: 'M' } }] }),
        { provide: NotificationService, useValue: { showError() {}, showMessage() {}, withdrawError() {} } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
        { provide: WebsocketService, useValue: { verbundenSeit } },
        { provide: CommandService, useValue: { ausgang: vi.fn() } },
      ],
    });
    verbinden(Date.now());
    oeffnen(sofortFrei);
  }

  function verbinden(seit: number | null): void {
    // The service must exist before the tick, which runs its effect on the connection; without an
    // instance nothing would settle the entries of unknown fate.
    eintraege();
    verbundenSeit.set(seit);
    TestBed.tick();
  }

  /** The server deals with the oldest request that has reached it, and the hub tells whoever listens. */
  function entscheiden(angenommen: boolean): void {
    // A request can arrive for 60 seconds after it was sent; one that is older stays undecided for
    // good.
    const anfrage = anfragen.find(({ istEntschieden, um }) => !istEntschieden && Date.now() - um < 60_000);
    if (anfrage) {
      anfrage.istEntschieden = true;
      if (angenommen) {
        server.set(anfrage.id, anfrage.text);
      }
      // Without a connection a refusal goes unheard, and the app has to find out by what the
      // server does not show.
      if (verbundenSeit() && !angenommen) {
        eintraege().ablehnen();
      }
    }
  }

  async function tue(was: string, sofortFrei: boolean): Promise<void> {
    switch (was) {
      case 'tippen':
        if (!form.wirdGesendet()) {
          const vorher = form.wert();
          // Typing on Text 0 gives Text 0+, which takes its place in the list; an empty form then
          // begins Text 1, as the list has one member.
          const text = vorher ? `${vorher}+` : `Text ${texte.length}`;
          texte = [...texte.filter((each) => each !== vorher), text];
          form.setzen(text);
        }
        break;
      case 'senden':
        if (form.wert()) {
          void form.senden();
        }
        break;
      case 'nochmal':
        form.ungesendete().forEach((eintrag) => !istWeg(eintrag) && void form.senden(eintrag));
        break;
      case 'korrigieren':
        form.korrigieren(form.ungesendete().find((each) => !istWeg(each)) ?? null);
        break;
      case 'annehmen':
        return entscheiden(true);
      case 'ablehnen':
        return entscheiden(false);
      case 'antworten':
        // Refused requests are answered with true as well: the answer only says that the command
        // was taken. Answering a second time has no effect on a settled promise.
        anfragen.filter(({ istEntschieden }) => istEntschieden).forEach(({ antworten }) => antworten(true));
        break;
      case 'verlieren':
        // The requests stay undecided, so the server may yet accept one that the app believes
        // lost.
        anfragen.forEach(({ antworten }) => antworten(false));
        break;
      case 'warten':
        // Longer than BEDENKZEIT, so that timers which settle an entry's fate have run.
        await vi.advanceTimersByTimeAsync(6000);
        break;
      case 'laden':
        eintraege().gesehen([...server.keys()]);
        break;
      case 'trennen':
        verbinden(null);
        break;
      case 'verbinden':
        verbinden(verbundenSeit() ?? Date.now());
        break;
      case 'verlassen':
        oeffnen(sofortFrei);
        break;
      case 'neustart':
        starten(sofortFrei);
    }
    await vi.advanceTimersByTimeAsync(50);
  }

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('keeps every text until the server has it, once', async () => {
    const regel = fc.asyncProperty(
      fc.boolean(),
      fc.array(schritt, { maxLength: 40, size: 'max' }),
      async (frei, ablauf) => {
        localStorage.clear();
        // One test runs the property hundreds of times, so each run has to clear its own state,
        // and the storage before the service reads it.
        [server, texte, anfragen] = [new Map(), [], []];
        starten(frei);
        for (const was of ablauf) {
          await tue(was, frei);
        }
        // One call for each request is enough to accept all that can still arrive.
        anfragen.forEach(() => entscheiden(true));
        for (const was of ['neustart', 'warten', 'laden']) {
          await tue(was, frei);
        }
        const orte = [
          ...server.values(),
          ...eintraege()
            .ungesendete()
            .map(({ wert }) => wert),
        ];
        // Versions that were typed over may have reached the server too and are left out.
        // Duplicates stay in, so a text that is both on the server and unsent fails.
        expect(orte.filter((text) => texte.includes(text as string)).sort()).toEqual([...texte].sort());
      },
    );
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 400, seed: 13 });
  });
});
