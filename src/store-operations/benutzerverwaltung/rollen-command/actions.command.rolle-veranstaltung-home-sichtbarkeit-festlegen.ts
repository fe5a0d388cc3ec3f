// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleVeranstaltungHomeSichtbarkeitFestlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for setting a role's VeranstaltungHome visibility. The starting action
 * carries the request object; the effect sends it and reports back with a success or failure
 * action that holds the same object and optPayload. Constructors store references rather than
 * copies, so a request changed after dispatch would also change what the later actions show.
 */
export const POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN =
  '[BenutzerverwaltungModul] PostRolleVeranstaltungHomeSichtbarkeitFestlegen laden';
export const POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleVeranstaltungHomeSichtbarkeitFestlegen ausführen';
export const POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleVeranstaltungHomeSichtbarkeitFestlegen laden erfolgreich';
export const POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostRolleVeranstaltungHomeSichtbarkeitFestlegen Ladefehler';
export const POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleVeranstaltungHomeSichtbarkeitFestlegen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the operation. When optPayload is left out or passed as undefined it becomes null, so
 * consumers test for null to learn that no context was given.
 */
export class PostRolleVeranstaltungHomeSichtbarkeitFestlegenAction {
  readonly type = POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN;

  constructor(
    readonly rolleVeranstaltungHomeSichtbarkeitFestlegenRequest: RolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the starting action but its own type, and stays outside the reducer union
 * below, so reducers typed with that union do not handle it.
 */
export class PostRolleVeranstaltungHomeSichtbarkeitFestlegenAusfuehrenAction {
  readonly type = POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly rolleVeranstaltungHomeSichtbarkeitFestlegenRequest: RolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleVeranstaltungHomeSichtbarkeitFestlegenErfolgreichAction {
  readonly type = POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleVeranstaltungHomeSichtbarkeitFestlegenRequest: RolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the RequestError, whereas in the success action it is the response; check type
 * before reading payload.
 */
export class PostRolleVeranstaltungHomeSichtbarkeitFestlegenFehlerAction {
  readonly type = POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleVeranstaltungHomeSichtbarkeitFestlegenRequest: RolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload alone. A listener that must know which request was not carried out can learn it
 * from this action only if the caller put that into optPayload.
 */
export class PostRolleVeranstaltungHomeSichtbarkeitFestlegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleVeranstaltungHomeSichtbarkeitFestlegenActions =
  | PostRolleVeranstaltungHomeSichtbarkeitFestlegenAction
  | PostRolleVeranstaltungHomeSichtbarkeitFestlegenErfolgreichAction
  | PostRolleVeranstaltungHomeSichtbarkeitFestlegenFehlerAction;
