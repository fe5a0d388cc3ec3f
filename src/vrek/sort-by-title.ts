/**
 * A copy in the order of the titles, without regard to case; equal titles keep their order. Titles are compared by code
 * unit, so umlauts come after z: the order must not depend on the phone's language.
 */
export function sortByTitle<T>(entries: readonly T[], title: (entry: T) => string | null | undefined): T[] {
  return entries
    .map((entry) => ({ entry, key: title(entry)?.toLowerCase() ?? '' }))
    .sort((a, b) => (a.key < b.key ? -1 : a.key > b.key ? 1 : 0))
    .map(({ entry }) => entry);
}
