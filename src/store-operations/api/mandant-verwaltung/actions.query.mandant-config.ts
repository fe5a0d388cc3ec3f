// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for reading the mandant configuration, optionally limited by a keys string.
 * The effect passes keys to the API and repeats it in both outcome actions, so a reducer can tell
 * for which keys a result or an error arrived.
 */
export const GET_MANDANT_CONFIG = '[ApiModul] GetMandantConfig laden';
export const GET_MANDANT_CONFIG_AUSFUEHREN = '[ApiModul] GetMandantConfig ausführen';
export const GET_MANDANT_CONFIG_ERFOLGREICH = '[ApiModul] GetMandantConfig laden erfolgreich';
export const GET_MANDANT_CONFIG_FEHLER = '[ApiModul] GetMandantConfig Ladefehler';
export const GET_MANDANT_CONFIG_NICHT_AUSGEFUEHRT = '[ApiModul] GetMandantConfig nicht ausgeführt (evtl. Offline)';

export class GetMandantConfigAction {
  readonly type = GET_MANDANT_CONFIG;

  /**
   * Since keys comes before optPayload, a caller with only an optPayload must still fill the first
   * place, as in (undefined, x). An omitted keys stays undefined, while an omitted optPayload
   * becomes null.
   */
  constructor(
    readonly keys?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantConfigAusfuehrenAction {
  readonly type = GET_MANDANT_CONFIG_AUSFUEHREN;

  constructor(
    readonly keys?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantConfigErfolgreichAction {
  readonly type = GET_MANDANT_CONFIG_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly keys?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantConfigFehlerAction {
  readonly type = GET_MANDANT_CONFIG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly keys?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the outcome actions, this one does not repeat keys.
 */
export class GetMandantConfigNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_CONFIG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantConfigActions =
  GetMandantConfigAction | GetMandantConfigErfolgreichAction | GetMandantConfigFehlerAction;
