/*
 * Checks that a computed text from wann() is worked out anew once the minute clock passes
 * midnight, and that another year shows up in the date.
 */
import { computed } from '@angular/core';

it('adds the date to what is on screen over midnight', async () => {
  vi.useFakeTimers({ now: new Date(2026, 4, 14, 23, 58) });
  // The clock starts with the module.
  const { wann } = await import('./wann');
  const text = computed(() => wann(new Date(2026, 4, 14, 23, 51).toISOString()));
  expect(text()).toBe('23:51');

  vi.advanceTimersByTime(3 * 60_000);
  expect(text()).toBe('14.05., 23:51');
  expect(wann(new Date(2025, 11, 31, 23, 51).toISOString())).toBe('31.12.25, 23:51');
  vi.useRealTimers();
});
