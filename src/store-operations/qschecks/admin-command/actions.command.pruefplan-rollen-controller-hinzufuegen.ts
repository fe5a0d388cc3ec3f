// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRolleMultiRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanRollenControllerHinzufuegen command, whose request is
 * a PruefplanRolleMultiRequest. The start action hands over the request, and success or failure
 * returns it unchanged in its own field beside the payload. The union at the end covers these
 * three and lets a reducer narrow by type, while the executing and not-executed actions remain
 * outside it. Changing a constant's text changes what effects and reducers match on, so use the
 * constant and never a copied string.
 */
export const POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN =
  '[QschecksModul] PostPruefplanRollenControllerHinzufuegen laden';
export const POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_AUSFUEHREN =
  '[QschecksModul] PostPruefplanRollenControllerHinzufuegen ausführen';
export const POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_ERFOLGREICH =
  '[QschecksModul] PostPruefplanRollenControllerHinzufuegen laden erfolgreich';
export const POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_FEHLER =
  '[QschecksModul] PostPruefplanRollenControllerHinzufuegen Ladefehler';
export const POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanRollenControllerHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPruefplanRollenControllerHinzufuegenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN;

  constructor(
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the start action, but an effect listening for the start type does
 * not react to it.
 */
export class PostPruefplanRollenControllerHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRollenControllerHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is a RequestError here and unknown on success, so code must narrow by type before it
 * reads error fields.
 */
export class PostPruefplanRollenControllerHinzufuegenFehlerAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With optPayload omitted this action holds nothing but its type and null, which leaves no trace
 * of the call it refers to.
 */
export class PostPruefplanRollenControllerHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanRollenControllerHinzufuegenActions =
  | PostPruefplanRollenControllerHinzufuegenAction
  | PostPruefplanRollenControllerHinzufuegenErfolgreichAction
  | PostPruefplanRollenControllerHinzufuegenFehlerAction;
