// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Reducers and effects compare these strings, not the classes, so a value has to stay unique among
 * the actions of the whole store.
 */
export const GET_TRIGGER_LIST_ADMIN = '[DisplaysteuerungModul] GetTriggerListAdmin laden';
export const GET_TRIGGER_LIST_ADMIN_AUSFUEHREN = '[DisplaysteuerungModul] GetTriggerListAdmin ausführen';
export const GET_TRIGGER_LIST_ADMIN_ERFOLGREICH = '[DisplaysteuerungModul] GetTriggerListAdmin laden erfolgreich';
export const GET_TRIGGER_LIST_ADMIN_FEHLER = '[DisplaysteuerungModul] GetTriggerListAdmin Ladefehler';
export const GET_TRIGGER_LIST_ADMIN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetTriggerListAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Begins the load and holds no request data. optPayload is handed through to the result action
 * unchanged, which lets the sender attach context such as the reason for a reload.
 */
export class GetTriggerListAdminAction {
  readonly type = GET_TRIGGER_LIST_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTriggerListAdminAusfuehrenAction {
  readonly type = GET_TRIGGER_LIST_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The unknown payload forces a consumer to check or cast the response before using it as a list.
 */
export class GetTriggerListAdminErfolgreichAction {
  readonly type = GET_TRIGGER_LIST_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTriggerListAdminFehlerAction {
  readonly type = GET_TRIGGER_LIST_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union at the end, so a reducer typed with that union has no case for it; code
 * that reacts to it has to name this class or its type string.
 */
export class GetTriggerListAdminNichtAusgefuehrtAction {
  readonly type = GET_TRIGGER_LIST_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTriggerListAdminActions =
  GetTriggerListAdminAction | GetTriggerListAdminErfolgreichAction | GetTriggerListAdminFehlerAction;
