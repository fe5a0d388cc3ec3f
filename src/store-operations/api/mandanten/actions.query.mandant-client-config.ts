// Generated from api/api.yaml by "npm run generate".

import type { MandantClientConfig } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Action types and classes for loading a MandantClientConfig through the store.
 * GetMandantClientConfigAction starts the request; the matching effect answers with the success
 * action, which holds the config, or the failure action, which holds a RequestError, and hands the
 * same optPayload on. Each class pins its own constant as type, so a check on type narrows the
 * union to one class.
 */
export const GET_MANDANT_CLIENT_CONFIG = '[ApiModul] GetMandantClientConfig laden';
export const GET_MANDANT_CLIENT_CONFIG_AUSFUEHREN = '[ApiModul] GetMandantClientConfig ausführen';
export const GET_MANDANT_CLIENT_CONFIG_ERFOLGREICH = '[ApiModul] GetMandantClientConfig laden erfolgreich';
export const GET_MANDANT_CLIENT_CONFIG_FEHLER = '[ApiModul] GetMandantClientConfig Ladefehler';
export const GET_MANDANT_CLIENT_CONFIG_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantClientConfig nicht ausgeführt (evtl. Offline)';

export class GetMandantClientConfigAction {
  readonly type = GET_MANDANT_CLIENT_CONFIG;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Left out of GetMandantClientConfigActions, so a reducer typed with that union cannot match this
 * action without widening it.
 */
export class GetMandantClientConfigAusfuehrenAction {
  readonly type = GET_MANDANT_CLIENT_CONFIG_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantClientConfigErfolgreichAction {
  readonly type = GET_MANDANT_CLIENT_CONFIG_ERFOLGREICH;

  /**
   * The config is required and comes first; optPayload becomes null when it is omitted or
   * undefined.
   */
  constructor(
    readonly payload: MandantClientConfig,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantClientConfigFehlerAction {
  readonly type = GET_MANDANT_CLIENT_CONFIG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantClientConfigNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_CLIENT_CONFIG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantClientConfigActions =
  GetMandantClientConfigAction | GetMandantClientConfigErfolgreichAction | GetMandantClientConfigFehlerAction;
