// Generated from api/kommunikation.yaml by "npm run generate".

import type { KommunikationRolleMitteilungOptionen } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query for the options of one role, given by rolle_id. The load action
 * supplies the id, and the success and failure actions repeat it, so that results for different
 * roles can be kept apart. A reducer typed with the closing union sees these three; the Ausfuehren
 * and NichtAusgefuehrt actions stay outside it.
 */
export const GET_ROLLE_MITTEILUNG_OPTIONEN = '[KommunikationModul] GetRolleMitteilungOptionen laden';
export const GET_ROLLE_MITTEILUNG_OPTIONEN_AUSFUEHREN = '[KommunikationModul] GetRolleMitteilungOptionen ausführen';
export const GET_ROLLE_MITTEILUNG_OPTIONEN_ERFOLGREICH =
  '[KommunikationModul] GetRolleMitteilungOptionen laden erfolgreich';
export const GET_ROLLE_MITTEILUNG_OPTIONEN_FEHLER = '[KommunikationModul] GetRolleMitteilungOptionen Ladefehler';
export const GET_ROLLE_MITTEILUNG_OPTIONEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetRolleMitteilungOptionen nicht ausgeführt (evtl. Offline)';

export class GetRolleMitteilungOptionenAction {
  readonly type = GET_ROLLE_MITTEILUNG_OPTIONEN;

  /**
   * For example, new GetRolleMitteilungOptionenAction('7') has rolle_id '7' and optPayload null.
   */
  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungOptionenAusfuehrenAction {
  readonly type = GET_ROLLE_MITTEILUNG_OPTIONEN_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungOptionenErfolgreichAction {
  readonly type = GET_ROLLE_MITTEILUNG_OPTIONEN_ERFOLGREICH;

  /**
   * If '7' and '8' are requested in turn, their answers may arrive in either order; rolle_id shows
   * where each payload belongs.
   */
  constructor(
    readonly payload: KommunikationRolleMitteilungOptionen,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungOptionenFehlerAction {
  readonly type = GET_ROLLE_MITTEILUNG_OPTIONEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungOptionenNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_MITTEILUNG_OPTIONEN_NICHT_AUSGEFUEHRT;

  /**
   * Does not name the role, unlike the other actions here.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleMitteilungOptionenActions =
  | GetRolleMitteilungOptionenAction
  | GetRolleMitteilungOptionenErfolgreichAction
  | GetRolleMitteilungOptionenFehlerAction;
