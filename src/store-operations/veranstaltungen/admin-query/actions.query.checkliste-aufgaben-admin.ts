// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Supplies the action types and classes for a query by checkliste_id, from the trigger to success,
 * failure or not executed. The id and optPayload are repeated in the success and failure actions,
 * which lets a reducer file a result under the right key.
 */
export const GET_CHECKLISTE_AUFGABEN_ADMIN = '[VeranstaltungenModul] GetChecklisteAufgabenAdmin laden';
export const GET_CHECKLISTE_AUFGABEN_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetChecklisteAufgabenAdmin ausführen';
export const GET_CHECKLISTE_AUFGABEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetChecklisteAufgabenAdmin laden erfolgreich';
export const GET_CHECKLISTE_AUFGABEN_ADMIN_FEHLER = '[VeranstaltungenModul] GetChecklisteAufgabenAdmin Ladefehler';
export const GET_CHECKLISTE_AUFGABEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteAufgabenAdmin nicht ausgeführt (evtl. Offline)';

export class GetChecklisteAufgabenAdminAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ADMIN;

  /**
   * With one argument, optPayload becomes null: new GetChecklisteAufgabenAdminAction('a') holds
   * checkliste_id 'a' and optPayload null.
   */
  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteAufgabenAdminAusfuehrenAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteAufgabenAdminErfolgreichAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ADMIN_ERFOLGREICH;

  /**
   * payload is unknown, so a consumer has to narrow or cast it before reading any field.
   */
  constructor(
    readonly payload: unknown,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteAufgabenAdminFehlerAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the union below, so a reducer typed with that union has no case for it.
 */
export class GetChecklisteAufgabenAdminNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteAufgabenAdminActions =
  | GetChecklisteAufgabenAdminAction
  | GetChecklisteAufgabenAdminErfolgreichAction
  | GetChecklisteAufgabenAdminFehlerAction;
