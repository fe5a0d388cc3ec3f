// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleDienstplanSichtbarkeitFestlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the types and classes of the actions around a command that sends a
 * RolleDienstplanSichtbarkeitFestlegenRequest. A start action carries the request in; a success or
 * failure action brings it back together with the response or the error. The union at the end
 * limits reducers to these three, and switching on type tells them which payload they have.
 */
export const POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN =
  '[BenutzerverwaltungModul] PostRolleDienstplanSichtbarkeitFestlegen laden';
export const POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleDienstplanSichtbarkeitFestlegen ausführen';
export const POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleDienstplanSichtbarkeitFestlegen laden erfolgreich';
export const POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostRolleDienstplanSichtbarkeitFestlegen Ladefehler';
export const POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleDienstplanSichtbarkeitFestlegen nicht ausgeführt (evtl. Offline)';

/**
 * The request has no default and must be given, while a missing optPayload turns into null. The
 * object is stored as passed, so a later change to it would also show in this action.
 */
export class PostRolleDienstplanSichtbarkeitFestlegenAction {
  readonly type = POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN;

  constructor(
    readonly rolleDienstplanSichtbarkeitFestlegenRequest: RolleDienstplanSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleDienstplanSichtbarkeitFestlegenAusfuehrenAction {
  readonly type = POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly rolleDienstplanSichtbarkeitFestlegenRequest: RolleDienstplanSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is repeated here because the response is untyped: a reducer that wants to apply the
 * submitted values can take them from the request.
 */
export class PostRolleDienstplanSichtbarkeitFestlegenErfolgreichAction {
  readonly type = POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleDienstplanSichtbarkeitFestlegenRequest: RolleDienstplanSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request next to the error, which gives a consumer what it needs to build a new start
 * action for another attempt.
 */
export class PostRolleDienstplanSichtbarkeitFestlegenFehlerAction {
  readonly type = POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleDienstplanSichtbarkeitFestlegenRequest: RolleDienstplanSichtbarkeitFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither an error nor a request is included, so it cannot be handled like the failure action.
 */
export class PostRolleDienstplanSichtbarkeitFestlegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleDienstplanSichtbarkeitFestlegenActions =
  | PostRolleDienstplanSichtbarkeitFestlegenAction
  | PostRolleDienstplanSichtbarkeitFestlegenErfolgreichAction
  | PostRolleDienstplanSichtbarkeitFestlegenFehlerAction;
