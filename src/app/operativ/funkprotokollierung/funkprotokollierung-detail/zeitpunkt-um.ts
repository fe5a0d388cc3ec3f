import { parseUtc } from 'vrek/utc';

const MINUTE = 60_000;

/**
 * That time on the day that is nearest to the entry, never one to come: after midnight a report is of the evening before.
 * A slip of the hand becomes now, and a clock on the wall may be a little fast.
 */
export function zeitpunktUm(uhrzeit: string, melde_zeitpunkt_utc: string): string {
  const [stunden, minuten] = uhrzeit.split(':').map(Number);
  const vorher = parseUtc(melde_zeitpunkt_utc)!.getTime();
  const jetzt = Date.now();
  const [zeitpunkt] = [-1, 0, 1]
    .map((tage) => {
      const tag = new Date(vorher);
      tag.setDate(tag.getDate() + tage);
      return tag.setHours(stunden, minuten, 0, 0);
    })
    .filter((each) => each < jetzt + 6 * 60 * MINUTE)
    .sort((a, b) => Math.abs(a - vorher) - Math.abs(b - vorher));
  return new Date(zeitpunkt > jetzt + 5 * MINUTE ? jetzt : zeitpunkt).toISOString();
}
