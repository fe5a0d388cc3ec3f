/*
 * Checks that a sent record is recognised in a nested answer even when its time is written
 * differently.
 */
import { holdsRecord } from './json';

describe('holdsRecord', () => {
  const sent = { text: 'Tor 3 öffnen', zeitpunkt_utc: '2027-01-03T13:00:00.120Z' };

  it.each([
    ['as it was sent', sent, true],
    ['without zone and zeros', { ...sent, zeitpunkt_utc: '2027-01-03T13:00:00.12' }, true],
    ['in whole seconds', { ...sent, zeitpunkt_utc: '2027-01-03T13:00:00' }, true],
    ['of another moment', { ...sent, zeitpunkt_utc: '2027-01-03T13:00:02' }, false],
    ['with another text', { ...sent, text: 'Tor 3 schließen' }, false],
    ['without a time', { ...sent, zeitpunkt_utc: null }, false],
  ])('finds a record in an answer: %s', (_, record, isThere) => {
    // The record sits second in a list, so the search must go past a non-matching entry.
    expect(holdsRecord({ liste: [{ nummer: 1 }, record] }, sent)).toBe(isThere);
  });

  // Equal failure to parse must not count as the same moment.
  it('takes two times that cannot be read for no proof', () => {
    expect(holdsRecord({ zeitpunkt_utc: 'gestern' }, { zeitpunkt_utc: 'vorgestern' })).toBe(false);
  });
});
