/*
 * Checks the order that nachReihenfolge gives to pairs of position and title, one rule per case.
 * The cases also cover a null position, a null title and titles that differ in case alone.
 */
import { nachReihenfolge } from './nach-reihenfolge';

describe('nachReihenfolge', () => {
  it.each([
    [
      'the position first',
      [
        [2, 'b'],
        [1, 'Beta'],
        [1, 'alpha'],
      ],
      ['alpha', 'Beta', 'b'],
    ],
    [
      'then the title without regard to case',
      [
        [1, 'Birne'],
        [1, 'apfel'],
      ],
      ['apfel', 'Birne'],
    ],
    [
      'umlauts after z',
      [
        [1, 'Ärger'],
        [1, 'Zelt'],
      ],
      ['Zelt', 'Ärger'],
    ],
    [
      'the server where both are equal',
      [
        [1, 'EINGANG'],
        [1, 'Eingang'],
      ],
      ['EINGANG', 'Eingang'],
    ],
    [
      'entries without a position last',
      [
        [null, 'a'],
        [7, null],
        [7, 'b'],
      ],
      [null, 'b', 'a'],
    ],
  ] as [string, [number | null, string | null][], (string | null)[]][])('takes %s', (_, eintraege, titel) => {
    // The list is frozen, so a sort in place would throw here: the function has to work on a copy
    // of what it is given.
    const liste = Object.freeze(eintraege.map(([reihenfolge, titel]) => ({ reihenfolge, titel })));
    expect(nachReihenfolge(liste, (eintrag) => eintrag).map((eintrag) => eintrag.titel)).toEqual(titel);
  });
});
