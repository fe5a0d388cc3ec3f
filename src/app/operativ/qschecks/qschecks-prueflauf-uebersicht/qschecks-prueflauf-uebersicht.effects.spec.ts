/*
 * Tests the effects, the reducer and the answer service of a run together, without its page. The
 * effects that would call the server for loads and commands are not registered, so each test plays
 * the server itself: it dispatches an action, picks the recorded request and dispatches the
 * success or failure that belongs to it. Only the question about a run that was left goes straight
 * to a mocked query service. The clock is faked and stands still unless a test moves it, which
 * decides whether a state counts as asked for before or after an answer.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { GetVeranstaltungenAktuelleErfolgreichAction } from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { BEDENKZEIT } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { ZEIGEFRIST } from 'app/shared/zeigefrist';
import { SessionDataEffects } from 'app/session-data.effects';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../../app-state/app.state.reducer';
import { initialPageState, PageState, QsChecksHomeFeature } from '../qschecks-home/qschecks-home.reducer';
import { PrueflaufAntworten } from './prueflauf-antworten.service';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';
import { QschecksPrueflaufUebersichtEffectsUi } from './qschecks-prueflauf-uebersicht.effects.ui';
import { QschecksPrueflaufUebersichtEffectsWs } from './qschecks-prueflauf-uebersicht.effects.ws';
import {
  getAntworten,
  getPageState,
  getPrueflauf,
  QsChecksPrueflaufUebersichtFeature,
  reducers,
} from './qschecks-prueflauf-uebersicht.reducer';

/** Stands in for the screen before, which only hands over what was chosen there. */
interface Gewaehlt extends Action {
  home?: Partial<PageState>;
}
/**
 * Merges the home part of an action into the state and ignores actions without one, so a test can
 * change a single choice and keep the others.
 */
const homeReducers = { page: (state = initialPageState, { home }: Gewaehlt) => (home ? { ...state, ...home } : state) };

