const HALBER_TAG = 12 * 60 * 60_000;

/** That time on the day of the entry. Around midnight it can be the day before or after: never one that is to come. */
export function zeitpunktUm(uhrzeit: string, melde_zeitpunkt_utc: string): string {
  const [stunden, minuten] = uhrzeit.split(':').map(Number);
  const vorher = new Date(melde_zeitpunkt_utc).getTime();
  const zeitpunkt = new Date(vorher);
  zeitpunkt.setHours(stunden, minuten, 0, 0);
  if (zeitpunkt.getTime() - vorher > HALBER_TAG && zeitpunkt.getTime() > Date.now()) {
    zeitpunkt.setDate(zeitpunkt.getDate() - 1);
  } else if (vorher - zeitpunkt.getTime() > HALBER_TAG) {
    const spaeter = new Date(zeitpunkt);
    spaeter.setDate(spaeter.getDate() + 1);
    return (spaeter.getTime() <= Date.now() ? spaeter : zeitpunkt).toISOString();
  }
  return zeitpunkt.toISOString();
}
