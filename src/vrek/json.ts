import { sameMoment } from './utc';

/** Parses a text from outside that should hold a JSON record; anything else gives null. */
export function parseRecord<T extends object>(text: string | null | undefined): T | null {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as T) : null;
  } catch {
    return null;
  }
}

/** Whether a record with all these fields lies anywhere in an answer. Of a record in a field only what is named counts. */
export function holdsRecord(answer: unknown, fields: object): boolean {
  return (
    matches(answer, fields) || (isObject(answer) && Object.values(answer).some((part) => holdsRecord(part, fields)))
  );
}

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const matches = (value: unknown, wanted: unknown, name = ''): boolean =>
  isObject(wanted)
    ? isObject(value) && Object.entries(wanted).every(([each, part]) => matches(value[each], part, each))
    : (value ?? null) === (wanted ?? null) || (name.endsWith('_utc') && sameMoment(value, wanted));

/** A text field of such a record; empty when it is missing or holds something else. */
export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}
