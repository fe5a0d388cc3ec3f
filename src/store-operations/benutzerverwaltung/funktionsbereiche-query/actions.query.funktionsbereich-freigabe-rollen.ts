// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for loading the roles involved in the release of a
 * Funktionsbereich. The id given to the starting action comes back in the success and failure
 * actions, which links each answer to its load. These types are separate from those for
 * GetFunktionsbereichRollen, so both role lists can be loaded for the same id without their
 * results being mixed up.
 */
export const GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN = '[BenutzerverwaltungModul] GetFunktionsbereichFreigabeRollen laden';
export const GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetFunktionsbereichFreigabeRollen ausführen';
export const GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereichFreigabeRollen laden erfolgreich';
export const GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_FEHLER =
  '[BenutzerverwaltungModul] GetFunktionsbereichFreigabeRollen Ladefehler';
export const GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereichFreigabeRollen nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichFreigabeRollenAction {
  readonly type = GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so code typed with that union cannot switch on this type.
 */
export class GetFunktionsbereichFreigabeRollenAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success action of GetFunktionsbereichRollen, this one leaves the payload unknown, and
 * its shape must be checked by the consumer.
 */
export class GetFunktionsbereichFreigabeRollenErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichFreigabeRollenFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichFreigabeRollenNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichFreigabeRollenActions =
  | GetFunktionsbereichFreigabeRollenAction
  | GetFunktionsbereichFreigabeRollenErfolgreichAction
  | GetFunktionsbereichFreigabeRollenFehlerAction;
