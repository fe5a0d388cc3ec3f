// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleExternerAnsprechpartnerFestlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a command that sends a RolleExternerAnsprechpartnerFestlegenRequest. The
 * operation begins with the start action and is reported by a success or a failure action, each of
 * which repeats the request and the optional context. Types are unique strings because all
 * reducers and effects of an NgRx store see the same stream of actions.
 */
export const POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN =
  '[BenutzerverwaltungModul] PostRolleExternerAnsprechpartnerFestlegen laden';
export const POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleExternerAnsprechpartnerFestlegen ausführen';
export const POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleExternerAnsprechpartnerFestlegen laden erfolgreich';
export const POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostRolleExternerAnsprechpartnerFestlegen Ladefehler';
export const POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleExternerAnsprechpartnerFestlegen nicht ausgeführt (evtl. Offline)';

/**
 * Creating the action has no effect by itself; it has to be dispatched. With a request r and no
 * second argument it holds r and a null optPayload.
 */
export class PostRolleExternerAnsprechpartnerFestlegenAction {
  readonly type = POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN;

  constructor(
    readonly rolleExternerAnsprechpartnerFestlegenRequest: RolleExternerAnsprechpartnerFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the start action but is not in the union, so a reducer typed with
 * the union does not accept this type as a case.
 */
export class PostRolleExternerAnsprechpartnerFestlegenAusfuehrenAction {
  readonly type = POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly rolleExternerAnsprechpartnerFestlegenRequest: RolleExternerAnsprechpartnerFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleExternerAnsprechpartnerFestlegenErfolgreichAction {
  readonly type = POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleExternerAnsprechpartnerFestlegenRequest: RolleExternerAnsprechpartnerFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload has to be a RequestError, so an error of another shape must be converted before this
 * action is built.
 */
export class PostRolleExternerAnsprechpartnerFestlegenFehlerAction {
  readonly type = POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleExternerAnsprechpartnerFestlegenRequest: RolleExternerAnsprechpartnerFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload as its first argument, whereas the other classes here expect it last, after the
 * request; a request passed by mistake would compile, since the parameter is unknown.
 */
export class PostRolleExternerAnsprechpartnerFestlegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleExternerAnsprechpartnerFestlegenActions =
  | PostRolleExternerAnsprechpartnerFestlegenAction
  | PostRolleExternerAnsprechpartnerFestlegenErfolgreichAction
  | PostRolleExternerAnsprechpartnerFestlegenFehlerAction;
