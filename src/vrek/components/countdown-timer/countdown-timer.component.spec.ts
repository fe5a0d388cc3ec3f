/*
 * Checks the countdown against a frozen clock: what it shows before and after its first tick, and
 * that destroying it ends its interval.
 */
import { TestBed } from '@angular/core/testing';
import { CountdownTimerComponent } from './countdown-timer.component';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const NOW = new Date('2026-05-14T18:00:00Z').getTime();

describe('CountdownTimerComponent', () => {
  // Only these three are faked, so other timers such as setTimeout keep running for real.
  beforeEach(() => vi.useFakeTimers({ now: NOW, toFake: ['Date', 'setInterval', 'clearInterval'] }));
  afterEach(() => vi.useRealTimers());

  function timer(inputs: Record<string, unknown>) {
    const fixture = TestBed.createComponent(CountdownTimerComponent);
    Object.entries(inputs).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    fixture.detectChanges();
    return fixture;
  }

  /** Moments are given as they are one second after the start, at the first tick. */
  const at = (span: number) => new Date(NOW + 1000 + span).toISOString();

  // When both moments are given, start wins: 90 minutes gone by read 01:30, although end is a day
  // away. Four days and four hours read 100:00 with timeOnly, while the default part still shows 4
  // days.
  it.each([
    [{ end: at(DAY + 2 * HOUR + 5 * MINUTE + 30_000) }, '1 Tag 02:05', '1'],
    [{ end: at(DAY + 2 * HOUR + 5 * MINUTE + 30_000), value: 'seconds' }, '1 Tag 02:05', '30'],
    [{ end: at(3 * DAY + 7 * MINUTE), value: 'hours' }, '3 Tage 00:07', '0'],
    [{ end: at(4 * DAY + 4 * HOUR), timeOnly: true }, '100:00', '4'],
    [{ end: at(-5000), value: 'minutes' }, '00:00', '0'],
    [{ start: at(-90 * MINUTE), end: at(DAY), value: 'minutes' }, '01:30', '30'],
    [{ start: at(HOUR), value: 'minutes' }, '00:00', '0'],
    [{ end: 'bald' }, '', ''],
    [{}, '', ''],
  ])('%o reads %s and shows %s', (inputs, text, shown) => {
    const fixture = timer(inputs);
    // Nothing is shown until the first tick, one second after the start.
    expect(fixture.nativeElement.textContent).toBe('');

    vi.advanceTimersByTime(1000);
    fixture.detectChanges();

    expect(fixture.componentInstance.displayTime()).toBe(text);
    expect(fixture.nativeElement.textContent).toBe(shown);
  });

  it('stops with its screen', () => {
    const fixture = timer({ end: at(HOUR) });
    fixture.destroy();
    // A leftover interval would still be counted here.
    expect(vi.getTimerCount()).toBe(0);
  });
});
