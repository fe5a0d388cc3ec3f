// Generated from api/kommunikation.yaml by "npm run generate".

import type { TroubleTicket } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading a list of TroubleTicket entries without a parameter. The start
 * action leads through the effect to either an Erfolgreich action with the array or a Fehler
 * action with a RequestError; both hand back the optPayload of the start action. Reducers typed
 * with the union at the end do not see the Ausfuehren and NichtAusgefuehrt actions in their types.
 */
export const GET_TROUBLE_TICKETS_GESENDETE = '[KommunikationModul] GetTroubleTicketsGesendete laden';
export const GET_TROUBLE_TICKETS_GESENDETE_AUSFUEHREN = '[KommunikationModul] GetTroubleTicketsGesendete ausführen';
export const GET_TROUBLE_TICKETS_GESENDETE_ERFOLGREICH =
  '[KommunikationModul] GetTroubleTicketsGesendete laden erfolgreich';
export const GET_TROUBLE_TICKETS_GESENDETE_FEHLER = '[KommunikationModul] GetTroubleTicketsGesendete Ladefehler';
export const GET_TROUBLE_TICKETS_GESENDETE_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetTroubleTicketsGesendete nicht ausgeführt (evtl. Offline)';

export class GetTroubleTicketsGesendeteAction {
  readonly type = GET_TROUBLE_TICKETS_GESENDETE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTroubleTicketsGesendeteAusfuehrenAction {
  readonly type = GET_TROUBLE_TICKETS_GESENDETE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTroubleTicketsGesendeteErfolgreichAction {
  readonly type = GET_TROUBLE_TICKETS_GESENDETE_ERFOLGREICH;

  /**
   * The array is held by reference and readonly protects the property, not its contents, so a
   * reducer should copy the list before sorting or changing it.
   */
  constructor(
    readonly payload: TroubleTicket[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketsGesendeteFehlerAction {
  readonly type = GET_TROUBLE_TICKETS_GESENDETE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTroubleTicketsGesendeteNichtAusgefuehrtAction {
  readonly type = GET_TROUBLE_TICKETS_GESENDETE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTroubleTicketsGesendeteActions =
  | GetTroubleTicketsGesendeteAction
  | GetTroubleTicketsGesendeteErfolgreichAction
  | GetTroubleTicketsGesendeteFehlerAction;
