interface Gereiht {
  reihenfolge?: number | null;
  titel?: string | null;
}

/**
 * A copy in the order in which all screens list checklists and tasks: by position, then by title without regard to
 * case, else as the server sent them. Titles are compared by code unit: the order must not depend on the phone's
 * language. Entries without a position come last.
 */
export function nachReihenfolge<T>(liste: readonly T[], gereiht: (eintrag: T) => Gereiht | null | undefined): T[] {
  return liste
    .map((eintrag) => {
      const { reihenfolge, titel } = gereiht(eintrag) ?? {};
      return { eintrag, reihenfolge: reihenfolge ?? Number.MAX_VALUE, titel: (titel ?? '').toLowerCase() };
    })
    .sort((a, b) => a.reihenfolge - b.reihenfolge || (a.titel < b.titel ? -1 : a.titel > b.titel ? 1 : 0))
    .map(({ eintrag }) => eintrag);
}
