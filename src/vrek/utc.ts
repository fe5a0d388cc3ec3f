/** Reads a `..._utc` text of the server; one without a zone is UTC all the same. */
export function parseUtc(text: string | null | undefined): Date | null {
  if (!text) {
    return null;
  }
  const date = new Date(/[zZ]$|[+-]\d\d:?\d\d$/.test(text) ? text : `${text}Z`);
  return isNaN(date.getTime()) ? null : date;
}
