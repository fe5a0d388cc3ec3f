// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the season filter of one Pruefplan, keyed by pruefplan_id rather
 * than by a prueflauf_id. QschecksPruefplanSaisonFilterEffects reads the id from the start action
 * and hands it on to the Erfolgreich or Fehler action together with optPayload. A reducer can
 * therefore file the result under the right Pruefplan without remembering the request.
 */
export const GET_PRUEFPLAN_SAISON_FILTER = '[QschecksModul] GetPruefplanSaisonFilter laden';
export const GET_PRUEFPLAN_SAISON_FILTER_AUSFUEHREN = '[QschecksModul] GetPruefplanSaisonFilter ausführen';
/**
 * The start type is a prefix of this string, so types must be compared as a whole; a startsWith
 * test for the start action would match this one too.
 */
export const GET_PRUEFPLAN_SAISON_FILTER_ERFOLGREICH = '[QschecksModul] GetPruefplanSaisonFilter laden erfolgreich';
export const GET_PRUEFPLAN_SAISON_FILTER_FEHLER = '[QschecksModul] GetPruefplanSaisonFilter Ladefehler';
export const GET_PRUEFPLAN_SAISON_FILTER_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanSaisonFilter nicht ausgeführt (evtl. Offline)';

export class GetPruefplanSaisonFilterAction {
  readonly type = GET_PRUEFPLAN_SAISON_FILTER;

  /**
   * Leaving out optPayload, or passing undefined, stores null, so readers need to handle null but
   * not a missing value.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanSaisonFilterAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_SAISON_FILTER_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanSaisonFilterErfolgreichAction {
  readonly type = GET_PRUEFPLAN_SAISON_FILTER_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanSaisonFilterFehlerAction {
  readonly type = GET_PRUEFPLAN_SAISON_FILTER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Outside the union below, so a switch over that union has no case for it.
 */
export class GetPruefplanSaisonFilterNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_SAISON_FILTER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanSaisonFilterActions =
  GetPruefplanSaisonFilterAction | GetPruefplanSaisonFilterErfolgreichAction | GetPruefplanSaisonFilterFehlerAction;
