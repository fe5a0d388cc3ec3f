// Generated from api/incidents.yaml by "npm run generate".

import type { FunktionsbereichAbteilung } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for loading a FunktionsbereichAbteilung by
 * funktionsbereich_id. The load action and its Erfolgreich and Fehler outcomes form the union
 * offered to reducers; the Ausfuehren and NichtAusgefuehrt actions stand outside it. The id and
 * optPayload are repeated in the outcomes, so a result can be matched to its request.
 */
export const GET_FUNKTIONSBEREICH_ABTEILUNG = '[IncidentsModul] GetFunktionsbereichAbteilung laden';
export const GET_FUNKTIONSBEREICH_ABTEILUNG_AUSFUEHREN = '[IncidentsModul] GetFunktionsbereichAbteilung ausführen';
export const GET_FUNKTIONSBEREICH_ABTEILUNG_ERFOLGREICH =
  '[IncidentsModul] GetFunktionsbereichAbteilung laden erfolgreich';
export const GET_FUNKTIONSBEREICH_ABTEILUNG_FEHLER = '[IncidentsModul] GetFunktionsbereichAbteilung Ladefehler';
export const GET_FUNKTIONSBEREICH_ABTEILUNG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetFunktionsbereichAbteilung nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichAbteilungAction {
  /**
   * A readonly field set from a const string keeps the literal type, which lets a switch on type
   * narrow the union to one class.
   */
  readonly type = GET_FUNKTIONSBEREICH_ABTEILUNG;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the load action; the type string is what separates the two.
 */
export class GetFunktionsbereichAbteilungAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_ABTEILUNG_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichAbteilungErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_ABTEILUNG_ERFOLGREICH;

  constructor(
    readonly payload: FunktionsbereichAbteilung,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload holds the RequestError here but the loaded data in the Erfolgreich action, so check type
 * before reading it.
 */
export class GetFunktionsbereichAbteilungFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_ABTEILUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no funktionsbereich_id; a listener that must know which load was skipped has to find
 * that in optPayload.
 */
export class GetFunktionsbereichAbteilungNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_ABTEILUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichAbteilungActions =
  | GetFunktionsbereichAbteilungAction
  | GetFunktionsbereichAbteilungErfolgreichAction
  | GetFunktionsbereichAbteilungFehlerAction;
