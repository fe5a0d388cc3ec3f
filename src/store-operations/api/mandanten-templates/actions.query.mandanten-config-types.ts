// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the configuration types of the mandanten. The start action
 * needs no parameters, and the effect turns the response or the error into the outcome action. The
 * strings differ from those of the other operations by the operation name, which keeps their
 * actions apart in the shared store.
 */
export const GET_MANDANTEN_CONFIG_TYPES = '[ApiModul] GetMandantenConfigTypes laden';
export const GET_MANDANTEN_CONFIG_TYPES_AUSFUEHREN = '[ApiModul] GetMandantenConfigTypes ausführen';
export const GET_MANDANTEN_CONFIG_TYPES_ERFOLGREICH = '[ApiModul] GetMandantenConfigTypes laden erfolgreich';
export const GET_MANDANTEN_CONFIG_TYPES_FEHLER = '[ApiModul] GetMandantenConfigTypes Ladefehler';
export const GET_MANDANTEN_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantenConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetMandantenConfigTypesAction {
  readonly type = GET_MANDANTEN_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConfigTypesAusfuehrenAction {
  readonly type = GET_MANDANTEN_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConfigTypesErfolgreichAction {
  readonly type = GET_MANDANTEN_CONFIG_TYPES_ERFOLGREICH;

  /**
   * With payload typed as unknown, the compiler does not let a reducer use its fields until the
   * value has been checked or cast.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantenConfigTypesFehlerAction {
  readonly type = GET_MANDANTEN_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantenConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_MANDANTEN_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantenConfigTypesActions =
  GetMandantenConfigTypesAction | GetMandantenConfigTypesErfolgreichAction | GetMandantenConfigTypesFehlerAction;
