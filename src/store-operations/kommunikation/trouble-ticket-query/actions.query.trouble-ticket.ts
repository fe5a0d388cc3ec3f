// Generated from api/kommunikation.yaml by "npm run generate".

import type { TroubleTicket } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading one TroubleTicket by troubleticket_id. The effect listens for
 * the first string and answers with the Erfolgreich or Fehler class, both of which repeat the id
 * so that state can be filed under the right ticket.
 */
export const GET_TROUBLE_TICKET = '[KommunikationModul] GetTroubleTicket laden';
export const GET_TROUBLE_TICKET_AUSFUEHREN = '[KommunikationModul] GetTroubleTicket ausführen';
export const GET_TROUBLE_TICKET_ERFOLGREICH = '[KommunikationModul] GetTroubleTicket laden erfolgreich';
export const GET_TROUBLE_TICKET_FEHLER = '[KommunikationModul] GetTroubleTicket Ladefehler';
export const GET_TROUBLE_TICKET_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetTroubleTicket nicht ausgeführt (evtl. Offline)';

export class GetTroubleTicketAction {
  readonly type = GET_TROUBLE_TICKET;

  constructor(
    readonly troubleticket_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketAusfuehrenAction {
  readonly type = GET_TROUBLE_TICKET_AUSFUEHREN;

  constructor(
    readonly troubleticket_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketErfolgreichAction {
  readonly type = GET_TROUBLE_TICKET_ERFOLGREICH;

  constructor(
    readonly payload: TroubleTicket,
    readonly troubleticket_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketFehlerAction {
  /**
   * The type field is the discriminant of GetTroubleTicketActions: once it equals this constant,
   * TypeScript treats payload as a RequestError instead of a TroubleTicket.
   */
  readonly type = GET_TROUBLE_TICKET_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly troubleticket_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketNichtAusgefuehrtAction {
  readonly type = GET_TROUBLE_TICKET_NICHT_AUSGEFUEHRT;

  /**
   * Built without the id, in contrast to the Ausfuehren action, so the ticket concerned cannot be
   * read from a field of its own.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTroubleTicketActions =
  GetTroubleTicketAction | GetTroubleTicketErfolgreichAction | GetTroubleTicketFehlerAction;
