/*
 * Checks which day zeitpunktUm picks for a clock time, given a frozen now and the time of an
 * earlier entry. Times are built in local time and passed as ISO strings, so the cases do not hang
 * on the zone the tests run in.
 */
import { zeitpunktUm } from './zeitpunkt-um';

describe('zeitpunktUm', () => {
  const um = (tag: number, stunden: number, minuten: number) => new Date(2027, 0, tag, stunden, minuten).toISOString();

  // The columns are name, now, earlier entry, typed time and result. At 00:10 with an entry at
  // 00:05, 11:00 of the same day is nearer to the entry but over six hours ahead, so 11:00 of the
  // day before wins.
  it.each([
    ['a minute that is just to come', um(2, 14, 3), um(2, 14, 0), '14:05', um(2, 14, 5)],
    ['earlier the same day', um(2, 20, 10), um(2, 20, 0), '07:00', um(2, 7, 0)],
    ['before midnight', um(2, 0, 10), um(2, 0, 5), '23:50', um(1, 23, 50)],
    ['the morning before midnight', um(2, 0, 10), um(2, 0, 5), '11:00', um(1, 11, 0)],
    ['after midnight, a slip', um(2, 0, 10), um(2, 0, 5), '01:05', um(2, 0, 10)],
    ['after midnight', um(2, 0, 10), um(1, 23, 55), '00:05', um(2, 0, 5)],
    ['an entry of the day before', um(2, 9, 0), um(1, 14, 0), '15:00', um(1, 15, 0)],
  ])('finds the day: %s', (_, jetzt, vorher, uhrzeit, expected) => {
    vi.useFakeTimers({ now: new Date(jetzt) });
    expect(zeitpunktUm(uhrzeit, vorher)).toBe(expected);
    vi.useRealTimers();
  });
});
