import { type Eintrag, gleich } from './eintrag';

type Felder = Record<string, unknown>;
type Stelle<T> = Pick<Eintrag<T>, 'wert' | 'anfang' | 'versuche'>;

/** The fields of what is entered; a text is one by itself. */
const felderOf = (wert: unknown): Felder => (typeof wert === 'object' ? { ...wert } : { '': wert });
const ganzes = <T>(felder: Felder): T => ('' in felder ? felder[''] : felder) as T;

/**
 * Brings what the user has entered together with what the server has by now, field by field. What the user left alone is
 * others' to change, and of a list both have theirs; where both have written the same, the user's stays and is in dispute.
 * `vorher` is what the user's last command has replaced: a server that still shows that is only late.
 */
export function feldweise<T>({ wert, anfang, versuche = [] }: Stelle<T>, stand: T, vorher = anfang) {
  const [eigene, begonnene, ersetzte] = [wert, anfang, vorher].map(felderOf);
  for (const [feld, neuer] of Object.entries(felderOf(stand))) {
    if (!gleich(neuer, ersetzte[feld])) {
      eigene[feld] = vereint(eigene[feld], begonnene[feld], neuer);
      // An attempt may have arrived after all, and the user has gone on from there.
      const eigenes = [eigene, ...versuche.map(felderOf)].map((felder) => felder[feld]);
      if (Array.isArray(neuer) || eigenes.some((each) => gleich(each, neuer))) {
        begonnene[feld] = neuer;
      }
    }
  }
  return { wert: ganzes<T>(eigene), anfang: ganzes<T>(begonnene) };
}

function vereint(eigener: unknown, anfang: unknown, stand: unknown): unknown {
  if (Array.isArray(eigener) && Array.isArray(anfang) && Array.isArray(stand)) {
    const dazu = eigener.filter((each) => !anfang.includes(each) && !stand.includes(each));
    return [...stand.filter((each) => eigener.includes(each) || !anfang.includes(each)), ...dazu];
  }
  return gleich(eigener, anfang) ? stand : eigener;
}

/** What somebody else has changed where the user has too; null if there is nothing. What is `bekannt` is nobody else's. */
export function strittiges<T>({ wert, anfang }: Stelle<T>, stand: T, ...bekannt: (T | undefined)[]): Partial<T> | null {
  const [eigene, begonnene, ...bekannte] = [wert, anfang, ...bekannt].map(felderOf);
  const felder = Object.entries(felderOf(stand)).filter(
    ([feld, neuer]) =>
      !Array.isArray(neuer) &&
      !gleich(eigene[feld], begonnene[feld]) &&
      ![eigene, begonnene, ...bekannte].some((werte) => gleich(werte[feld], neuer)),
  );
  return felder.length ? ganzes(Object.fromEntries(felder)) : null;
}
