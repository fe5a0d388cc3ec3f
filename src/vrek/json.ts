/** Parses a text from outside that should hold a JSON record; anything else gives null. */
export function parseRecord<T extends object>(text: string | null | undefined): T | null {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as T) : null;
  } catch {
    return null;
  }
}

/** Whether a record with all these fields lies anywhere in an answer. */
export function holdsRecord(answer: unknown, fields: object): boolean {
  return (
    typeof answer === 'object' &&
    answer !== null &&
    (Object.entries(fields).every(([name, value]) => (answer as Record<string, unknown>)[name] === value) ||
      Object.values(answer).some((part) => holdsRecord(part, fields)))
  );
}

/** A text field of such a record; empty when it is missing or holds something else. */
export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}
