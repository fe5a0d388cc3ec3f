/*
 * Sends pairs of taps through DoubleTapGuard and checks whether the second still reaches the app.
 * The guard is set listening once for the whole run, so what it remembers of the last tap lives on
 * from test to test. What happens between two taps comes in through two subjects, in place of the
 * action stream and the router's events.
 */
import { TestBed } from '@angular/core/testing';
import { NavigationStart, Router } from '@angular/router';
import { Actions } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { Subject } from 'rxjs';
import { DoubleTapGuard } from './double-tap';

describe('DoubleTapGuard', () => {
  const actions = new Subject<Action>();
  const events = new Subject<object>();
  const clicked = vi.fn();
  let under: Element;
  let now = 0;

  beforeAll(() => {
    document.body.innerHTML = '<button></button><button></button>';
    // A dropped click is stopped on window in the capture phase, so it does not get down to this
    // listener.
    document.body.addEventListener('click', clicked);
    // Whatever the point, the answer is the button of the current tap: to the guard, that one has
    // come up where the last tap was.
    document.elementFromPoint = () => under;
    TestBed.configureTestingModule({
      providers: [
        { provide: Actions, useValue: actions },
        { provide: Router, useValue: { events } },
      ],
    });
    TestBed.inject(DoubleTapGuard).listen();
  });
  // The guard forgets nothing between tests, but ten seconds on, the last tap lies far outside its
  // 500 ms.
  beforeEach(() => (now += 10_000));

  const button = (index: number) => document.querySelectorAll('button')[index];

  /** Tells whether the app hears of the tap. */
  function tap(index = 0, milliseconds = 0, clientX = 100): boolean {
    clicked.mockClear();
    under = button(index);
    const down = new PointerEvent('pointerdown', { bubbles: true, clientX });
    Object.defineProperty(down, 'timeStamp', { value: now + milliseconds });
    under.dispatchEvent(down);
    // With a detail of 0 the guard would take the click for one from the keyboard and let it
    // through.
    under.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 }));
    return clicked.mock.calls.length > 0;
  }
  const command = (outcome = 'laden') => actions.next({ type: `[IncidentsModul] PostIncident ${outcome}` });

  it.each<[string, boolean, () => void, number, number, number]>([
    ['after a tap without effect', true, () => undefined, 0, 200, 100],
    ['after a command', false, () => command(), 0, 200, 100],
    ['after a command, in another place', true, () => command(), 0, 200, 200],
    ['after a command, half a second later', true, () => command(), 0, 600, 100],
    ['after a command that failed', true, () => [command(), command('Ladefehler')], 0, 200, 100],
    ['after typing', true, () => [command(), window.dispatchEvent(new Event('input'))], 0, 200, 100],
    ['on the way to another screen', false, () => events.next(new NavigationStart(1, '/')), 0, 200, 100],
    ['on what came up in the same place', false, () => undefined, 1, 200, 100],
  ])('hears the second tap %s: %s', (_, heard, between, index, milliseconds, clientX) => {
    expect(tap()).toBe(true);
    between();
    expect(tap(index, milliseconds, clientX)).toBe(heard);
  });

  it('counts from the last tap that it let through', () => {
    expect(tap()).toBe(true);
    command();
    // The tap at 300 ms is dropped and does not become the last one, so the tap at 600 ms is
    // measured from 0 and is past the 500. Measured from 300 it would be dropped too.
    expect([tap(0, 300), tap(0, 600)]).toEqual([false, true]);
  });
});
