// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { PhasenChecklistenAufgaben } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the checklist tasks of a Funktionsbereich. The effect reacts to
 * the start action, queries by funktionsbereich_id and replies with an array of
 * PhasenChecklistenAufgaben or with a RequestError. The id and optPayload return in either reply,
 * while the executing and not-executed actions lie outside the reducer union.
 */
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAufgaben laden';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAufgaben ausführen';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAufgaben laden erfolgreich';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAufgaben Ladefehler';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAufgaben nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichChecklistenAufgabenAction {
  /**
   * The inferred literal type is the discriminant of the union below; comparing type tells a
   * reducer which fields exist.
   */
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same shape as the start action, but its type is not the one the loading effect is registered
 * with.
 */
export class GetFunktionsbereichChecklistenAufgabenAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAufgabenErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_ERFOLGREICH;

  /**
   * The array does not replace the id: if it is empty, funktionsbereich_id is still there to show
   * whose tasks were loaded.
   */
  constructor(
    readonly payload: PhasenChecklistenAufgaben[],
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAufgabenFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_FEHLER;

  /**
   * Keeps the id beside the error, so a failed load can be recorded for the right
   * Funktionsbereich.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAufgabenNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN_NICHT_AUSGEFUEHRT;

  /**
   * The id is missing here, so a caller that wants to retry must carry it in optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichChecklistenAufgabenActions =
  | GetFunktionsbereichChecklistenAufgabenAction
  | GetFunktionsbereichChecklistenAufgabenErfolgreichAction
  | GetFunktionsbereichChecklistenAufgabenFehlerAction;
