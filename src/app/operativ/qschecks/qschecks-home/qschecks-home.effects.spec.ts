/*
 * Runs the reducers and both effects classes of the home screen in a real store, with stubs for
 * navigation, alerts and the router. Nothing answers the status requests by itself: the tests
 * collect them in gefragt and answer by hand, which lets them decide on order and delay. Each test
 * starts with an event chosen and no plan loaded, and checks the selectors, the navigation and the
 * alerts.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import type { AlertButton, AlertOptions } from '@ionic/angular';
import { EffectsModule } from '@ngrx/effects';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import { EMPTY } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { GetVeranstaltungenAktuelleErfolgreichAction } from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../../app-state/app.state.reducer';
import {
  QsChecksPrueflaufUebersichtFeature,
  reducers as uebersichtReducers,
} from '../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import * as ui from './qschecks-home.actions.ui';
import { QschecksHomeEffectsUi } from './qschecks-home.effects.ui';
import { QsChecksHomeWsEffects } from './qschecks-home.effects.ws';
import {
  getAktuellenPrueflauf,
  getAktuellesPruefobjektAnzahl,
  getBegonneneLaeufe,
  getPageState,
  getPrueflaufStatus,
  QsChecksHomeFeature,
  reducers,
} from './qschecks-home.reducer';

describe('home of the quality checks', () => {
  const navigateForward = vi.fn();
  const create = vi.fn<(options: AlertOptions) => Promise<unknown>>(async () => ({ present: vi.fn() }));
  const kiosk = { pruefobjekt_id: 'K', titel: 'Kiosk 5' };
  // The events never emit, so the effect for the browser's back button stays silent. The url is a
  // plain field that a test sets to say which screen is shown.
  const router = { events: EMPTY, url: '' };
  let store: Store;
  let status: () => op.VeranstaltungPrueflaufStatus | null;
  // The requests in the order they were dispatched, so an index picks the one to answer, even a
  // late one.
  let gefragt: op.PrueflaufStatusRequest[];

  // Answers one request. Each object id in begonnen becomes a run in the list: 'K' gives the run
  // L-K for the object K, and no ids give an empty list. The plan in the answer is that of the
  // request.
  const antworte = (request: op.PrueflaufStatusRequest, ...begonnen: string[]) => {
    const aktuelle = begonnen.map((pruefobjekt_id) => ({ prueflauf_id: `L-${pruefobjekt_id}`, pruefobjekt_id }));
    const { pruefplan_id } = request;
    const answer = { pruefplan: { pruefplan_id }, aktuelle };
    store.dispatch(new op.GetVeranstaltungPrueflaufStatusErfolgreichAction(answer, request));
  };

  beforeEach(() => {
    // Forgets the calls of the test before but keeps what create returns, as the effect needs an
    // alert it can present.
    vi.clearAllMocks();
    router.url = '/qschecks';
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(QsChecksHomeFeature, reducers),
        StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, uebersichtReducers),
        EffectsModule.forRoot([QschecksHomeEffectsUi, QsChecksHomeWsEffects]),
      ],
      providers: [
        { provide: NavController, useValue: { navigateForward } },
        { provide: Router, useValue: router },
        { provide: AlertController, useValue: { create } },
      ],
    });
    store = TestBed.inject(Store);
    status = store.selectSignal(getPrueflaufStatus);
    gefragt = [];
    // Must be subscribed before the first load, as earlier actions are not repeated. The actions
    // run through synchronously, so a request is in gefragt as soon as the dispatch that caused it
    // returns.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.GetVeranstaltungPrueflaufStatusAction) {
        gefragt.push(action.prueflaufStatusRequest);
      }
    });
    const veranstaltung = { veranstaltung_id: 'V', titel: 'Heimspiel' };
    store.dispatch(new GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  });

  it('never begins a run under a plan that was chosen before, or one that was chosen under it', () => {
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    antworte(gefragt[0]);
    // Loading the same plan and role again keeps the status while the second request is under way.
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    expect(status()?.pruefplan?.pruefplan_id).toBe('P');

    store.dispatch(new ui.PageLoadDataAction('Q', 'R'));
    // This answers the second request for P after Q was chosen. It must not count: the status
    // stays null, and choosing the kiosk opens nothing.
    antworte(gefragt[1]);
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(kiosk));
    expect([status(), navigateForward.mock.calls]).toEqual([null, []]);

    antworte(gefragt[2]);
    expect(status()?.pruefplan?.pruefplan_id).toBe('Q');
    // The plan is still Q, but under another role no object may be left chosen.
    store.dispatch(new ui.PageLoadDataAction('Q', 'S'));
    expect(store.selectSignal(getAktuellesPruefobjektAnzahl)()).toBeNull();
    // The request was for the event V. With W chosen its answer comes too late and must not bring
    // a status back.
    store.dispatch(new AktuelleVeranstaltungSetzenAction({ veranstaltung_id: 'W', titel: 'Konzert' }));
    antworte(gefragt[2]);
    expect(status()).toBeNull();
  });

  // A 404 takes the plan away and is not shown as an error; a 503 says nothing about the plan, so
  // P stays and the error flag is set. Loading ends in both cases.
  it.each([
    [404, { pruefplanId: null, prueflaufStatusFehler: false }],
    [503, { pruefplanId: 'P', prueflaufStatusFehler: true }],
  ])('after the answer %i it knows whether the plan is one of this event', (status, expected) => {
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    store.dispatch(new op.GetVeranstaltungPrueflaufStatusFehlerAction({ message: '', status }, gefragt[0]));
    expect(store.selectSignal(getPageState)()).toMatchObject({ ...expected, prueflaufStatusLaden: false });
  });

  it('asks before it begins a second run for an object', async () => {
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    // The answer lists the run L-K for the kiosk, so the choice that follows must lead to a
    // question and not to the next screen.
    antworte(gefragt[0], 'K');
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(kiosk));
    expect(navigateForward).not.toHaveBeenCalled();
    expect(create).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({
        header: 'Prüflauf bereits gestartet',
        subHeader:
          'Für Kiosk 5 wurde bereits ein Prüflauf gestartet, der noch nicht abgeschlossen ist. Soll wirklich ein weiterer Prüflauf gestartet werden?',
      }),
    );
    // The first button has no handler, so cancelling just closes the alert. Calling the second
    // one's handler stands for the tap, and only that navigates.
    const [abbrechen, starten] = create.mock.calls[0][0].buttons as AlertButton[];
    expect([abbrechen.text, abbrechen.handler, starten.text]).toEqual([
      'Abbrechen',
      undefined,
      'Neuen Prüflauf starten',
    ]);
    starten.handler?.({});
    expect(navigateForward).toHaveBeenCalledExactlyOnceWith('/qschecks/uebersicht');

    // No run is listed for the object L, so this opens the overview without asking: the second
    // navigation in all.
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction({ ...kiosk, pruefobjekt_id: 'L' }));
    expect(navigateForward).toHaveBeenCalledTimes(2);
  });

  it('knows a run that it has begun before the list shows it, and takes one that did not open for the same', () => {
    const begonnene = () =>
      store
        .selectSignal(getBegonneneLaeufe)()
        .map((lauf) => lauf.prueflauf_id);
    // Seconds since the epoch, so that the distance between two requests can be read from the
    // numbers.
    const um = (sekunden: number) => new Date(sekunden * 1000).toISOString();
    const anfrage = {
      ...{ prueflauf_id: 'L', pruefobjekt_id: 'K', pruefplan_id: 'P', rolle_id: 'R', veranstaltung_id: 'V' },
      zeitpunkt_utc: um(0),
    };
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    antworte(gefragt[0]);
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(kiosk));
    store.dispatch(new op.GetVeranstaltungPrueflaufAction(anfrage));
    store.dispatch(new op.GetVeranstaltungPrueflaufFehlerAction({ message: 'offline' }, anfrage));
    // The request for run L failed, so L counts as not opened rather than begun. Choosing the
    // kiosk again takes up L under its old id, and no alert comes.
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(kiosk));
    expect(begonnene()).toEqual([]);
    expect(store.selectSignal(getAktuellenPrueflauf)()?.prueflauf_id).toBe('L');

    const prueflauf = { prueflauf_id: 'L', pruefobjekt_id: 'K', pruefplan_id: 'P' };
    // The same run is asked for again at second 60, and this time it opens.
    const spaetere = { ...anfrage, zeitpunkt_utc: um(60) };
    store.dispatch(new op.GetVeranstaltungPrueflaufAction(spaetere));
    store.dispatch(new op.GetVeranstaltungPrueflaufErfolgreichAction(prueflauf, spaetere));
    // The list asked for at second 61 does not show L yet. One second after the run was opened,
    // that does not mean it is gone, so it still counts as begun.
    antworte({ ...gefragt[0], zeitpunkt_utc: um(61) });
    expect(begonnene()).toEqual(['L']);
    store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(kiosk));
    // The kiosk was chosen three times, but only the last time was a run known as begun, so there
    // is one question in all.
    expect(create).toHaveBeenCalledOnce();

    // Ten seconds after the run was opened, a list without it is believed.
    antworte({ ...gefragt[0], zeitpunkt_utc: um(70) });
    expect(begonnene(), 'deleted meanwhile').toEqual([]);
  });

  // The entity type counts in either case of letters. A deletion for the chosen event loads even
  // while another screen is shown, an update only on /qschecks. Another event, an entity that is
  // not JSON or a missing type loads nothing.
  it.each([
    ['qs.prueflauf', 'DELETE', '{"veranstaltung_id":"V"}', '/veranstaltung/V', 1],
    ['QS.PRUEFLAUF', 'UPDATE', '{"veranstaltung_id":"V"}', '/veranstaltung/V', 0],
    ['QS.PRUEFLAUF', 'UPDATE', '{"veranstaltung_id":"V"}', '/qschecks', 1],
    ['QS.PRUEFLAUF', 'UPDATE', '{"veranstaltung_id":"W"}', '/qschecks', 0],
    ['QS.PRUEFLAUF', 'DELETE', '{"veranstaltung_id":"W"}', '/qschecks', 0],
    ['QS.PRUEFLAUF', 'DELETE', 'kein JSON', '/qschecks', 0],
    [null, 'DELETE', '{"veranstaltung_id":"V"}', '/qschecks', 0],
  ])('%s with the method %s and %s while %s is shown loads %i times', (entity_type, method, entity, url, loads) => {
    router.url = url;
    const report = () => store.dispatch(new WsReadModelUpdatedAction({ entity_type, method, entity }));
    // Before plan and role are known there is nothing to ask for, whatever the report says.
    report();
    expect(gefragt).toEqual([]);
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    report();
    // The page's own load makes the first request, so a row with 1 expects two and a row with 0
    // expects one.
    expect(gefragt).toHaveLength(1 + loads);
  });

  // Plan, role and event are missing in turn. The last load has both ids, so only the missing
  // event can stop it.
  it('asks nothing before plan, role and event are chosen', () => {
    store.dispatch(new ui.PageLoadDataAction(null, 'R'));
    store.dispatch(new ui.PageLoadDataAction('P', null));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(null));
    store.dispatch(new ui.PageLoadDataAction('P', 'R'));
    expect(gefragt).toEqual([]);
  });
});
