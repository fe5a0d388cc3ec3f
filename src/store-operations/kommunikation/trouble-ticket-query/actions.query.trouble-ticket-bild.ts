// Generated from api/kommunikation.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for requesting a picture of a trouble ticket, addressed by troubleticket_id
 * and an optional bild_id. The ids run from the start action into both the success and the failure
 * action, while optPayload follows as an extra value for the caller. In contrast to the failure
 * action, the success action has no payload and tells that the request succeeded, not what it
 * returned.
 */
export const GET_TROUBLE_TICKET_BILD = '[KommunikationModul] GetTroubleTicketBild laden';
export const GET_TROUBLE_TICKET_BILD_AUSFUEHREN = '[KommunikationModul] GetTroubleTicketBild ausführen';
export const GET_TROUBLE_TICKET_BILD_ERFOLGREICH = '[KommunikationModul] GetTroubleTicketBild laden erfolgreich';
export const GET_TROUBLE_TICKET_BILD_FEHLER = '[KommunikationModul] GetTroubleTicketBild Ladefehler';
export const GET_TROUBLE_TICKET_BILD_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetTroubleTicketBild nicht ausgeführt (evtl. Offline)';

export class GetTroubleTicketBildAction {
  readonly type = GET_TROUBLE_TICKET_BILD;

  /**
   * optPayload is the third argument, so an absent bild_id still needs its place filled: ('7')
   * gives undefined and null, while ('7', null, x) gives null and x.
   */
  constructor(
    readonly troubleticket_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketBildAusfuehrenAction {
  readonly type = GET_TROUBLE_TICKET_BILD_AUSFUEHREN;

  constructor(
    readonly troubleticket_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketBildErfolgreichAction {
  readonly type = GET_TROUBLE_TICKET_BILD_ERFOLGREICH;

  constructor(
    readonly troubleticket_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketBildFehlerAction {
  readonly type = GET_TROUBLE_TICKET_BILD_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly troubleticket_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketBildNichtAusgefuehrtAction {
  readonly type = GET_TROUBLE_TICKET_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTroubleTicketBildActions =
  GetTroubleTicketBildAction | GetTroubleTicketBildErfolgreichAction | GetTroubleTicketBildFehlerAction;
