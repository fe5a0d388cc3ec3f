import { signal } from '@angular/core';
import { parseUtc } from './utc';

const uhrzeit = { hour: '2-digit', minute: '2-digit' } as const;
const heutiges = new Intl.DateTimeFormat('de', uhrzeit);
const frueheres = new Intl.DateTimeFormat('de', { ...uhrzeit, day: '2-digit', month: '2-digit' });

/** What stays on screen over midnight gets its date then. */
const tag = signal('');
setInterval(() => tag.set(new Date().toDateString()), 60_000);

/** When something was or will be: today the time alone, else with the date. */
export function wann(zeitpunkt_utc: string | null | undefined): string {
  tag();
  const zeitpunkt = parseUtc(zeitpunkt_utc);
  const heute = zeitpunkt?.toDateString() === new Date().toDateString();
  return zeitpunkt ? (heute ? heutiges : frueheres).format(zeitpunkt) : '';
}
