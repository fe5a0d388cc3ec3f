/*
 * Pins the folding with three titles, including characters that must stay, such as colon and tab.
 */
import { replaceSpecialCharacter } from './stringWrapper';

describe('replaceSpecialCharacter', () => {
  it.each([
    ['Prüfung 3/4 Süd', 'Pruefung_3-4_Sued'],
    ['Übergabe Straße\\Tor', 'Uebergabe_Strasse-Tor'],
    ['Ärger: Öl\tÄ ä ö', 'Aerger:_Oel\tAe_ae_oe'],
  ])('folds %s', (title, folded) => expect(replaceSpecialCharacter(title)).toBe(folded));
});
