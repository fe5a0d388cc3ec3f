/*
 * Exercises AufgabeMeldungen with the client's NgRx effects and a fake server, all on fake timers.
 * A test enters words and photos through `melden` and `fotografieren`, the service turns them into
 * HTTP requests, and `geschehen` answers these from `server` and returns the commands that got
 * through. `istOnline` and `stoerungen` decide how a request fares, so they have to be set before
 * the `geschehen` that is to meet them. `kollege` and `ausfuehren` put a new object into `server`
 * instead of changing the old one, so a test can keep the earlier object as what the user has
 * seen. `beforeEach` builds all of this anew.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import { GetBenutzerInfoErfolgreichAction } from '@lumra-app/clients/benutzerverwaltung';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { AufgabeMeldungen, fotosOf } from './aufgabe-meldungen.service';
import { type AufgabeFormular, gesehenes, type Meldung, type Stand } from './aufgabe-wort';

/**
 * The id 'A' is also written out in literals further down, such as the stored name
 * 'aufgabe::A::wort', so both have to change together.
 */
const ids = { aufgabe_id: 'A', veranstaltung_id: 'V', funktionsbereich_id: 'F', checkliste_id: 'C' };

/**
 * Status, reporter and time change together, because the service tells by the report whether the
 * user knows it already. 'I' is the signed-in user, 'K' a colleague.
 */
const berichtVon = (benutzer_id: string, status: Meldung) => ({
  status,
  bearbeitet_benutzer: { benutzer_id } as op.Benutzer,
  bearbeitet_zeitpunkt_utc: new Date().toISOString(),
});

