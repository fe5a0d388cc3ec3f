import { parseUtc } from 'vrek/utc';

/** Whether an event is the one to work for now. One that began in the evening goes on after midnight. */
export function istHeute(beginn_utc: string | null | undefined): boolean {
  const beginn = parseUtc(beginn_utc);
  if (!beginn) {
    return false;
  }
  const stundenHer = (Date.now() - beginn.getTime()) / 3_600_000;
  return beginn.toDateString() === new Date().toDateString() || (stundenHer > 0 && stundenHer < 6);
}
