/**
 * A new answer of the server in which every part that equals the old one is the old one itself. Views then see by
 * identity what has changed, and draw only that.
 */
export function keepEqualParts<T>(before: T | undefined, now: T): T {
  if (!isRecord(before) || !isRecord(now) || Array.isArray(before) !== Array.isArray(now)) {
    return now;
  }
  const names = Object.keys(now);
  const parts = names.map((name) => [name, keepEqualParts(before[name], now[name])] as const);
  const isSame = ([name, part]: (typeof parts)[number]) => name in before && Object.is(part, before[name]);
  if (names.length === Object.keys(before).length && parts.every(isSame)) {
    return before;
  }
  return (Array.isArray(now) ? parts.map(([, part]) => part) : Object.fromEntries(parts)) as T;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
