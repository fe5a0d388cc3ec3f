import { TestBed } from '@angular/core/testing';
import { provideMockActions } from '@ngrx/effects/testing';
import { Action } from '@ngrx/store';
import { Subject } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { SessionDataEffects } from './session-data.effects';

describe('SessionDataEffects', () => {
  const error = (status?: number) => ({ message: 'verloren', status });
  const lost = new op.GetVeranstaltungBerechtigungFehlerAction(error(0), 'v1');

  it.each<[string, Action[], string[]]>([
    ['a lost answer', [lost], ['v1']],
    ['an answer of the wrong shape', [new op.GetVeranstaltungBerechtigungFehlerAction(error(), 'v1')], ['v1']],
    ['a refusal', [new op.GetVeranstaltungBerechtigungFehlerAction(error(403), 'v1')], []],
    ['a lost answer of a session that has ended', [lost, new AppResetAction()], []],
  ])('asks again for the same after %s only if that can help', (_, actions, expected) => {
    vi.useFakeTimers();
    const actions$ = new Subject<Action>();
    TestBed.configureTestingModule({ providers: [SessionDataEffects, provideMockActions(actions$)] });
    const asked: Action[] = [];
    TestBed.inject(SessionDataEffects).askAgain$.subscribe((action) => asked.push(action));
    actions.forEach((action) => actions$.next(action));
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    expect(asked).toMatchObject(expected.map((id) => new op.GetVeranstaltungBerechtigungAction(id)));
  });
});
