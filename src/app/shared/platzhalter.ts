import type { VeranstaltungDetail, VeranstaltungKopfdatenFeld } from '@lumra-app/clients/veranstaltungen';
import { parseUtc } from 'vrek/utc';

const zahlen = new Intl.NumberFormat('de');
/** Four digits in a row may be a year. */
const felder = new Intl.NumberFormat('de', { useGrouping: 'min2' } as unknown as Intl.NumberFormatOptions);

/** What a field of the head data counts; null if it is no number. */
export function getZahl({ daten_typ, wert }: VeranstaltungKopfdatenFeld): number | null {
  const zahl = daten_typ === 'INT' && wert?.trim() ? Number(wert) : NaN;
  return isNaN(zahl) ? null : zahl;
}

export function getSumme(felder: readonly VeranstaltungKopfdatenFeld[] | null | undefined): number {
  return (felder ?? []).reduce((summe, feld) => summe + (getZahl(feld) ?? 0), 0);
}

/** A field as the user reads it. */
export function wertText(feld: VeranstaltungKopfdatenFeld): string | null | undefined {
  const zahl = getZahl(feld);
  return zahl === null ? feld.wert : felder.format(zahl);
}

/** The sum of a group; nothing where there is nothing to add up. */
export function summenText({ children }: VeranstaltungKopfdatenFeld): string {
  return children?.some((feld) => getZahl(feld) !== null) ? felder.format(getSumme(children)) : '';
}

/**
 * Fills the placeholders of a text, such as {{TITEL}} or {{BEGINN:t}}, from the event's head data. A placeholder that
 * names nothing stays. A group of head data stands for the sum of its numbers, or for its own value.
 */
export function fuellePlatzhalter(
  text: string | null | undefined,
  veranstaltung: VeranstaltungDetail | null,
  gruppen: 'summe' | 'wert' = 'summe',
): string {
  const werte = new Map<string, string | null | undefined>(
    veranstaltung?.kopfdaten?.map((feld) => [
      feld.key,
      feld.feld_typ === 'GRUPPE' && gruppen === 'summe' ? zahlen.format(getSumme(feld.children)) : feld.wert,
    ]),
  );
  if (veranstaltung) {
    werte.set('TITEL', veranstaltung.titel);
    werte.set('SAISON', veranstaltung.saison);
    werte.set('TYP_BEZEICHNUNG', veranstaltung.typ_bezeichnung);
    for (const [name, zeitpunkt] of [
      ['EINLASS', parseUtc(veranstaltung.einlass_utc)],
      ['BEGINN', parseUtc(veranstaltung.beginn_utc)],
    ] as const) {
      werte.set(`${name}:d`, zeitpunkt?.toLocaleDateString('de'));
      werte.set(`${name}:t`, zeitpunkt?.toLocaleTimeString('de', { hour: '2-digit', minute: '2-digit' }));
    }
  }
  return (text ?? '').replace(/\{\{([^{}]+)\}\}/g, (platzhalter, name) =>
    werte.has(name) ? (werte.get(name) ?? '') : platzhalter,
  );
}
