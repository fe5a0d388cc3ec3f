/** What the functions in operations/ are given and may answer. */
import type { Notification } from './hub.ts';
import type { Mandant, Person, User, Veranstaltung, World } from './world.ts';

/** What an operation is given. */
export interface Call {
  world: World;
  user: User;
  mandant: Mandant;
  /** Path and query parameters by name, numbers and flags already converted. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- the description has checked both
  params: Record<string, any>;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
  /** Reports a changed record; `ids` are those by which the screens compare. */
  changed(entity_type: string, entity_part: string, ids: object, reason?: string): void;
  notify(notification: Notification): void;
}

/** Gives the answer: a record, a list or a `FileAnswer`; a command may give nothing. */
export type Operation = (call: Call) => unknown;

export class FileAnswer {
  readonly type: string;
  readonly bytes: Uint8Array;
  constructor(type: string, bytes: Uint8Array) {
    this.type = type;
    this.bytes = bytes;
  }
}

/** Thrown by an operation: a query answers with the status, a command is accepted and then reported as failed. */
export class Refused extends Error {
  readonly status: number;
  constructor(message: string, status = 404) {
    super(message);
    this.status = status;
  }
}

export const benutzerInfo = ({ benutzer_id, vorname, nachname }: Person) => ({
  benutzer_id,
  display_vorname_nachname: `${vorname} ${nachname}`,
  display_nachname_vorname: `${nachname}, ${vorname}`,
});

/** The event with this id (else that of the path), if it is one of the tenant's. */
export function veranstaltungOf(
  { world, mandant, params }: Call,
  veranstaltung_id: string = params['veranstaltungId'],
): Veranstaltung {
  const veranstaltung = world.veranstaltungen.find(
    (each) => each.veranstaltung_id === veranstaltung_id && each.mandant_id === mandant.mandant_id,
  );
  if (!veranstaltung) {
    throw new Refused('Diese Veranstaltung gibt es nicht.');
  }
  return veranstaltung;
}
