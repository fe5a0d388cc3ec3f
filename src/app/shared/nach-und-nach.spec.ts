/*
 * Steps by hand through the growth of the drawn count, with a signal as the list's length and fake
 * timers.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { nachUndNach } from './nach-und-nach';

it('draws a long list a part at a time, also what is added later', () => {
  vi.useFakeTimers();
  const anzahl = signal(10);
  const gezeichnet = TestBed.runInInjectionContext(() => nachUndNach(4, anzahl));
  const schritte = () =>
    Array.from({ length: 4 }, () => {
      // The tick runs the effect that sets the timer, so it has to come before the timers advance.
      TestBed.tick();
      vi.advanceTimersByTime(0);
      return gezeichnet();
    });

  expect(gezeichnet()).toBe(4);
  // The count grows in whole steps and may pass the length: 12 for 10 entries, later 16 for 13.
  expect(schritte()).toEqual([8, 12, 12, 12]);
  anzahl.set(13);
  expect(schritte()).toEqual([16, 16, 16, 16]);
  vi.useRealTimers();
});
