/*
 * Pins down which text stands for a user, alone and in a list. The format picks the order of the
 * names, and an unknown one such as 7 falls back to first name first. An id without a user gives
 * the notice, even an empty id, but a null id gives nothing.
 */
import { DisplayBenutzerListePipe } from './display-benutzer-liste.pipe';
import { DisplayBenutzerPipe } from './display-benutzer.pipe';

const lena = { benutzer_id: '1', display_vorname_nachname: 'Lena Vogt', display_nachname_vorname: 'Vogt, Lena' };
const murat = { benutzer_id: '2', display_vorname_nachname: 'Murat Aydin', display_nachname_vorname: 'Aydin, Murat' };

describe('the names of users', () => {
  it.each([
    ['1', lena, undefined, 'Lena Vogt'],
    ['1', lena, 2, 'Vogt, Lena'],
    ['1', lena, 7, 'Lena Vogt'],
    ['1', null, 1, 'Benutzer ausgeschieden?'],
    ['', null, 1, 'Benutzer ausgeschieden?'],
    [null, null, 1, ''],
    ['1', { benutzer_id: '1' }, 1, ''],
  ])('%s with %o in format %s: %s', (id, benutzer, format, text) => {
    expect(new DisplayBenutzerPipe().transform(id, benutzer, format)).toBe(text);
  });

  it('stand side by side in a list', () => {
    const pipe = new DisplayBenutzerListePipe();
    // In this format the names hold commas themselves, so the result cannot be split back into
    // users.
    expect(pipe.transform([lena, murat], 2)).toBe('Vogt, Lena, Aydin, Murat');
    expect(pipe.transform([{}, murat])).toBe('Murat Aydin');
    expect(pipe.transform(null)).toBe('');
  });
});
