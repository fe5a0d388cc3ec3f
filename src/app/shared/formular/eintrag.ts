/** How an entry stands: in its form, … */
type Hier =
  | 'entwurf'
  /** Its window closed before the answer came: the user hears of it if the server does not show it soon. */
  | 'unterbrochen'
  /** It did not arrive, as far as one knows. */
  | 'verloren'
  /** The server does not want it: only the user can do something about that. */
  | 'abgelehnt';

/** … or away from it. */
type Weg =
  | 'unterwegs'
  /** On its way without its form, which tries again by itself. */
  | 'inZustellung'
  /** The server has taken it. It may still refuse it for a while, and tells that by the hub alone. */
  | 'angenommen'
  /** The same, but the hub was away: nobody would have heard of a refusal. */
  | 'ungewiss'
  /** The user has deleted its record. */
  | 'verworfen';

/** What a user has entered into a form, from the first letter until no refusal can come any more. */
export interface Eintrag<T = unknown> {
  /** Also the id of the record that comes of it, where the app chooses that. An unchanged second attempt keeps it. */
  id: string;
  mandant?: string;
  /** The form, and the record that it is about. */
  formular: string;
  lage: Hier | Weg;
  wert: T;
  /** What the form showed when the user began. */
  anfang: T;
  /** What was sent, the last attempt last: each may have arrived, … */
  versuche?: readonly T[];
  /** … and fields of a record by which the server shows the last one, where the id does not stand there. */
  beweis?: object;
  /** How the user is told of it, … */
  titel: string;
  /** … and the address where they find it. */
  seite: string;
  /** When it was typed or sent last, … */
  um: number;
  /** … and in which window. */
  fenster?: string;
}

export const gleich = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

export const istWeg = ({ lage }: Pick<Eintrag, 'lage'>): boolean =>
  ['unterwegs', 'inZustellung', 'angenommen', 'ungewiss', 'verworfen'].includes(lage);

/** The server does not have it, as far as one knows. */
export const fehlt = (eintrag: Pick<Eintrag, 'lage'>): boolean =>
  !istWeg(eintrag) || eintrag.lage === 'unterwegs' || eintrag.lage === 'inZustellung';

/** What a notice is about: of one record there can be several, which only their words tell apart. */
export function worum({ titel, wert }: Pick<Eintrag, 'titel' | 'wert'>): string {
  const worte = typeof wert === 'string' ? wert : (wert as { text?: string } | null)?.text;
  return worte ? `${titel}: ${worte.length > 60 ? `${worte.slice(0, 59)}…` : worte}` : titel;
}
