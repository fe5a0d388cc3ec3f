// Generated from api/api.yaml by "npm run generate".

import type { MandantConfigRequest } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages that a save of the mandant configuration sends through the store. The start
 * action carries the request, the effect for this constant passes it to the API, and the outcome
 * comes back as a success or failure action holding the same request and optPayload. A handler can
 * therefore see what was being saved without keeping it elsewhere.
 */
export const POST_MANDANT_CONFIG_SPEICHERN = '[ApiModul] PostMandantConfigSpeichern laden';
export const POST_MANDANT_CONFIG_SPEICHERN_AUSFUEHREN = '[ApiModul] PostMandantConfigSpeichern ausführen';
export const POST_MANDANT_CONFIG_SPEICHERN_ERFOLGREICH = '[ApiModul] PostMandantConfigSpeichern laden erfolgreich';
export const POST_MANDANT_CONFIG_SPEICHERN_FEHLER = '[ApiModul] PostMandantConfigSpeichern Ladefehler';
export const POST_MANDANT_CONFIG_SPEICHERN_NICHT_AUSGEFUEHRT =
  '[ApiModul] PostMandantConfigSpeichern nicht ausgeführt (evtl. Offline)';

export class PostMandantConfigSpeichernAction {
  /**
   * A readonly field set from a const keeps the literal string type, which lets a switch on type
   * narrow the union at the end.
   */
  readonly type = POST_MANDANT_CONFIG_SPEICHERN;

  constructor(
    readonly mandantConfigRequest: MandantConfigRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMandantConfigSpeichernAusfuehrenAction {
  readonly type = POST_MANDANT_CONFIG_SPEICHERN_AUSFUEHREN;

  constructor(
    readonly mandantConfigRequest: MandantConfigRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMandantConfigSpeichernErfolgreichAction {
  readonly type = POST_MANDANT_CONFIG_SPEICHERN_ERFOLGREICH;

  /**
   * The result comes first and the request second; the effect passes them by position, so both
   * must change together.
   */
  constructor(
    readonly payload: unknown,
    readonly mandantConfigRequest: MandantConfigRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMandantConfigSpeichernFehlerAction {
  readonly type = POST_MANDANT_CONFIG_SPEICHERN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mandantConfigRequest: MandantConfigRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries optPayload but not the request, so a handler that needs to know which save was meant has
 * to find it there.
 */
export class PostMandantConfigSpeichernNichtAusgefuehrtAction {
  readonly type = POST_MANDANT_CONFIG_SPEICHERN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMandantConfigSpeichernActions =
  | PostMandantConfigSpeichernAction
  | PostMandantConfigSpeichernErfolgreichAction
  | PostMandantConfigSpeichernFehlerAction;