/** A server that knows one task, and a network that comes and goes. */
describe('AufgabeMeldungen', () => {
  let http: HttpTestingController;
  let server: { aufgabe: op.Aufgabe; fehler: op.Fehler };
  let istOnline: boolean;
  /** What becomes of the commands whose address ends so. */
  let stoerungen: Record<string, 'abgelehnt' | 'ohneWirkung' | 'haengt' | undefined>;
  // Requests held back by 'haengt', so that a test can answer them later by hand.
  let haengende: TestRequest[];
  // Commands the server has got since the last `geschehen`, refused and ineffective ones included.
  let angekommen: string[];
  // Created once for the whole suite, so their call counts have to be cleared before each test.
  const [showError, showMessage, withdrawError] = [vi.fn(), vi.fn(), vi.fn()];

  beforeEach(() => {
    vi.clearAllMocks();
    // The clock is replaced before the service exists, so that its timers and timestamps run on
    // fake time from the start.
    vi.useFakeTimers();
    // Entries lie in localStorage and would otherwise be sent by the next test.
    localStorage.clear();
    const aufgabe: op.Aufgabe = { ...ids, titel: 'Tor 3', reihenfolge: 1, status: 'OFFEN', bilder_ids: [] };
    server = { aufgabe, fehler: { aufgabe_id: 'A', beschreibung: '', fehler_bilder_ids: [] } };
    [istOnline, stoerungen, haengende, angekommen] = [true, {}, [], []];
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot([
          op.VeranstaltungenAufgabeBemerkungErfassenEffects,
          op.VeranstaltungenAufgabeNichtOkErfassenEffects,
          op.VeranstaltungenAufgabeOkErfassenEffects,
          op.VeranstaltungenAufgabeBildHinzufuegenEffects,
          op.VeranstaltungenFehlerbeschreibungHinzufuegenEffects,
          op.VeranstaltungenFehlerbildHinzufuegenEffects,
        ]),
      ],
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: NotificationService, useValue: { showError, showMessage, withdrawError } },
      ],
    });
    http = TestBed.inject(HttpTestingController);
    // `melden` adds this user's id to what is known, so the reports that `ausfuehren` writes in
    // the name of 'I' are not news to them.
    TestBed.inject(Store).dispatch(new GetBenutzerInfoErfolgreichAction({ benutzer_id: 'I' } as op.Benutzer));
  });
  afterEach(() => vi.useRealTimers());

  // Does to `server` what a command would do. A field missing from the body keeps its value:
  // 'fehler/beschreibung' changes the description but leaves status and reporter, since `status`
  // is undefined and spreads nothing.
  function ausfuehren(befehl: string, body: Record<string, string>): void {
    const { aufgabe, fehler } = server;
    const status = { 'aufgaben/ok': 'OK', 'aufgaben/bemerkung': 'OK', 'aufgaben/nok': 'NICHT_OK' }[befehl] as Meldung;
    // Photos of a fault and of a remark share this ending, and both land in the fault here. A test
    // about remarks has to fill `bilder_ids` itself.
    const bilder = befehl === 'bild/hinzufuegen' ? [body['bild_id']] : [];
    server = {
      aufgabe: {
        ...aufgabe,
        ...(status && berichtVon('I', status)),
        bemerkung: body['bemerkung'] ?? aufgabe.bemerkung,
      },
      fehler: {
        ...fehler,
        beschreibung: body['fehlerbeschreibung'] ?? fehler.beschreibung,
        fehler_bilder_ids: [...fehler.fehler_bilder_ids, ...bilder],
      },
    };
  }

  /** Lets everything happen that can, and tells which commands the server gets. */
  async function geschehen(): Promise<string[]> {
    // One answer often leads to the next request: question, upload, command, question again.
    // Twenty rounds of 10 ms leave room for such a chain and move the clock by 200 ms in all.
    for (let runde = 0; runde < 20; runde++) {
      await vi.advanceTimersByTimeAsync(10);
      // `match` takes the requests out of the controller, so each is seen once and has to be
      // answered or kept here.
      for (const anfrage of http.match(() => true)) {
        const { method, url, body } = anfrage.request;
        // The last two parts of the address name the command, for example 'aufgaben/nok'.
        const befehl = url.split('/').slice(-2).join('/');
        const stoerung = stoerungen[befehl];
        // Checked first, so that without a network questions and uploads fail as well, and nothing
        // counts as arrived.
        if (!istOnline) {
          anfrage.error(new ProgressEvent('error'));
        } else if (method === 'GET') {
          // A copy, because some tests change `server` in place and would otherwise alter the
          // answer the app already holds.
          anfrage.flush(structuredClone(server));
        } else if (url.endsWith('/upload')) {
          // Every upload gets the same id, which lets a test put 'neu.jpeg' into the task as a
          // photo that is already there. Uploads are not listed as commands.
          anfrage.flush({ upload_id: 'neu.jpeg' });
        } else if (stoerung === 'haengt') {
          // Not added to `angekommen`: a hanging command is missing from the result although it
          // was sent.
          haengende.push(anfrage);
        } else if (stoerung === 'abgelehnt') {
          angekommen.push(befehl);
          anfrage.flush(null, { status: 409, statusText: 'Conflict' });
        } else {
          angekommen.push(befehl);
          // With 'ohneWirkung' the command is confirmed like any other, but `server` stays as it
          // was.
          if (!stoerung) {
            ausfuehren(befehl, body);
          }
          anfrage.flush({});
        }
      }
    }
    // Empties the list while returning it, so the next call reports only what is new.
    return angekommen.splice(0);
  }

  // Requests that come up during the wait stay open until `geschehen` answers them at its end.
  const spaeter = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    return geschehen();
  };
  // Triggers the new attempt at once, so that a test need not wait for the next one. Tests that
  // only want to cut the connection set `istOnline` directly.
  const online = (ja: boolean) => {
    istOnline = ja;
    TestBed.inject(NeuerVersuch).jetzt();
  };
  const meldungen = () => TestBed.inject(AufgabeMeldungen);
  // The default is read at the call: without `gezeigt` the user has seen all that the server has
  // now. An earlier `server` makes them act on an outdated screen.
  const melden = (status: Meldung, text?: string, gezeigt: Stand = server) =>
    meldungen().melden(gezeigt.aufgabe, status, gesehenes(gezeigt), text);
  // The name has to begin with `fotosOf`, because the service finds photos by that prefix. The
  // picture's id at the end gives each photo an entry of its own.
  const fotografieren = async (formular: AufgabeFormular = 'NICHT_OK') => {
    const { bildId } = await TestBed.inject(FotoAblage).ablegen('data:image/png,x', 'fehler');
    const wert = { bild_ids: [bildId] };
    const foto = { formular: fotosOf(formular, 'A') + bildId, wert, anfang: wert, titel: 'Tor 3' };
    meldungen().fotoSenden(TestBed.inject(Eintraege).setzen(foto));
  };
  // Replaces the whole fault, so words and photos from before are gone too.
  const kollege = (status: Meldung, beschreibung = '') => {
    server = {
      aufgabe: { ...server.aufgabe, ...berichtVon('K', status) },
      fehler: { aufgabe_id: 'A', beschreibung, fehler_bilder_ids: [] },
    };
  };

  it('brings status, words and photo in their order after a dead zone, with one report for all', async () => {
    istOnline = false;
    melden('NICHT_OK');
    await fotografieren();
    melden('NICHT_OK', 'Klemmt');
    expect(await geschehen()).toEqual([]);
    expect([meldungen().lage(server.aufgabe), meldungen().offenes(server)?.grund]).toEqual(['ungesendet', 'wartet']);

    online(true);
    // The second word has taken the place of the first, so 'aufgaben/nok' goes once although
    // "Nicht OK" was reported twice.
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung', 'bild/hinzufuegen']);
    expect([meldungen().lage(server.aufgabe), localStorage.length]).toEqual([null, 1]); // the photo itself
  });

  it('takes "Nicht OK" to the server at the tap, and asks before it says that there is no fault', async () => {
    melden('NICHT_OK');
    // Just long enough for the request to go out. `geschehen` would answer it itself, and the kind
    // of the first request could no longer be checked.
    await vi.advanceTimersByTimeAsync(1);
    http.expectOne(({ method }) => method === 'POST').flush({});
    server.aufgabe.status = 'NICHT_OK';
    await geschehen();
    melden('OK');
    await vi.advanceTimersByTimeAsync(1);
    expect(http.match(() => true).map(({ request }) => request.method)).toEqual(['GET']);
  });

  // `danach` runs before any request is answered. In the second case "OK" does arrive, but it has
  // no text of its own, and the service thanks only for the text of the status that arrived.
  it.each([
    ['have arrived, whatever becomes of the photos after them', () => undefined, 1],
    ['were taken back', () => melden('OK'), 0],
    ['have got lost', () => (istOnline = false), 0],
  ])('thanks for words only when the server has them: they %s', async (_, danach, dank) => {
    stoerungen = { 'bild/hinzufuegen': 'haengt' };
    server.aufgabe.status = 'NICHT_OK';
    await fotografieren();
    melden('NICHT_OK', 'Klemmt');
    danach();
    await geschehen();
    expect(showMessage).toHaveBeenCalledTimes(dank);
  });

  it('ends no fault that the user has not seen, until they want that', async () => {
    const vorher = server;
    kollege('NICHT_OK', 'Gebrochen');
    melden('OK', undefined, vorher);
    expect([await geschehen(), meldungen().offenes(server)?.grund]).toEqual([[], 'fehler']);
    // A word that waits for the user's decision is not shown as the coming status.
    expect(meldungen().kommenderStatus(server.aufgabe)).toBeNull();
    // Reports again with the current `server` as seen, so the colleague's fault is now known and
    // "OK" may end it.
    meldungen().nochmal(server);
    expect(await geschehen()).toEqual(['aufgaben/ok']);
  });

  it('tells of a fault that somebody has reported in the moment of an "OK"', async () => {
    stoerungen = { 'aufgaben/ok': 'ohneWirkung' };
    melden('OK');
    await geschehen();
    kollege('NICHT_OK', 'Gebrochen');
    // The wait for the effect has to run out before the service tells the user that their "OK"
    // does not stand.
    await spaeter(6000);
    expect(showError).toHaveBeenCalledOnce();
  });

  it('ends nothing that was added to a fault whose words the user has seen late', async () => {
    kollege('NICHT_OK', 'Gebrochen');
    // Without `fehler` in what was shown, the colleague's description counts as not yet seen.
    melden('NICHT_OK', 'Der Arm ist gebrochen', { aufgabe: server.aufgabe });
    await geschehen();
    // The next line changes the list in place; without the copy the user would seem to have seen
    // the new photo as well.
    const gesehen = structuredClone(server);
    server.fehler.fehler_bilder_ids.push('kollege.jpeg');
    melden('OK', undefined, gesehen);
    expect(await geschehen()).toEqual([]);
  });

  it('asks the user no more about a fault that somebody has ended', async () => {
    const vorher = server;
    kollege('NICHT_OK', 'Gebrochen');
    melden('OK', undefined, vorher);
    await geschehen();
    kollege('OK');
    // Stands for any screen that loads the task: the service listens for this action and takes up
    // the disputed word again, which now has nothing left to do.
    TestBed.inject(Store).dispatch(new op.GetAufgabeDetailErfolgreichAction(server, 'A'));
    expect([await geschehen(), TestBed.inject(Eintraege).ungesendete()]).toEqual([[], []]);
    // The second argument of `showError` is what identifies the message to be withdrawn.
    expect(withdrawError).toHaveBeenCalledExactlyOnceWith(showError.mock.lastCall![1]);
  });

  it('brings only the last word, also where another window had one that has closed', async () => {
    // The index serves as time and id: "Nicht OK" gets 0 and "OK" gets 1, so "OK" is the later
    // word.
    for (const [um, status] of (['NICHT_OK', 'OK'] as const).entries()) {
      const wort = { formular: 'aufgabe::A::wort', lage: 'verloren', um, wert: { status, texte: {}, bekannt: [] } };
      localStorage.setItem(`Eingabe::${um}`, JSON.stringify({ ...wort, id: `${um}` }));
    }
    expect(meldungen().kommenderStatus(server.aufgabe)).toBe('OK');
    online(true);
    expect([await geschehen(), await spaeter(120_000)]).toEqual([['aufgaben/ok'], []]);
  });

  it('makes no fault again of one that somebody has ended, with all that was to be said of it, until the user wants that', async () => {
    kollege('NICHT_OK');
    const vorher = server;
    await fotografieren();
    istOnline = false;
    melden('NICHT_OK', 'Klemmt', vorher);
    await geschehen();
    await vi.advanceTimersByTimeAsync(120_000);
    kollege('OK');
    online(true);
    expect([await geschehen(), meldungen().offenes(server)]).toEqual([
      [],
      { status: 'NICHT_OK', text: 'Klemmt', grund: 'erledigt', istStrittig: true },
    ]);
    // No text is passed here: `melden` carries over 'Klemmt' from the word it replaces, and the
    // photos are sent again separately.
    meldungen().nochmal(server);
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung', 'bild/hinzufuegen']);
  });

  it('takes a "Nicht OK" back that still hangs, and then the "OK"', async () => {
    stoerungen = { 'aufgaben/nok': 'haengt' };
    melden('NICHT_OK');
    await geschehen();
    melden('OK');
    expect([await geschehen(), meldungen().kommenderStatus(server.aufgabe)]).toEqual([[], 'OK']);
    // The effect has to be there before the answer, so that the question that follows finds the
    // fault that "OK" is to end.
    ausfuehren('aufgaben/nok', {});
    haengende[0].flush({});
    expect(await geschehen()).toEqual(['aufgaben/ok']);
    stoerungen = {};
    melden('NICHT_OK');
    expect(await geschehen()).toEqual(['aufgaben/nok']);
  });

  it('waits for the effect of its own command: a colleague’s change made a photo go twice', async () => {
    server.aufgabe.status = 'NICHT_OK';
    stoerungen = { 'bild/hinzufuegen': 'ohneWirkung' };
    await fotografieren();
    expect(await geschehen()).toEqual(['bild/hinzufuegen']);
    // The task has changed, but the photo is still not in it, so this must not count as the effect
    // of the command.
    server.fehler.beschreibung = 'Gebrochen';
    expect(await spaeter(1000)).toEqual([]);
    server.fehler.fehler_bilder_ids.push('neu.jpeg');
    expect([await spaeter(1000), meldungen().lage(server.aufgabe)]).toEqual([[], null]);
  });

  it.each(['abgelehnt', 'ohneWirkung'] as const)('bothers no server again that has refused a word: %s', async (was) => {
    stoerungen = { 'aufgaben/nok': was };
    melden('NICHT_OK', 'Klemmt');
    expect(await geschehen()).toEqual(['aufgaben/nok']);
    // A confirmed command without effect counts as refused only after this wait; a 409 does so at
    // once.
    await spaeter(6000);
    await spaeter(120_000);
    expect([await spaeter(120_000), meldungen().offenes(server)?.grund]).toEqual([[], 'abgelehnt']);
    stoerungen = {};
    meldungen().nochmal(server);
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
  });

  it('tells that a task has been deleted, and asks no more for it', async () => {
    istOnline = false;
    melden('OK');
    await geschehen();
    TestBed.inject(NeuerVersuch).jetzt();
    await vi.advanceTimersByTimeAsync(10);
    // Answered by hand, since `geschehen` would let the question fail as a network error and not
    // as a missing task.
    http.expectOne(({ method }) => method === 'GET').flush(null, { status: 404, statusText: 'Not Found' });
    await vi.advanceTimersByTimeAsync(300_000);
    http.verify();
    expect(showError).toHaveBeenCalledOnce();
  });

  it('shows a task as it was reported while the lists are older, but nothing newer so, and not for long', async () => {
    const vorher = server.aufgabe;
    melden('OK');
    await geschehen();
    // No entry is left at this point; both answers come from the word remembered after its
    // arrival, compared with the older task.
    expect([meldungen().kommenderStatus(vorher), meldungen().lage(vorher)]).toEqual(['OK', 'unterwegs']);
    kollege('NICHT_OK');
    expect(meldungen().kommenderStatus(server.aufgabe)).toBeNull();
    // The service forgets an arrived word after twice BEDENKZEIT, which has to be over within
    // these 15 seconds.
    await vi.advanceTimersByTimeAsync(15_000);
    expect(meldungen().lage(vorher)).toBeNull();
  });

  it('drops what was entered for a fault once the user has reported the task done', async () => {
    istOnline = false;
    melden('NICHT_OK');
    await fotografieren();
    melden('NICHT_OK', 'Klemmt');
    // Also moves the clock on: when "OK" arrives, only entries with an earlier `um` than its own
    // are discarded.
    await geschehen();
    melden('OK');
    await geschehen();
    expect(meldungen().text('NICHT_OK', 'A')).toBe('Klemmt'); // whoever changes their mind finds it again
    online(true);
    expect([await geschehen(), TestBed.inject(Eintraege).ungesendete()]).toEqual([['aufgaben/ok'], []]);
  });

  it('gives up what waits with its photos, also where it has arrived while the user was asked', async () => {
    istOnline = false;
    melden('NICHT_OK');
    await fotografieren();
    await geschehen();
    meldungen().aufgeben(server);
    expect(TestBed.inject(Eintraege).ungesendete()).toEqual([]);
    // Nothing is open any more, so there is no status and no entry is picked.
    expect(() => meldungen().aufgeben(server)).not.toThrow();
  });

  it('brings the photo of a remark after that, and none that is there', async () => {
    istOnline = false;
    melden('OK', 'Steht offen');
    await fotografieren('OK');
    await geschehen();
    online(true);
    expect(await geschehen()).toEqual(['aufgaben/bemerkung', 'bild/hinzufuegen']);
    // The next upload gets this same id, so that photo is already in the task and needs no
    // command.
    server.aufgabe.bilder_ids = ['neu.jpeg'];
    await spaeter(6000);
    await fotografieren('OK');
    expect([await geschehen(), meldungen().lage(server.aufgabe)]).toEqual([[], null]);
  });

  it('goes on after the user has left the tenant while the task was asked for', async () => {
    // Ends without a value, so neither an answer nor an error arrives. The word must still be
    // tried again later.
    vi.spyOn(TestBed.inject(op.AufgabenQueryService), 'getAufgabeDetail').mockReturnValueOnce(EMPTY);
    melden('OK');
    expect(await geschehen()).toEqual([]);
    expect(await spaeter(120_000)).toEqual(['aufgaben/ok']);
  });

  it('sends nothing after a sign-out, and does not hold up the next user', async () => {
    const { aufgabe } = server;
    melden('OK');
    await vi.advanceTimersByTimeAsync(1);
    // Keeps the first user's question open beyond the sign-out, to be answered when the next
    // user's word is through.
    const [frage] = http.match(() => true);
    TestBed.inject(Eintraege).alleVerwerfen();
    TestBed.inject(Store).dispatch(new AppResetAction());
    melden('NICHT_OK');
    expect(await geschehen()).toEqual(['aufgaben/nok']);
    frage.flush({ aufgabe });
    expect(await geschehen()).toEqual([]);
  });

  it('ends what waits for the effect of a command with the session: it brought the next user’s word a second time', async () => {
    stoerungen = { 'aufgaben/ok': 'ohneWirkung', 'aufgaben/nok': 'haengt' };
    melden('OK');
    await geschehen();
    TestBed.inject(Eintraege).alleVerwerfen();
    TestBed.inject(Store).dispatch(new AppResetAction());
    melden('NICHT_OK');
    await geschehen();
    await spaeter(6000);
    // Only the next user's "Nicht OK" hangs here; a second request would mean that the old wait
    // had set it off again.
    expect(haengende).toHaveLength(1);
  });
});
