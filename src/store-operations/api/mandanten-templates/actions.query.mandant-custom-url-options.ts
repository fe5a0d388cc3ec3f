// Generated from api/api.yaml by "npm run generate".

import type { CustomUrlMandantOptions } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the custom URL options of a mandant. The start action carries
 * nothing but an optPayload for the caller's own use; the effect copies that into whichever
 * outcome action follows, next to the CustomUrlMandantOptions or the RequestError.
 */
export const GET_MANDANT_CUSTOM_URL_OPTIONS = '[ApiModul] GetMandantCustomUrlOptions laden';
export const GET_MANDANT_CUSTOM_URL_OPTIONS_AUSFUEHREN = '[ApiModul] GetMandantCustomUrlOptions ausführen';
/**
 * This text begins with the complete start type, so a prefix test for the start action would also
 * catch the success action.
 */
export const GET_MANDANT_CUSTOM_URL_OPTIONS_ERFOLGREICH = '[ApiModul] GetMandantCustomUrlOptions laden erfolgreich';
export const GET_MANDANT_CUSTOM_URL_OPTIONS_FEHLER = '[ApiModul] GetMandantCustomUrlOptions Ladefehler';
export const GET_MANDANT_CUSTOM_URL_OPTIONS_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantCustomUrlOptions nicht ausgeführt (evtl. Offline)';

export class GetMandantCustomUrlOptionsAction {
  readonly type = GET_MANDANT_CUSTOM_URL_OPTIONS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantCustomUrlOptionsAusfuehrenAction {
  readonly type = GET_MANDANT_CUSTOM_URL_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Narrowing the union on this type gives payload the type CustomUrlMandantOptions; without
 * narrowing it could also be a RequestError.
 */
export class GetMandantCustomUrlOptionsErfolgreichAction {
  readonly type = GET_MANDANT_CUSTOM_URL_OPTIONS_ERFOLGREICH;

  constructor(
    readonly payload: CustomUrlMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantCustomUrlOptionsFehlerAction {
  readonly type = GET_MANDANT_CUSTOM_URL_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantCustomUrlOptionsNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_CUSTOM_URL_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantCustomUrlOptionsActions =
  | GetMandantCustomUrlOptionsAction
  | GetMandantCustomUrlOptionsErfolgreichAction
  | GetMandantCustomUrlOptionsFehlerAction;
