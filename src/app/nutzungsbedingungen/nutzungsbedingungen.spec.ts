/*
 * Runs the page's reducer and its UI effects together in a real store. The tests play the server:
 * they dispatch the answers to commands and the notifications of the hub by hand, then look at the
 * recorded actions or at the page state. The recording list is shared by the tests and emptied
 * before a step whose consequences matter.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import { AuthLogoutAction } from '@lumra-app/auth';
import { globalFeatureName, reducers as appStateReducers } from 'app/operativ/app-state/app.state.reducer';
import { WsCommandFailedAction, WsReadModelUpdatedAction } from 'app/websocket.actions';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import * as ui from './nutzungsbedingungen.actions.ui';
import { NutzungsbedingungenPageUiEffects } from './nutzungsbedingungen.effects.ui';
import { getPageState, NutzungsbedingungenFeature, reducers } from './nutzungsbedingungen.reducer';

describe('Nutzungsbedingungen', () => {
  let store: Store;
  // Actions in the order the store has processed them, those dispatched by the test included.
  let dispatched: Action[];

  /** What follows from a notification of the hub. */
  function notify(reason: string, benutzer_id = 'ich', entity_part = 'NUTZB'): unknown[] {
    // Starts a new list, so the result holds nothing from before the notification.
    dispatched = [];
    // The notification carries its entity as a JSON string, not as an object.
    const entity = JSON.stringify({ benutzer_id });
    store.dispatch(new WsReadModelUpdatedAction({ entity_type: 'bv.ben', entity_part, reason, method: '', entity }));
    // Drops the first entry, which is the notification itself, and reduces the rest to their
    // classes, so tests compare what kind of actions follow without spelling out payloads.
    return dispatched.slice(1).map(({ constructor }) => constructor);
  }

  // Only the page's UI effects are registered. The client effects that belong to the module are
  // left out, so a dispatched POST or GET stays an action in the list and gets no answer unless a
  // test gives one.
  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appStateReducers),
        StoreModule.forFeature(NutzungsbedingungenFeature, reducers),
        EffectsModule.forRoot([NutzungsbedingungenPageUiEffects]),
      ],
    });
    store = TestBed.inject(Store);
    // This subject emits an action after the reducers have handled it, so the state already
    // reflects an action once it is in the list.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => dispatched.push(action));
    dispatched = [];
    // Puts the user with the id ich into the global state. It is also the default id of notify, so
    // a notification without further arguments concerns the signed-in user.
    store.dispatch(
      new op.GetBenutzerInfoErfolgreichAction({
        benutzer_id: 'ich',
        display_vorname_nachname: '',
        display_nachname_vorname: '',
      }),
    );
  });

  it('signs out only after the server has confirmed the refusal', () => {
    dispatched = [];
    store.dispatch(new ui.NutzungsbedingungenSendenAction(false));
    const post = dispatched.find((action) => action instanceof op.PostNutzungsbedingungenAction);
    // The time is taken when the action is handled, so only its form is checked: an ISO string
    // with a T in it and a Z for UTC at the end.
    expect(post?.benutzerNutzungsBedingungenRequest).toEqual({
      ist_akzeptiert: false,
      zeitpunkt_utc: expect.stringMatching(/T.*Z$/),
    });
    // The server has only taken the command here, and the user must still be signed in.
    store.dispatch(new op.PostNutzungsbedingungenErfolgreichAction(null, post!.benutzerNutzungsBedingungenRequest));
    expect(dispatched.some((action) => action instanceof AuthLogoutAction)).toBe(false);

    expect(notify('NutzungsbedingungenAbgelehntEvent')).toContain(AuthLogoutAction);
  });

  it('marks a confirmed acceptance and loads the record anew', () => {
    // Compares the whole list, so an additional action or another order fails the test too.
    expect(notify('NutzungsbedingungenAkzeptiertEvent')).toEqual([
      ui.NutzungsbedingungenAkzeptiertAction,
      op.GetBenutzerNutzungsbedingungenAction,
    ]);
    expect(store.selectSignal(getPageState)().nutzungsbedingungenAkzeptiert).toBe(true);
  });

  // The outcomes are wrapped in functions because the table is built before beforeEach has created
  // the store.
  it.each([
    ['the confirmation', () => notify('NutzungsbedingungenAkzeptiertEvent')],
    ['a failure on the server', () => store.dispatch(new WsCommandFailedAction({ user_id: 'ich' }))],
  ])('waits no longer after %s, whether it comes before or after the answer to the command', (_, outcome) => {
    const body = { ist_akzeptiert: true, zeitpunkt_utc: '' };
    const answer = () => store.dispatch(new op.PostNutzungsbedingungenErfolgreichAction(null, body));
    // Both rounds use the same store; the POST at the start of a round sets the two flags anew.
    // With the outcome first, sending is already false and the answer copies that false. With the
    // answer first, the success mark becomes true and the outcome has to take it back, directly on
    // a failure and through the reload on a confirmation.
    for (const steps of [
      [outcome, answer],
      [answer, outcome],
    ]) {
      store.dispatch(new op.PostNutzungsbedingungenAction(body));
      steps.forEach((step) => step());
      expect(store.selectSignal(getPageState)()).toMatchObject({
        nutzerbedingungenCommandSenden: false,
        nutzerbedingungenCommandErfolgreich: false,
      });
    }
  });

  it('asks for the record when no confirmation comes', () => {
    // Must come before the dispatches, since a timer started before the switch would not follow
    // the simulated clock.
    vi.useFakeTimers();
    const body = { ist_akzeptiert: true, zeitpunkt_utc: '' };
    store.dispatch(new op.PostNutzungsbedingungenAction(body));
    store.dispatch(new op.PostNutzungsbedingungenErfolgreichAction(null, body));
    // Shows that the page is really waiting at this point; otherwise the false at the end would
    // prove nothing.
    expect(store.selectSignal(getPageState)().nutzerbedingungenCommandErfolgreich).toBe(true);
    vi.advanceTimersByTime(10_000);
    vi.useRealTimers();
    // Exactly one request is expected within the ten simulated seconds. As the reducer clears the
    // mark on that GET, the page stops waiting even though no record has been delivered.
    expect(dispatched.filter((action) => action instanceof op.GetBenutzerNutzungsbedingungenAction)).toHaveLength(1);
    expect(store.selectSignal(getPageState)().nutzerbedingungenCommandErfolgreich).toBe(false);
  });

  it.each([
    ['another user', 'Abgelehnt', 'du', 'NUTZB'],
    ['another part of the user', 'Abgelehnt', 'ich', 'PUSH'],
    ['another reason', 'Geaendert', 'ich', 'NUTZB'],
  ])('leaves a notification about %s alone', (_, ...notification) => {
    expect(notify(...notification)).toEqual([]);
  });

  it('tells of a failed command until one succeeds', () => {
    const body = { ist_akzeptiert: true, zeitpunkt_utc: '' };
    // Reads the store anew on each call and returns the pair of sending and failed.
    const state = () => {
      const { nutzerbedingungenCommandSenden, nutzerbedingungenCommandFehler } = store.selectSignal(getPageState)();
      return [nutzerbedingungenCommandSenden, nutzerbedingungenCommandFehler];
    };
    store.dispatch(new op.PostNutzungsbedingungenFehlerAction(new Error('offline'), body));
    expect(state()).toEqual([false, true]);
    store.dispatch(new op.PostNutzungsbedingungenAction(body));
    // The retry is under way and the former error is still shown; only the success below removes
    // it.
    expect(state()).toEqual([true, true]);
    store.dispatch(new op.PostNutzungsbedingungenErfolgreichAction(null, body));
    expect(state()).toEqual([false, false]);
  });
});
