/*
 * Drives the session effects through a real store, with the sign-in, the notifications and both
 * server reads replaced. Tests dispatch an action, let a read answer or fail when it suits them,
 * and compare the tenants and events that were set. That makes the time between request and answer
 * testable, where a newer choice or a sign-out has to win. The photo store and the form entries
 * are the injected services themselves, so the sign-out tests can look at what is left in them.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import { AppResetAction, StartAppAction } from '@lumra-app/appstart/actions';
import { AuthLogoutAction, AuthService } from '@lumra-app/auth';
import { MandantenService, MandantInfo } from '@lumra-app/clients/api';
import * as op from '@lumra-app/clients/veranstaltungen';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { NotificationService } from '@lumra-app/providers';
import { AppEffects } from './app.effects';
import { AktuelleVeranstaltungSetzenAction } from './operativ/app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers } from './operativ/app-state/app.state.reducer';
import { FotoAblage } from './shared/bilder/foto-ablage';
import { provideFormularTesting } from './shared/formular/formular.testing';
import { Eintraege } from './shared/formular/eintraege.service';

const ost = { mandant_id: 'ost', beschreibung: 'SV Ostwind' };
const see = { mandant_id: 'see', beschreibung: 'Seeblick Arena' };
const spiel = { veranstaltung_id: 'spiel', titel: 'Heimspiel' };

describe('AppEffects', () => {
  let store: Store;
  let dispatched: Action[];
  // The replaced services return whatever these two variables hold when they are called. A test
  // can therefore put in a new Subject for the next read and still keep the old one to answer
  // late.
  let mandanten: Subject<MandantInfo[]>;
  let veranstaltungen: Subject<op.Veranstaltung[]>;
  const auth = { hasValidToken: () => true, accessToken: 'token', doLogout: vi.fn() };
  const showError = vi.fn();
  const showMessageWithOk = vi.fn();

  /** The tenants and events that were set, in order. */
  const gesetzt = () =>
    dispatched
      .filter((action) => action instanceof MandantSetzenAction || action instanceof AktuelleVeranstaltungSetzenAction)
      .map((action) => (action instanceof MandantSetzenAction ? action.mandant : action.payload));

  beforeEach(() => {
    localStorage.clear();
    sessionStorage.clear();
    // The mocks are created once for the whole block, so their calls would otherwise count towards
    // the next test.
    vi.clearAllMocks();
    dispatched = [];
    mandanten = new Subject();
    veranstaltungen = new Subject();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, reducers),
        EffectsModule.forRoot([AppEffects]),
      ],
      providers: [
        provideFormularTesting(),
        provideTranslateService(),
        { provide: AuthService, useValue: auth },
        { provide: NotificationService, useValue: { showError, showMessageWithOk, discard: () => undefined } },
        { provide: MandantenService, useValue: { getMeineMandanten: () => mandanten } },
        { provide: op.VeranstaltungenQueryService, useValue: { getVeranstaltungenAktuelle: () => veranstaltungen } },
      ],
    });
    store = TestBed.inject(Store);
    // Actions arrive here after the reducers have handled them, those from the effects as well as
    // those from the tests.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => dispatched.push(action));
  });

  /** The sign-out loads what deletes the documents. */
  afterEach(() => vi.dynamicImportSettled());

  it('restores tenant and event of the last run', () => {
    localStorage.setItem('mandant_id', 'see');
    localStorage.setItem('veranstaltung_id', 'spiel');
    store.dispatch(new StartAppAction());
    expect(gesetzt()).toEqual([]);
    // The order of the two answers matters. The events are requested only once the tenant is set,
    // and a Subject does not repeat a value for a late subscriber.
    mandanten.next([ost, see]);
    veranstaltungen.next([spiel]);
    expect(gesetzt()).toEqual([see, spiel]);
  });

  // Both rows end in one null tenant. In the second, 'see' is looked up in a list that holds only
  // 'ost'. No event follows in either, since a null tenant does not start that lookup.
  it.each<[string, string | null, MandantInfo[]]>([
    ['nothing is stored', null, []],
    ['the stored tenant is gone', 'see', [ost]],
  ])('sets no tenant when %s', (_, stored, answer) => {
    if (stored) {
      localStorage.setItem('mandant_id', stored);
    }
    store.dispatch(new StartAppAction());
    mandanten.next(answer);
    expect(gesetzt()).toEqual([null]);
  });

  it('says that a read has failed, shows the start screen if there is none yet, and serves the next start', () => {
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    localStorage.setItem('mandant_id', 'ost');
    store.dispatch(new StartAppAction());
    mandanten.error(new Error('offline'));
    expect(showError).toHaveBeenCalledWith('Die Daten konnten nicht geladen werden.');
    expect(navigate).toHaveBeenCalledWith(['/']);
    expect(gesetzt()).toEqual([]);

    // A Subject that has failed passes its error on to each later subscriber, so the second start
    // needs a new one. The null after 'ost' is the event: none was stored.
    mandanten = new Subject();
    store.dispatch(new StartAppAction());
    mandanten.next([ost]);
    expect(gesetzt()).toEqual([ost, null]);
  });

  it('opens an event again only under its own tenant', () => {
    store.dispatch(new MandantSetzenAction(ost));
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([spiel]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(spiel));
    // Stored only now: had the id been there earlier, the first tenant action would have started a
    // read.
    localStorage.setItem('veranstaltung_id', 'spiel');

    dispatched = [];
    // The current event is still in the state, so it is set again at once, without any answer from
    // the server.
    store.dispatch(new MandantSetzenAction(ost));
    expect(gesetzt()).toEqual([ost, spiel]);

    dispatched = [];
    store.dispatch(new MandantSetzenAction(see));
    expect(gesetzt()).toEqual([see]);
    // The change to 'see' has cleared the current event, so the stored 'spiel' is looked up in the
    // new tenant's list. That holds only 'konzert', hence the null.
    veranstaltungen.next([{ veranstaltung_id: 'konzert', titel: 'Konzert' }]);
    expect(gesetzt()).toEqual([see, null]);
  });

  it('drops the events of a tenant that was left meanwhile, and every answer after the sign-out', () => {
    localStorage.setItem('veranstaltung_id', 'spiel');
    store.dispatch(new MandantSetzenAction(ost));
    // Keeps hold of the first tenant's read. Its answer comes after switchMap has moved on to the
    // read for 'see', so nobody listens to it any more.
    const vonOst = veranstaltungen;
    veranstaltungen = new Subject();
    store.dispatch(new MandantSetzenAction(see));
    vonOst.next([spiel]);
    expect(gesetzt()).toEqual([ost, see]);

    store.dispatch(new AuthLogoutAction());
    veranstaltungen.next([spiel]);
    expect(gesetzt()).toEqual([ost, see]);
  });

  it('leaves the user in the event that they chose while the stored one was looked up', () => {
    const konzert = { veranstaltung_id: 'konzert', titel: 'Konzert' };
    localStorage.setItem('veranstaltung_id', 'spiel');
    store.dispatch(new MandantSetzenAction(ost));
    // The user's own choice ends the pending lookup. The answer below does contain 'spiel', and
    // still nothing is set.
    store.dispatch(new AktuelleVeranstaltungSetzenAction(konzert));
    veranstaltungen.next([spiel, konzert]);
    expect(gesetzt()).toEqual([ost, konzert]);
  });

  const eintragen = () =>
    TestBed.inject(Eintraege).setzen({
      formular: 'fehlerbeschreibung::A',
      wert: 'Noch nicht gesendet',
      anfang: '',
      titel: 'Fehler',
    });

  it('says that something was dropped to whoever signs in after a session that had ended', () => {
    store.dispatch(new AppResetAction());
    expect(showMessageWithOk).not.toHaveBeenCalled();
    eintragen();
    // Dispatched without a sign-out before it, so the entry is still there when the reset looks
    // for unsent work. The first reset above found none and stayed silent.
    store.dispatch(new AppResetAction());
    expect(localStorage).toHaveLength(0);
    expect(showMessageWithOk).toHaveBeenCalledOnce();
  });

  it('signs out: nothing stays of the session, then the identity session ends', async () => {
    localStorage.setItem('mandant_id', 'ost');
    localStorage.setItem('veranstaltung_id', 'spiel');
    eintragen();
    const fotos = TestBed.inject(FotoAblage);
    const foto = await fotos.ablegen('data:image/png;base64,AA==', 'troubletickets');
    // Shows that the photo could be read before; otherwise the undefined after the sign-out would
    // prove nothing.
    expect(await fotos.lesen(foto)).toBeDefined();

    store.dispatch(new AuthLogoutAction());
    expect(localStorage).toHaveLength(0);
    expect(fotos.fotos()).toEqual([]);
    expect(await fotos.lesen(foto)).toBeUndefined();
    // The full list in order: the hub stops first, the local data goes next, and the identity
    // session ends last.
    expect(dispatched.map(({ type }) => type)).toEqual([
      '[Auth] Logout',
      '[WebSocketModule] Websocket stoppen',
      '[App] Reset App',
      '[Auth] Logout erfolgreich',
    ]);
    expect(auth.doLogout).toHaveBeenCalledOnce();
    expect(showMessageWithOk, 'the user was asked before').not.toHaveBeenCalled();
  });
});
