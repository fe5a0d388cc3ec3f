// Generated from api/kommunikation.yaml by "npm run generate".

import type { TroubleTicketSendenRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions around sending a TroubleTicketSendenRequest. The start action carries the
 * request into the effect, and the Erfolgreich and Fehler actions carry it back out beside the
 * response or the RequestError. The texts use laden for this POST as they do for queries, so the
 * constant's name, not the wording, shows what kind of operation it is.
 */
export const POST_TROUBLE_TICKET_SENDEN = '[KommunikationModul] PostTroubleTicketSenden laden';
export const POST_TROUBLE_TICKET_SENDEN_AUSFUEHREN = '[KommunikationModul] PostTroubleTicketSenden ausführen';
export const POST_TROUBLE_TICKET_SENDEN_ERFOLGREICH = '[KommunikationModul] PostTroubleTicketSenden laden erfolgreich';
export const POST_TROUBLE_TICKET_SENDEN_FEHLER = '[KommunikationModul] PostTroubleTicketSenden Ladefehler';
export const POST_TROUBLE_TICKET_SENDEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostTroubleTicketSenden nicht ausgeführt (evtl. Offline)';

export class PostTroubleTicketSendenAction {
  readonly type = POST_TROUBLE_TICKET_SENDEN;

  constructor(
    readonly troubleTicketSendenRequest: TroubleTicketSendenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTroubleTicketSendenAusfuehrenAction {
  readonly type = POST_TROUBLE_TICKET_SENDEN_AUSFUEHREN;

  constructor(
    readonly troubleTicketSendenRequest: TroubleTicketSendenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTroubleTicketSendenErfolgreichAction {
  readonly type = POST_TROUBLE_TICKET_SENDEN_ERFOLGREICH;

  /**
   * payload is unknown, so a consumer has to narrow it before reading properties; the compiler
   * also accepts a value of whatever type in this position.
   */
  constructor(
    readonly payload: unknown,
    readonly troubleTicketSendenRequest: TroubleTicketSendenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTroubleTicketSendenFehlerAction {
  readonly type = POST_TROUBLE_TICKET_SENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly troubleTicketSendenRequest: TroubleTicketSendenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTroubleTicketSendenNichtAusgefuehrtAction {
  readonly type = POST_TROUBLE_TICKET_SENDEN_NICHT_AUSGEFUEHRT;

  /**
   * Neither request nor error is kept here, so a retry would need its data from optPayload or
   * elsewhere.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostTroubleTicketSendenActions =
  PostTroubleTicketSendenAction | PostTroubleTicketSendenErfolgreichAction | PostTroubleTicketSendenFehlerAction;
