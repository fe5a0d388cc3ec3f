// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { ScannerlogRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for posting a ScannerlogRequest. The request is held by the
 * trigger action and again by the success and failure actions, so the entry that was sent remains
 * available once the outcome is known. The exported union is made of trigger, success and failure,
 * and leaves out the Ausfuehren and NichtAusgefuehrt actions.
 */
export const POST_SCHREIBE_SCANNERLOG = '[BenutzerverwaltungModul] PostSchreibeScannerlog laden';
export const POST_SCHREIBE_SCANNERLOG_AUSFUEHREN = '[BenutzerverwaltungModul] PostSchreibeScannerlog ausführen';
export const POST_SCHREIBE_SCANNERLOG_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostSchreibeScannerlog laden erfolgreich';
export const POST_SCHREIBE_SCANNERLOG_FEHLER = '[BenutzerverwaltungModul] PostSchreibeScannerlog Ladefehler';
export const POST_SCHREIBE_SCANNERLOG_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostSchreibeScannerlog nicht ausgeführt (evtl. Offline)';

export class PostSchreibeScannerlogAction {
  readonly type = POST_SCHREIBE_SCANNERLOG;

  constructor(
    readonly scannerlogRequest: ScannerlogRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostSchreibeScannerlogAusfuehrenAction {
  readonly type = POST_SCHREIBE_SCANNERLOG_AUSFUEHREN;

  constructor(
    readonly scannerlogRequest: ScannerlogRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostSchreibeScannerlogErfolgreichAction {
  readonly type = POST_SCHREIBE_SCANNERLOG_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly scannerlogRequest: ScannerlogRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Still holds the scannerlogRequest that failed, so a handler can build a new trigger action from
 * it without looking the entry up elsewhere.
 */
export class PostSchreibeScannerlogFehlerAction {
  readonly type = POST_SCHREIBE_SCANNERLOG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly scannerlogRequest: ScannerlogRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Contains no scannerlogRequest; a dispatcher that wants to keep the unsent entry has to pass it
 * as optPayload.
 */
export class PostSchreibeScannerlogNichtAusgefuehrtAction {
  readonly type = POST_SCHREIBE_SCANNERLOG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostSchreibeScannerlogActions =
  PostSchreibeScannerlogAction | PostSchreibeScannerlogErfolgreichAction | PostSchreibeScannerlogFehlerAction;
