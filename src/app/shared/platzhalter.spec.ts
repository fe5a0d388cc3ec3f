/*
 * Checks how placeholders are filled and how numbers in the head data are added up and written,
 * all against one sample event.
 */
import type { VeranstaltungDetail } from '@lumra-app/clients/veranstaltungen';
import { fuellePlatzhalter, getSumme, summenText, wertText } from './platzhalter';

const zahl = (key: string, wert: string | null) => ({ key, wert, daten_typ: 'INT' });

/**
 * The title holds `$&` and a placeholder of its own: both must come out as they stand, since
 * inserted text is neither expanded nor searched again. Group K adds up to 800 + 450 + 0 = 1250;
 * the blanks around 450 do not matter.
 */
const veranstaltung: VeranstaltungDetail = {
  veranstaltung_id: 'a',
  titel: 'Heimspiel $& {{K}}',
  beginn_utc: '2024-03-05T18:00:00Z',
  kopfdaten: [
    { key: 'K', wert: 'viele', feld_typ: 'GRUPPE', children: [zahl('H', '800'), zahl('G', ' 450 '), zahl('X', '')] },
    { key: 'ORT', wert: 'Süd' },
    { key: 'LEER', wert: null },
  ],
};

describe('fuellePlatzhalter', () => {
  // The expected hour is read in local time, as the formatter does it, so the time zone of the
  // machine does not matter here.
  const beginn = new Date(veranstaltung.beginn_utc!);

  it.each([
    [null, ''],
    ['{{TITEL}}, {{TITEL}}', 'Heimspiel $& {{K}}, Heimspiel $& {{K}}'],
    ['{{SAISON}}{{LEER}}{{EINLASS:t}}{{EINLASS:d}}.', '.'],
    ['{{K}} in {{ORT}}', '1.250 in Süd'],
    ['{{H}} {{NICHTS}} {{ }} {TITEL}', '{{H}} {{NICHTS}} {{ }} {TITEL}'],
    ['{{BEGINN:d}}', `5.3.2024`],
    ['{{BEGINN:t}}', `${String(beginn.getHours()).padStart(2, '0')}:00`],
  ])('fills %s', (text, expected) => {
    expect(fuellePlatzhalter(text, veranstaltung)).toBe(expected);
  });

  it("takes a group's own value where that is wanted", () => {
    expect(fuellePlatzhalter('{{K}}', veranstaltung, 'wert')).toBe('viele');
  });
});

it('adds up only what is a number', () => {
  const text = { key: 'T', wert: '5', daten_typ: 'TEXT' };
  expect(getSumme([zahl('A', '12'), zahl('B', '30'), zahl('C', 'etwa 7'), zahl('D', null), text])).toBe(42);
  expect(getSumme(null)).toBe(0);
  expect([summenText({ ...text, children: [zahl('A', '0')] }), summenText(text)]).toEqual(['0', '']);
  // Grouping starts at five digits, so 2024 stays whole while 20240 gets its point.
  expect(['2024', '20240', 'etwa 7'].map((wert) => wertText(zahl('A', wert)))).toEqual(['2024', '20.240', 'etwa 7']);
});
