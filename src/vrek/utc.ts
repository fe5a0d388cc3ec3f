/** Reads a `..._utc` text of the server; one without a zone is UTC all the same. */
export function parseUtc(text: string | null | undefined): Date | null {
  if (!text) {
    return null;
  }
  const date = new Date(/[zZ]$|[+-]\d\d:?\d\d$/.test(text) ? text : `${text}Z`);
  return isNaN(date.getTime()) ? null : date;
}

/** Whether two such texts mean the same moment: not every server keeps what a text has after its seconds. */
export function sameMoment(a: unknown, b: unknown): boolean {
  const [one, other] = [a, b].map((text) => (typeof text === 'string' ? parseUtc(text)?.getTime() : undefined));
  return Math.abs((one ?? NaN) - (other ?? NaN)) < 1000;
}

/** What shared components take as a point in time; a text is one of the server. */
export type Moment = Date | string | number | null | undefined;

export function toDate(moment: Moment): Date | null {
  return typeof moment === 'string' ? parseUtc(moment) : moment == null ? null : new Date(moment);
}
