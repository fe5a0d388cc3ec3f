/*
 * Checks istHeute against a fixed clock, around midnight above all.
 */
import { istHeute } from './ist-heute';

describe('istHeute', () => {
  afterEach(() => vi.useRealTimers());

  // At 00:45 an event of 20:30 is 4.25 hours old and still counts; at 08:00 it is 11.5 hours old
  // and does not. One that begins at 00:30 does not count at 23:50, as its date is another and it
  // has not begun.
  it.each([
    ['2027-05-08T09:00', '2027-05-08T20:30', true],
    ['2027-05-08T23:50', '2027-05-08T13:30', true],
    ['2027-05-09T00:45', '2027-05-08T20:30', true],
    ['2027-05-09T08:00', '2027-05-08T20:30', false],
    ['2027-05-08T23:50', '2027-05-09T00:30', false],
    ['2027-05-08T09:00', null, false],
  ])('at %s says of an event that begins at %s: %s', (jetzt, beginn, heute) => {
    // Dates with a time but no zone are read as local time, so the cases hold in any time zone of
    // the machine.
    vi.useFakeTimers({ now: new Date(jetzt), toFake: ['Date'] });
    expect(istHeute(beginn && new Date(beginn).toISOString())).toBe(heute);
  });
});
