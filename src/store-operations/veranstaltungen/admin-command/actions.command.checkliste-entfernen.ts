// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { ChecklisteRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that describe one PostChecklisteEntfernen call, from its start to success,
 * failure or not being executed. Each class pairs a fixed type string with the data of its stage,
 * and handlers tell the stages apart by that string alone. The request is kept in the start,
 * execute, success and failure actions, but not in the one for a call that was not executed.
 */
export const POST_CHECKLISTE_ENTFERNEN = '[VeranstaltungenModul] PostChecklisteEntfernen laden';
export const POST_CHECKLISTE_ENTFERNEN_AUSFUEHREN = '[VeranstaltungenModul] PostChecklisteEntfernen ausführen';
export const POST_CHECKLISTE_ENTFERNEN_ERFOLGREICH = '[VeranstaltungenModul] PostChecklisteEntfernen laden erfolgreich';
export const POST_CHECKLISTE_ENTFERNEN_FEHLER = '[VeranstaltungenModul] PostChecklisteEntfernen Ladefehler';
export const POST_CHECKLISTE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostChecklisteEntfernen nicht ausgeführt (evtl. Offline)';

export class PostChecklisteEntfernenAction {
  readonly type = POST_CHECKLISTE_ENTFERNEN;

  constructor(
    readonly checklisteRequest: ChecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the action above and differs only in type. It is not in the union below,
 * so a reducer typed with that union does not see it.
 */
export class PostChecklisteEntfernenAusfuehrenAction {
  readonly type = POST_CHECKLISTE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly checklisteRequest: ChecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteEntfernenErfolgreichAction {
  readonly type = POST_CHECKLISTE_ENTFERNEN_ERFOLGREICH;

  /**
   * payload is unknown, so a consumer has to narrow or cast it before reading anything from the
   * result.
   */
  constructor(
    readonly payload: unknown,
    readonly checklisteRequest: ChecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteEntfernenFehlerAction {
  readonly type = POST_CHECKLISTE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checklisteRequest: ChecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteEntfernenNichtAusgefuehrtAction {
  readonly type = POST_CHECKLISTE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  /**
   * Calling this without an argument gives optPayload null, not undefined.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostChecklisteEntfernenActions =
  PostChecklisteEntfernenAction | PostChecklisteEntfernenErfolgreichAction | PostChecklisteEntfernenFehlerAction;
