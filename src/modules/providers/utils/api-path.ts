/**
 * Tag for paths of the server: every value is percent-encoded, so that it stays in its place. Throws for a missing
 * value and for "." and "..", which would lead to another path.
 */
export function apiPath(texts: TemplateStringsArray, ...values: (string | number | null | undefined)[]): string {
  return String.raw(
    { raw: texts },
    ...values.map((value) => {
      if (value == null || ['', '.', '..'].includes(`${value}`)) {
        throw new Error(`No value for a path: ${texts.join('*')}`);
      }
      return encodeURIComponent(value);
    }),
  );
}
