import { signal } from '@angular/core';
import { parseUtc } from './utc';

const uhrzeit = { hour: '2-digit', minute: '2-digit' } as const;
const datum = { ...uhrzeit, day: '2-digit', month: '2-digit' } as const;
const heutiges = new Intl.DateTimeFormat('de', uhrzeit);
const diesesJahr = new Intl.DateTimeFormat('de', datum);
const anderesJahr = new Intl.DateTimeFormat('de', { ...datum, year: '2-digit' });

/** What stays on screen over midnight gets its date then. */
const tag = signal('');
setInterval(() => tag.set(new Date().toDateString()), 60_000);

/** When something was or will be: today the time alone, else with the date, and with the year unless it is this one. */
export function wann(zeitpunkt_utc: string | null | undefined): string {
  tag();
  const zeitpunkt = parseUtc(zeitpunkt_utc);
  if (!zeitpunkt) {
    return '';
  }
  const jetzt = new Date();
  const istHeute = zeitpunkt.toDateString() === jetzt.toDateString();
  const istDiesesJahr = zeitpunkt.getFullYear() === jetzt.getFullYear();
  return (istHeute ? heutiges : istDiesesJahr ? diesesJahr : anderesJahr).format(zeitpunkt);
}