describe('overview of a run', () => {
  const kiosk = { pruefobjekt_id: 'K', titel: 'Kiosk 5' };
  const aufgabe = { pruefaufgabe_id: 'A', titel: 'Ist der Boden trocken?' };
  // Since when the hub has been connected. Tests set it to null while it does not listen, and to a
  // time after the last load to make a gap. It outlives the single test, so beforeEach sets it
  // back.
  const verbundenSeit = signal<number | null>(0);
  const [showError, withdrawError] = [vi.fn(), vi.fn()];
  const getVeranstaltungPrueflauf = vi.fn();
  let store: Store;
  let geladen: op.PrueflaufRequest[];
  let gesendet: op.PostAufgabePruefenAction[];
  let gesucht: op.GetVeranstaltungPrueflaufStatusAction[];

  // Returns the latest recorded request. If the effects ask for nothing, that is the one before,
  // so tests that expect no load compare the length of geladen instead.
  const laden = () => {
    store.dispatch(new ui.PageLoadDataAction());
    return geladen.at(-1)!;
  };
  // The reply takes its run and plan from the request and is dispatched together with it, so
  // replies can be given late or out of order. Without antwort_id the question is still
  // unanswered.
  const antworte = (request: op.PrueflaufRequest, antwort_id?: string) => {
    const { prueflauf_id, pruefplan_id } = request;
    const checklisten = [{ pruefcheckliste_id: 'C', aufgaben: [{ ...aufgabe, antwort_id }] }];
    const prueflauf = { prueflauf_id, pruefobjekt_id: 'K', pruefobjekt_titel: 'Kiosk 5', pruefplan_id, checklisten };
    store.dispatch(new op.GetVeranstaltungPrueflaufErfolgreichAction(prueflauf, request));
  };
  // As with laden, the command before is returned if none is sent.
  const pruefe = (antwort_id: string) => {
    store.dispatch(new ui.AufgabePruefenAction(aufgabe, { antwort_id }));
    return gesendet.at(-1)!;
  };
  const waehle = (home: Partial<PageState>) => store.dispatch<Gewaehlt>({ type: 'gewählt', home });
  const status = (pruefer_rolle: op.PruefplanRolle | null) => ({
    prueflaufStatus: { pruefplan: { pruefplan_id: 'P' }, pruefer_rolle, aktuelle: [] },
  });
  // Looks at the run on screen, whereas fehlt asks the service for the first run loaded, also
  // after the user has left it.
  const istUnterwegs = () => !!store.selectSignal(getAntworten)()['A'];
  const fehlt = () => TestBed.inject(PrueflaufAntworten).fehlende(geladen[0].prueflauf_id)['A'];
  /** The server's answer to a command; null when it did not arrive. */
  const beantworte = async (
    { prueflaufAufgabeAntwortRequest, optPayload }: op.PostAufgabePruefenAction,
    payload: unknown,
  ) => {
    // Request and optPayload go back just as they were sent, as the reply has to be matched with
    // its command.
    store.dispatch(
      payload
        ? new op.PostAufgabePruefenErfolgreichAction(payload, prueflaufAufgabeAntwortRequest, optPayload)
        : new op.PostAufgabePruefenFehlerAction({ message: 'offline' }, prueflaufAufgabeAntwortRequest, optPayload),
    );
    // Lets the promises run on, so that geben has dealt with the outcome before the test looks.
    await vi.advanceTimersByTimeAsync(0);
  };
  const gezeigt = () => store.selectSignal(getPrueflauf)()?.checklisten?.[0].aufgaben?.[0].antwort_id;

  beforeEach(() => {
    vi.useFakeTimers();
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(QsChecksHomeFeature, homeReducers),
        StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, reducers),
        EffectsModule.forRoot([QschecksPrueflaufUebersichtEffectsUi, QschecksPrueflaufUebersichtEffectsWs]),
      ],
      providers: [
        provideFormularTesting(),
        SessionDataEffects,
        { provide: WebsocketService, useValue: { verbundenSeit } },
        { provide: op.PrueflaufQueryService, useValue: { getVeranstaltungPrueflauf } },
        { provide: NotificationService, useValue: { showError, withdrawError } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
      ],
    });
    store = TestBed.inject(Store);
    geladen = [];
    gesendet = [];
    gesucht = [];
    verbundenSeit.set(0);
    vi.clearAllMocks();
    // Sees every action after the reducers, also those that the effects dispatch themselves. That
    // is how requests are recorded which no test has triggered directly.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.GetVeranstaltungPrueflaufAction) {
        geladen.push(action.prueflaufRequest);
      } else if (action instanceof op.PostAufgabePruefenAction) {
        gesendet.push(action);
      } else if (action instanceof op.GetVeranstaltungPrueflaufStatusAction) {
        gesucht.push(action);
      }
    });
    const veranstaltung = { veranstaltung_id: 'V', titel: 'Heimspiel' };
    store.dispatch(new GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
    // An object is chosen but no run, so the first load begins a new one. Tests that go on with an
    // existing run set aktuellerPrueflauf.
    waehle({ ...status({ rolle: { rolle_id: 'R' } }), aktuellesPruefobjektAnzahl: kiosk });
  });

  afterEach(() => vi.useRealTimers());

  it('begins one run for an object, however often it has to ask for it', () => {
    const erste = laden();
    // The id is made on this side, before the server knows the run. Repeated loads and a failure
    // have to keep it, or each attempt would begin another run; only the reset of the page gives a
    // new one.
    expect(erste).toEqual({
      prueflauf_id: expect.stringMatching(/^[-0-9a-f]{36}$/),
      pruefobjekt_id: 'K',
      pruefplan_id: 'P',
      veranstaltung_id: 'V',
      rolle_id: 'R',
      zeitpunkt_utc: new Date().toISOString(),
    });
    expect(laden().prueflauf_id).toBe(erste.prueflauf_id);
    store.dispatch(new op.GetVeranstaltungPrueflaufFehlerAction({ message: 'offline' }, erste));
    expect(laden().prueflauf_id).toBe(erste.prueflauf_id);

    store.dispatch(new ui.PageStateResetAction());
    expect(laden().prueflauf_id).not.toBe(erste.prueflauf_id);
  });

  it('asks again for a run whose answer got lost', () => {
    const verlorene = laden();
    store.dispatch(new op.GetVeranstaltungPrueflaufFehlerAction({ message: 'offline' }, verlorene));
    // Nothing is dispatched here: the second request comes from the effect itself, with the same
    // id.
    vi.advanceTimersByTime(3000);
    expect(geladen.map(({ prueflauf_id }) => prueflauf_id)).toEqual([verlorene.prueflauf_id, verlorene.prueflauf_id]);
  });

  it('keeps a late answer for the run before from the run on screen', () => {
    const vorher = laden();
    store.dispatch(new ui.PageStateResetAction());
    waehle({ aktuellerPrueflauf: { prueflauf_id: 'L', pruefobjekt_id: 'K' }, aktuellesPruefobjektAnzahl: null });
    const jetzt = laden();
    expect(jetzt).toMatchObject({ prueflauf_id: 'L', pruefobjekt_id: 'K' });
    antworte(jetzt);
    // The reply and the failure of the run before come after the reply for L. Neither may replace
    // L or set its error flag.
    antworte(vorher);
    store.dispatch(new op.GetVeranstaltungPrueflaufFehlerAction({ message: 'offline' }, vorher));
    expect(store.selectSignal(getPageState)()).toMatchObject({
      prueflauf: { prueflauf_id: 'L' },
      prueflaufFehler: false,
    });
  });

  it('shows a given answer as under way until the server shows it, also when an old state comes late', async () => {
    antworte(laden());
    // alte is asked for before the tap, so its reply cannot know the answer.
    const [alte, befehl] = [laden(), pruefe('gut')];
    expect(befehl.prueflaufAufgabeAntwortRequest).toEqual({
      prueflauf_id: geladen[0].prueflauf_id,
      antwort_id: 'gut',
      pruefplan_id: 'P',
      pruefaufgabe_id: 'A',
      pruefobjekt_id: 'K',
      rolle_id: 'R',
      veranstaltung_id: 'V',
      zeitpunkt_utc: new Date().toISOString(),
    });
    // Accepted is not yet shown, so the answer stays under way until a load brings it. The old
    // state that comes after that load must not take it away again.
    await beantworte(befehl, {});
    expect([istUnterwegs(), gezeigt()]).toEqual([true, undefined]);

    antworte(laden(), 'gut');
    antworte(alte);
    expect([istUnterwegs(), gezeigt()]).toEqual([false, 'gut']);
  });

  it('names kiosk and question for the notice of a failure, and keeps what was answered with the run', async () => {
    antworte(laden());
    const befehl = pruefe('gut');
    expect(befehl.optPayload).toMatchObject({ titel: 'Kiosk 5: Ist der Boden trocken?' });
    await beantworte(befehl, null);
    // The reset empties the page state only; the lost answer is kept by the service under the id
    // of its run.
    store.dispatch(new ui.PageStateResetAction());
    expect([istUnterwegs(), fehlt()]).toEqual([false, 'gut']);
  });

  it('still shows what is on its way when the user leaves the run and comes back', () => {
    antworte(laden());
    pruefe('gut');
    store.dispatch(new ui.PageStateResetAction());
    // This load begins a second run for the same object, where the question with the same id must
    // not appear as answered. Going back to the first run brings its open answer back.
    laden();
    expect(istUnterwegs()).toBe(false);
    store.dispatch(new ui.PageStateResetAction());
    waehle({ aktuellerPrueflauf: { prueflauf_id: geladen[0].prueflauf_id } });
    laden();
    expect(istUnterwegs()).toBe(true);
  });

  it('tells of the answer given last when it has not arrived', async () => {
    antworte(laden());
    const [erste, zweite] = [pruefe('gut'), pruefe('schlecht')];
    // The second tap has discarded the entry of the first, so losing the first one marks nothing
    // while the second is still open.
    await beantworte(erste, null);
    expect([istUnterwegs(), fehlt()]).toEqual([true, undefined]);
    await beantworte(zweite, null);
    antworte(laden());
    expect([istUnterwegs(), fehlt()]).toEqual([false, 'schlecht']);
  });

  it('takes back the notice of a lost answer that has arrived, and takes no old state for that', async () => {
    antworte(laden(), 'gut');
    // The server shows gut from before. Then schlecht and a second gut are lost, so a gut on
    // screen may be the earlier one.
    const alte = laden();
    await beantworte(pruefe('schlecht'), null);
    await beantworte(pruefe('gut'), null);
    withdrawError.mockClear();
    // alte was asked for before the loss and proves nothing. Nor does the next load, made at the
    // very moment of the loss: for a lost answer, gezeigt wants a request more than ZEIGEFRIST
    // after the last outcome. BEDENKZEIT is longer than that, so the load after it clears the mark
    // and withdraws the notice.
    antworte(alte, 'gut');
    expect(fehlt()).toBe('gut');
    antworte(laden(), 'gut');
    expect([fehlt(), withdrawError.mock.calls]).toEqual(['gut', []]);
    vi.advanceTimersByTime(BEDENKZEIT);
    antworte(laden(), 'gut');
    expect([fehlt(), withdrawError.mock.calls]).toEqual([undefined, [['Kiosk 5: Ist der Boden trocken?']]]);
  });

  it('sends the answer given last again when an earlier one arrives after it', async () => {
    antworte(laden());
    const [erste, zweite] = [pruefe('gut'), pruefe('schlecht')];
    // Two commands overlap, so zugleich is 2. When the second is accepted, offen is still 1 and
    // nothing is sent.
    await beantworte(zweite, {});
    expect(gesendet).toHaveLength(2);
    // Now offen is 0 and the server may have taken gut last, so schlecht goes out once more. That
    // third command is alone, zugleich is 1, and its success ends the matter; otherwise it would
    // be sent for ever.
    await beantworte(erste, {});
    const gegeben = gesendet.map((each) => each.prueflaufAufgabeAntwortRequest.antwort_id);
    expect(gegeben).toEqual(['gut', 'schlecht', 'schlecht']);
    await beantworte(gesendet[2], {});
    expect(gesendet).toHaveLength(3);
  });

  it('asks what became of an answer that the server has accepted and does not show', async () => {
    antworte(laden());
    await beantworte(pruefe('gut'), {});
    antworte(laden());
    expect(istUnterwegs()).toBe(true);

    vi.advanceTimersByTime(BEDENKZEIT);
    // The test has loaded twice; the third request comes from the effect once BEDENKZEIT is over.
    // If that reply does not show the answer either, the waiting ends.
    expect(geladen).toHaveLength(3);
    antworte(geladen[2]);
    expect(istUnterwegs()).toBe(false);
  });

  it.each([
    ['finished, asks for it', { aktuelle: [], abgeschlossene: [{ prueflauf_id: 'L' }] }, 2],
    ['begun under another plan than the one chosen since, asks for it', { aktuelle: [{ prueflauf_id: 'L' }] }, 2],
    ['gone, leaves it as it was', { aktuelle: [] }, 1],
  ])('looks for its run in the list after a gap of the hub, and where it is %s', async (_, status, anzahl) => {
    waehle({ aktuellerPrueflauf: { prueflauf_id: 'L' } });
    antworte(laden(), 'gut');
    // The clock stands still, so one millisecond more puts the new connection after the load.
    // Whatever the hub would have told in between is unknown, a deletion included. The next load
    // therefore looks into the list first, because asking for a deleted run would begin it anew.
    verbundenSeit.set(Date.now() + 1);
    laden();
    const [{ prueflaufStatusRequest }] = gesucht;
    store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction(status, prueflaufStatusRequest));
    laden();
    expect([geladen.length, gezeigt()]).toEqual([anzahl, 'gut']);
  });

  it.each([
    ['shows it by then', [{ prueflauf_id: 'L' }], 2, []],
    ['does not show it then either', [], 1, ['L']],
  ])('takes a run that has just begun for deleted only if the list %s', async (_, aktuelle, anzahl, geloeschte) => {
    waehle({ aktuellerPrueflauf: { prueflauf_id: 'L' } });
    antworte(laden());
    verbundenSeit.set(Date.now() + 1);
    laden();
    // Answers the search twice, ZEIGEFRIST apart. The first list lacks the run in both cases,
    // which may only mean that it does not show it yet; the second one decides between loading it
    // and adding L to geloeschte.
    for (const status of [{ aktuelle: [] }, { aktuelle }]) {
      const { prueflaufStatusRequest } = gesucht.at(-1)!;
      store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction(status, prueflaufStatusRequest));
      await vi.advanceTimersByTimeAsync(ZEIGEFRIST);
    }
    expect([geladen.length, store.selectSignal(getPageState)().geloeschte]).toEqual([anzahl, geloeschte]);
  });

  it('looks for no run that was left for another role, whose list does not have it', () => {
    antworte(laden());
    verbundenSeit.set(Date.now() + 1);
    // Neither an object nor a run is chosen any more. A search in this list would miss the run and
    // could take it for deleted.
    waehle({ aktuellesPruefobjektAnzahl: null });
    laden();
    expect(gesucht).toEqual([]);
  });

  it('asks a run that was left for the next one whether an answer has arrived of which the hub could not tell', async () => {
    const { prueflauf_id } = laden();
    antworte(geladen[0]);
    // The answer is accepted while the hub, which would tell of a refusal, does not listen. Its
    // fate stays unknown, and the run has to be asked for it even after the user has left.
    verbundenSeit.set(null);
    await beantworte(pruefe('gut'), {});
    store.dispatch(new ui.PageStateResetAction());
    const aufgaben = [{ ...aufgabe, antwort_id: 'gut' }];
    getVeranstaltungPrueflauf.mockReturnValue(of({ prueflauf_id, checklisten: [{ aufgaben }] }));
    const frage = { pruefplan_id: 'P', rolle_id: 'R', veranstaltung_id: 'V', zeitpunkt_utc: new Date().toISOString() };
    // The list names two runs, but only the first has an answer in doubt, so M is not asked for.
    // The request reuses the values of the list's request and adds the run, its object and the
    // time at the end of ZEIGEFRIST.
    const liste = { aktuelle: [{ prueflauf_id, pruefobjekt_id: 'K' }, { prueflauf_id: 'M' }] };
    store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction(liste, frage));
    await vi.advanceTimersByTimeAsync(ZEIGEFRIST);
    expect(getVeranstaltungPrueflauf.mock.calls).toEqual([
      [{ ...frage, prueflauf_id, pruefobjekt_id: 'K', zeitpunkt_utc: new Date().toISOString() }],
    ]);
    // The state fetched meanwhile shows gut, so nothing is left to mark or to report once the hub
    // is back.
    verbundenSeit.set(Date.now());
    await vi.advanceTimersByTimeAsync(2 * BEDENKZEIT);
    expect([fehlt(), showError.mock.calls]).toEqual([undefined, []]);
  });

  it('asks a run that was left no more once the server has shown that a lost answer is not there', async () => {
    const { prueflauf_id } = laden();
    antworte(geladen[0]);
    await beantworte(pruefe('gut'), null);
    store.dispatch(new ui.PageStateResetAction());
    getVeranstaltungPrueflauf.mockReturnValue(of({ prueflauf_id, checklisten: [{ aufgaben: [aufgabe] }] }));
    const frage = { pruefplan_id: 'P', rolle_id: 'R', veranstaltung_id: 'V', zeitpunkt_utc: new Date().toISOString() };
    // Three lists name the run, but only the first leads to a question. Its reply lacks the
    // answer, so gezeigt sets the entry to abgelehnt, which istUngewiss does not count. The mark
    // stays, as the user still has to answer again.
    for (let colleague = 0; colleague < 3; colleague++) {
      await vi.advanceTimersByTimeAsync(BEDENKZEIT);
      store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction({ aktuelle: [{ prueflauf_id }] }, frage));
    }
    await vi.advanceTimersByTimeAsync(BEDENKZEIT);
    expect([fehlt(), getVeranstaltungPrueflauf.mock.calls.length]).toEqual(['gut', 1]);
  });

  it('keeps a late search for the run before from the run that is begun next', () => {
    waehle({ aktuellerPrueflauf: { prueflauf_id: 'L' } });
    antworte(laden());
    verbundenSeit.set(Date.now() + 1);
    laden();
    // The choice of L is dropped before its search is answered. The late list still has L as
    // finished, but the next load has to begin a run with an id of its own.
    waehle({ aktuellerPrueflauf: null });
    store.dispatch(new ui.PageStateResetAction());
    const status = { aktuelle: [], abgeschlossene: [{ prueflauf_id: 'L' }] };
    store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction(status, gesucht[0].prueflaufStatusRequest));
    expect(laden().prueflauf_id).not.toBe('L');
  });

  it('names the answers that are lost with a deleted run, and asks for it no more; a deleted photo changes nothing', async () => {
    // Reports a deletion by the hub and then tries to load. Deleting a photo leaves the run alone:
    // it is loaded again and the mark stays.
    const loesche = (entity_part: string) => {
      const entity = JSON.stringify({ prueflauf_id: geladen[0].prueflauf_id });
      store.dispatch(
        new WsReadModelUpdatedAction({ entity_type: 'QS.PRUEFLAUF', entity_part, method: 'DELETE', entity }),
      );
      laden();
    };
    antworte(laden(), 'gut');
    await beantworte(pruefe('schlecht'), null);
    loesche('BILD');
    expect([geladen.length, fehlt(), showError.mock.calls]).toEqual([2, 'schlecht', []]);
    loesche('');
    // The run was deleted, so no third request went out. A reply still due from before must not
    // change what is on screen, and the lost answer is named once by its title.
    antworte(geladen[1]);
    expect([geladen.length, fehlt(), gezeigt()]).toEqual([2, undefined, 'gut']);
    expect(showError.mock.calls).toEqual([['qschecksPrueflauf.geloescht', 'Kiosk 5: Ist der Boden trocken?']]);
  });

  it('goes on with a run when its event has left the list of current ones', () => {
    // The event chosen for the run has to outlast the list, as each command carries its id.
    store.dispatch(new GetVeranstaltungenAktuelleErfolgreichAction([]));
    antworte(laden());
    expect(pruefe('gut').prueflaufAufgabeAntwortRequest.veranstaltung_id).toBe('V');
  });

  it('can show a run to a role without rights, but not answer', () => {
    // There is an entry for the role but no role in it: the run is loaded, yet a tap sends no
    // command. With no entry at all, further down, not even a load goes out.
    waehle(status({ rolle: null }));
    antworte(laden());
    expect(geladen[0].rolle_id).toBe('');
    pruefe('gut');
    expect(gesendet).toEqual([]);

    waehle(status(null));
    laden();
    expect(geladen).toHaveLength(1);
  });

  // The last column is the number of extra loads for a run L under plan P. The entity type matches
  // in either case of letters. The two events about the beginning of a run load nothing, nor do
  // messages for another run or plan, and an entity that is no JSON is passed over without an
  // error.
  it.each([
    ['qs.prueflauf', 'AufgabeGeprueft', 'UPDATE', '{"prueflauf_id":"L"}', 1],
    ['QS.PRUEFLAUF', 'LumraApp.QsChecks.Messages.Events.PrueflaufGestartetEvent', 'UPDATE', '{"prueflauf_id":"L"}', 0],
    ['QS.PRUEFLAUF', 'LumraApp.QsChecks.Messages.Events.PrueflaufAngelegtEvent', 'UPDATE', '{"prueflauf_id":"L"}', 0],
    ['QS.PRUEFLAUF', 'AufgabeGeprueft', 'UPDATE', '{"prueflauf_id":"M"}', 0],
    ['QS.PRUEFLAUF', 'AufgabeGeprueft', 'UPDATE', 'kein JSON', 0],
    ['QS.PPLAN', 'PruefplanGeaendert', 'UPDATE', '{"pruefplan_id":"P"}', 1],
    ['QS.PPLAN', 'PruefplanGeaendert', 'UPDATE', '{"pruefplan_id":"Q"}', 0],
  ])('%s for %s by %s of %s loads %i times', (entity_type, reason, method, entity, loads) => {
    const report = () => store.dispatch(new WsReadModelUpdatedAction({ entity_type, reason, method, entity }));
    report();
    // Before a run is loaded there is nothing a message could refer to, so none of them may cause
    // a request.
    expect(geladen).toEqual([]);
    waehle({ aktuellerPrueflauf: { prueflauf_id: 'L' } });
    antworte(laden());
    report();
    expect(geladen).toHaveLength(1 + loads);
  });
});
