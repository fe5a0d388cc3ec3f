// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBildIds } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes the lookup of image ids for one task as store actions. The success action delivers an
 * AufgabeBildIds value plus the aufgabe_id it was asked for, and the failure action pairs that id
 * with a RequestError. Neither contains image data, only what the id query returned.
 */
export const GET_AUFGABE_BILD_IDS = '[VeranstaltungenModul] GetAufgabeBildIds laden';
export const GET_AUFGABE_BILD_IDS_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeBildIds ausführen';
export const GET_AUFGABE_BILD_IDS_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeBildIds laden erfolgreich';
export const GET_AUFGABE_BILD_IDS_FEHLER = '[VeranstaltungenModul] GetAufgabeBildIds Ladefehler';
export const GET_AUFGABE_BILD_IDS_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeBildIds nicht ausgeführt (evtl. Offline)';

export class GetAufgabeBildIdsAction {
  readonly type = GET_AUFGABE_BILD_IDS;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lets this stage be observed separately; a listener on GET_AUFGABE_BILD_IDS is not triggered by
 * it.
 */
export class GetAufgabeBildIdsAusfuehrenAction {
  readonly type = GET_AUFGABE_BILD_IDS_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * When several tasks load at once, replies may arrive in any order, and aufgabe_id shows where
 * each belongs.
 */
export class GetAufgabeBildIdsErfolgreichAction {
  readonly type = GET_AUFGABE_BILD_IDS_ERFOLGREICH;

  constructor(
    readonly payload: AufgabeBildIds,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBildIdsFehlerAction {
  readonly type = GET_AUFGABE_BILD_IDS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both the error and the task id are absent; optPayload, null by default, is all it offers.
 */
export class GetAufgabeBildIdsNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_BILD_IDS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeBildIdsActions =
  GetAufgabeBildIdsAction | GetAufgabeBildIdsErfolgreichAction | GetAufgabeBildIdsFehlerAction;
