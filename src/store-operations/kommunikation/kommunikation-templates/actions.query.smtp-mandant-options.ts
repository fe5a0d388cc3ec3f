// Generated from api/kommunikation.yaml by "npm run generate".

import type { SmtpMandantOptions } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that loads one SmtpMandantOptions object and takes no parameters.
 * The constants supply the `type` values by which the store tells the actions apart. Loading,
 * success and failure are joined in the closing union, so a reducer can narrow `payload` to the
 * options or to a RequestError.
 */
export const GET_SMTP_MANDANT_OPTIONS = '[KommunikationModul] GetSmtpMandantOptions laden';
export const GET_SMTP_MANDANT_OPTIONS_AUSFUEHREN = '[KommunikationModul] GetSmtpMandantOptions ausführen';
export const GET_SMTP_MANDANT_OPTIONS_ERFOLGREICH = '[KommunikationModul] GetSmtpMandantOptions laden erfolgreich';
export const GET_SMTP_MANDANT_OPTIONS_FEHLER = '[KommunikationModul] GetSmtpMandantOptions Ladefehler';
export const GET_SMTP_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetSmtpMandantOptions nicht ausgeführt (evtl. Offline)';

export class GetSmtpMandantOptionsAction {
  readonly type = GET_SMTP_MANDANT_OPTIONS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetSmtpMandantOptionsAusfuehrenAction {
  readonly type = GET_SMTP_MANDANT_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetSmtpMandantOptionsErfolgreichAction {
  readonly type = GET_SMTP_MANDANT_OPTIONS_ERFOLGREICH;

  /**
   * No request field accompanies the options, since the load action has none to repeat.
   */
  constructor(
    readonly payload: SmtpMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetSmtpMandantOptionsFehlerAction {
  readonly type = GET_SMTP_MANDANT_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetSmtpMandantOptionsNichtAusgefuehrtAction {
  readonly type = GET_SMTP_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT;

  /**
   * Not part of the reducer union, so a reducer typed with that union cannot handle it as a case.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetSmtpMandantOptionsActions =
  GetSmtpMandantOptionsAction | GetSmtpMandantOptionsErfolgreichAction | GetSmtpMandantOptionsFehlerAction;
