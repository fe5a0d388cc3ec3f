import { sortByTitle } from 'vrek/sort-by-title';

interface Gereiht {
  reihenfolge?: number | null;
  titel?: string | null;
}

/**
 * A copy in the order in which all screens list checklists and tasks: by position, then by title, else as the server
 * sent them. Entries without a position come last.
 */
export function nachReihenfolge<T>(liste: readonly T[], gereiht: (eintrag: T) => Gereiht | null | undefined): T[] {
  const position = (eintrag: T) => gereiht(eintrag)?.reihenfolge ?? Number.MAX_VALUE;
  return sortByTitle(liste, (eintrag) => gereiht(eintrag)?.titel).sort((a, b) => position(a) - position(b));
}
