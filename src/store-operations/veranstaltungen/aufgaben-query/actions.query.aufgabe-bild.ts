// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Covers loading a single image, identified by aufgabe_id and bild_id and with no size given. Both
 * outcomes return the id pair, and only the failure action has a payload. State built from these
 * actions can record that an image was loaded, but not its content.
 */
export const GET_AUFGABE_BILD = '[VeranstaltungenModul] GetAufgabeBild laden';
export const GET_AUFGABE_BILD_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeBild ausführen';
export const GET_AUFGABE_BILD_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeBild laden erfolgreich';
export const GET_AUFGABE_BILD_FEHLER = '[VeranstaltungenModul] GetAufgabeBild Ladefehler';
export const GET_AUFGABE_BILD_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeBild nicht ausgeführt (evtl. Offline)';

/**
 * Task id goes first, then image id; both are strings, so the compiler does not catch a swap.
 */
export class GetAufgabeBildAction {
  readonly type = GET_AUFGABE_BILD;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBildAusfuehrenAction {
  readonly type = GET_AUFGABE_BILD_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a payload its fields equal those of the start action, and type alone marks it as the
 * success.
 */
export class GetAufgabeBildErfolgreichAction {
  readonly type = GET_AUFGABE_BILD_ERFOLGREICH;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBildFehlerAction {
  readonly type = GET_AUFGABE_BILD_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Names neither task nor image, unlike the failure action.
 */
export class GetAufgabeBildNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeBildActions = GetAufgabeBildAction | GetAufgabeBildErfolgreichAction | GetAufgabeBildFehlerAction;
