// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * At run time an action is recognised by its type string, so two operations sharing one would set
 * off each other's handlers. The class and the effect read the same constant, which keeps them in
 * step.
 */
export const GET_BEREICH_DETAIL_ADMIN = '[DisplaysteuerungModul] GetBereichDetailAdmin laden';
export const GET_BEREICH_DETAIL_ADMIN_AUSFUEHREN = '[DisplaysteuerungModul] GetBereichDetailAdmin ausführen';
export const GET_BEREICH_DETAIL_ADMIN_ERFOLGREICH = '[DisplaysteuerungModul] GetBereichDetailAdmin laden erfolgreich';
export const GET_BEREICH_DETAIL_ADMIN_FEHLER = '[DisplaysteuerungModul] GetBereichDetailAdmin Ladefehler';
export const GET_BEREICH_DETAIL_ADMIN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetBereichDetailAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Starts the load. bereich_id goes into the request and on into the result action, so answers for
 * 'a' and 'b' can be matched even when 'b' comes back first.
 */
export class GetBereichDetailAdminAction {
  readonly type = GET_BEREICH_DETAIL_ADMIN;

  constructor(
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereichDetailAdminAusfuehrenAction {
  readonly type = GET_BEREICH_DETAIL_ADMIN_AUSFUEHREN;

  constructor(
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown, so a consumer has to narrow or cast it before reading fields.
 */
export class GetBereichDetailAdminErfolgreichAction {
  readonly type = GET_BEREICH_DETAIL_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereichDetailAdminFehlerAction {
  readonly type = GET_BEREICH_DETAIL_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no bereich_id, unlike the other four classes; a handler can learn the id from this action
 * only if the sender put it in optPayload.
 */
export class GetBereichDetailAdminNichtAusgefuehrtAction {
  readonly type = GET_BEREICH_DETAIL_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBereichDetailAdminActions =
  GetBereichDetailAdminAction | GetBereichDetailAdminErfolgreichAction | GetBereichDetailAdminFehlerAction;
