// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRolleRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines how PostVeranstaltungBeobachterFestlegen is reported in the store: started, to be
 * executed, successful, failed or not executed. The input is a VeranstaltungRolleRequest, named
 * after a role and not after this operation. It is carried by the first four actions and absent
 * from the last. The reducer union contains start, success and failure, and its members can be
 * told apart by their literal type.
 */
export const POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN =
  '[VeranstaltungenModul] PostVeranstaltungBeobachterFestlegen laden';
export const POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungBeobachterFestlegen ausführen';
export const POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungBeobachterFestlegen laden erfolgreich';
export const POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungBeobachterFestlegen Ladefehler';
/**
 * Needs to stay different from the failure string, since the two stages are told apart at runtime
 * by this text alone.
 */
export const POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungBeobachterFestlegen nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungBeobachterFestlegenAction {
  readonly type = POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN;

  /**
   * optPayload is replaced by null when it is omitted or passed as undefined; other values, such
   * as 0 or false, are kept.
   */
  constructor(
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeobachterFestlegenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeobachterFestlegenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_ERFOLGREICH;

  /**
   * The request has to be passed in again by whoever creates this action; nothing links it
   * automatically to the start action.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeobachterFestlegenFehlerAction {
  readonly type = POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeobachterFestlegenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN_NICHT_AUSGEFUEHRT;

  /**
   * Creating this with no argument is valid, as its one parameter has a default.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungBeobachterFestlegenActions =
  | PostVeranstaltungBeobachterFestlegenAction
  | PostVeranstaltungBeobachterFestlegenErfolgreichAction
  | PostVeranstaltungBeobachterFestlegenFehlerAction;
