/*
 * Checks when `SessionDataEffects` repeats a question that got no answer, and when it keeps quiet.
 * A subject takes the place of the action stream, repeated questions collect in `asked`, and a
 * faked clock does the waiting. The effects have to be subscribed before an action is sent, since
 * the subject keeps nothing for latecomers.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { provideMockActions } from '@ngrx/effects/testing';
import { Action } from '@ngrx/store';
import { Subject } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NeuerVersuch } from './shared/formular/neuer-versuch.service';
import { SessionDataEffects } from './session-data.effects';

describe('SessionDataEffects', () => {
  // Without a status the effects assume 0, so an answer of the wrong shape counts as lost too.
  const error = (status?: number) => ({ message: 'verloren', status });
  const lost = new op.GetVeranstaltungBerechtigungFehlerAction(error(0), 'v1');
  let actions$: Subject<Action>;
  // Shared by all tests and not cleared between them: the counts in the last test rely on no other
  // one subscribing to `sendAgain$`.
  const neuerVersuch = { jetzt: vi.fn() };
  let asked: Action[];

  // The wait is worked out from `Date.now()` and kept by a timer, so both have to run on the faked
  // clock from the start.
  beforeEach(() => {
    vi.useFakeTimers();
    actions$ = new Subject();
    TestBed.configureTestingModule({
      providers: [SessionDataEffects, provideMockActions(actions$), { provide: NeuerVersuch, useValue: neuerVersuch }],
    });
    asked = [];
    TestBed.inject(SessionDataEffects).askAgain$.subscribe((action) => asked.push(action));
  });
  afterEach(() => vi.useRealTimers());

  it.each<[string, Action[], string[]]>([
    ['a lost answer', [lost], ['v1']],
    ['an answer of the wrong shape', [new op.GetVeranstaltungBerechtigungFehlerAction(error(), 'v1')], ['v1']],
    ['a refusal', [new op.GetVeranstaltungBerechtigungFehlerAction(error(403), 'v1')], []],
    ['a lost answer of a session that has ended', [lost, new AppResetAction()], []],
  ])('asks again for the same after %s only if that can help', (_, actions, expected) => {
    actions.forEach((action) => actions$.next(action));
    // The longest wait there is, so whatever is to be asked again has had its turn. One failure
    // brings one repeat: the next would need another failure.
    vi.advanceTimersByTime(60_000);
    expect(asked).toMatchObject(expected.map((id) => new op.GetVeranstaltungBerechtigungAction(id)));
  });

  it('takes more and more time while the server is out of reach, until it answers', () => {
    // Counts the seconds until something is asked again. The loop has no other end, so use it only
    // where a repeat is due.
    const secondsAfter = (...actions: Action[]) => {
      actions.forEach((action) => actions$.next(action));
      const before = asked.length;
      let seconds = 0;
      for (; asked.length === before; seconds++) {
        vi.advanceTimersByTime(1000);
      }
      return seconds;
    };
    // The wait is 3 seconds plus the time since the first loss. Failures at 0, 3 and 9 seconds
    // thus wait 3, 6 and 12.
    expect([secondsAfter(lost), secondsAfter(lost), secondsAfter(lost)]).toEqual([3, 6, 12]);

    const answer = { veranstaltung_id: 'v1', benutzer_ist_veranstaltungsleiter: true };
    // The answer removes the entry, so the loss after it starts a new count.
    expect(secondsAfter(new op.GetVeranstaltungBerechtigungErfolgreichAction(answer, 'v1'), lost)).toBe(3);
  });

  it('goes by the screen that it was asked for, which may ask while it is being made', async () => {
    const askInVain = (id: string) => actions$.next(new op.GetAufgabeDetailFehlerAction(error(0), id));
    @Component({ template: '' })
    class NextPage {
      constructor() {
        // Fails while the page is being constructed, which is after `ResolveEnd` has cleared the
        // former screen's questions, so this one has to survive.
        askInVain('next');
      }
    }
    TestBed.inject(Router).resetConfig([
      { path: 'closed', canActivate: [() => false], component: NextPage },
      { path: 'open', component: NextPage },
    ]);
    const user = await RouterTestingHarness.create();
    askInVain('former');
    // The guard stops "closed" before `ResolveEnd`, so the former question stays and is repeated.
    // "open" gets past it, and only what `NextPage` lost is asked again.
    for (const [path, expected] of [
      ['closed', 'former'],
      ['open', 'next'],
    ]) {
      await user.navigateByUrl(path);
      asked = [];
      vi.advanceTimersByTime(3000);
      expect(asked).toEqual([new op.GetAufgabeDetailAction(expected)]);
    }
  });

  it('lets what waits be sent as soon as the server answers again', () => {
    const answer = { veranstaltung_id: 'v1', benutzer_ist_veranstaltungsleiter: true };
    TestBed.inject(SessionDataEffects).sendAgain$.subscribe();
    for (const [action, attempts] of [
      [lost, 0],
      [new op.GetVeranstaltungBerechtigungErfolgreichAction(answer, 'v1'), 1],
    ] as const) {
      // `toObservable` emits only when effects run. This first tick delivers the starting value,
      // without which `pairwise` would have nothing to compare the change with.
      TestBed.tick();
      actions$.next(action);
      TestBed.tick();
      expect(neuerVersuch.jetzt).toHaveBeenCalledTimes(attempts);
    }
  });
});
