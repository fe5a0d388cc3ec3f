// Generated from api/api.yaml by "npm run generate".

import type { MandantStammOptions } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the MandantStammOptions. The effect reacts to the start action
 * and answers with the options on success or a RequestError on failure, returning the caller's
 * optPayload either way.
 */
export const GET_MANDANT_STAMM_OPTIONS = '[ApiModul] GetMandantStammOptions laden';
export const GET_MANDANT_STAMM_OPTIONS_AUSFUEHREN = '[ApiModul] GetMandantStammOptions ausführen';
export const GET_MANDANT_STAMM_OPTIONS_ERFOLGREICH = '[ApiModul] GetMandantStammOptions laden erfolgreich';
export const GET_MANDANT_STAMM_OPTIONS_FEHLER = '[ApiModul] GetMandantStammOptions Ladefehler';
export const GET_MANDANT_STAMM_OPTIONS_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantStammOptions nicht ausgeführt (evtl. Offline)';

export class GetMandantStammOptionsAction {
  /**
   * The literal type of this constant is what separates the members of the union below; annotating
   * the field as string would stop a switch from narrowing them.
   */
  readonly type = GET_MANDANT_STAMM_OPTIONS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantStammOptionsAusfuehrenAction {
  readonly type = GET_MANDANT_STAMM_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantStammOptionsErfolgreichAction {
  readonly type = GET_MANDANT_STAMM_OPTIONS_ERFOLGREICH;

  /**
   * The effect fills these by position, with the response first and optPayload second.
   */
  constructor(
    readonly payload: MandantStammOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantStammOptionsFehlerAction {
  readonly type = GET_MANDANT_STAMM_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantStammOptionsNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_STAMM_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantStammOptionsActions =
  GetMandantStammOptionsAction | GetMandantStammOptionsErfolgreichAction | GetMandantStammOptionsFehlerAction;
