// Generated from api/kommunikation.yaml by "npm run generate".

import type { TroubleTicketMandantOptions } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that loads one TroubleTicketMandantOptions object without
 * parameters. The load action has no `payload`, the success action holds the options there and the
 * failure action a RequestError, so a reducer must look at `type` before it reads the field. The
 * closing union covers these three and omits the Ausfuehren and NichtAusgefuehrt actions.
 */
export const GET_TROUBLE_TICKET_MANDANT_OPTIONS = '[KommunikationModul] GetTroubleTicketMandantOptions laden';
export const GET_TROUBLE_TICKET_MANDANT_OPTIONS_AUSFUEHREN =
  '[KommunikationModul] GetTroubleTicketMandantOptions ausführen';
export const GET_TROUBLE_TICKET_MANDANT_OPTIONS_ERFOLGREICH =
  '[KommunikationModul] GetTroubleTicketMandantOptions laden erfolgreich';
export const GET_TROUBLE_TICKET_MANDANT_OPTIONS_FEHLER =
  '[KommunikationModul] GetTroubleTicketMandantOptions Ladefehler';
export const GET_TROUBLE_TICKET_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetTroubleTicketMandantOptions nicht ausgeführt (evtl. Offline)';

export class GetTroubleTicketMandantOptionsAction {
  readonly type = GET_TROUBLE_TICKET_MANDANT_OPTIONS;

  /**
   * Passing undefined gives null as well, but other values such as false or 0 are kept as they
   * are.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetTroubleTicketMandantOptionsAusfuehrenAction {
  readonly type = GET_TROUBLE_TICKET_MANDANT_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTroubleTicketMandantOptionsErfolgreichAction {
  readonly type = GET_TROUBLE_TICKET_MANDANT_OPTIONS_ERFOLGREICH;

  constructor(
    readonly payload: TroubleTicketMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketMandantOptionsFehlerAction {
  readonly type = GET_TROUBLE_TICKET_MANDANT_OPTIONS_FEHLER;

  /**
   * Carries the error but no options, so a reducer that wants to keep showing earlier options has
   * to leave them in its state.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketMandantOptionsNichtAusgefuehrtAction {
  readonly type = GET_TROUBLE_TICKET_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTroubleTicketMandantOptionsActions =
  | GetTroubleTicketMandantOptionsAction
  | GetTroubleTicketMandantOptionsErfolgreichAction
  | GetTroubleTicketMandantOptionsFehlerAction;
