// Generated from api/api.yaml by "npm run generate".

import type { AzureAdMandantOptions } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the Azure AD options of a mandant. The start action triggers
 * the matching effect, which replies with a success action typed as AzureAdMandantOptions or with
 * a failure action. The constants are the link between the two sides: the effect listens for the
 * first, and reducers tell the actions apart by them.
 */
export const GET_AZURE_AD_MANDANT_OPTIONS = '[ApiModul] GetAzureAdMandantOptions laden';
export const GET_AZURE_AD_MANDANT_OPTIONS_AUSFUEHREN = '[ApiModul] GetAzureAdMandantOptions ausführen';
export const GET_AZURE_AD_MANDANT_OPTIONS_ERFOLGREICH = '[ApiModul] GetAzureAdMandantOptions laden erfolgreich';
export const GET_AZURE_AD_MANDANT_OPTIONS_FEHLER = '[ApiModul] GetAzureAdMandantOptions Ladefehler';
export const GET_AZURE_AD_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetAzureAdMandantOptions nicht ausgeführt (evtl. Offline)';

export class GetAzureAdMandantOptionsAction {
  readonly type = GET_AZURE_AD_MANDANT_OPTIONS;

  /**
   * The default applies only when the argument is missing or undefined; values such as 0 or false
   * are kept as given.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetAzureAdMandantOptionsAusfuehrenAction {
  readonly type = GET_AZURE_AD_MANDANT_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetAzureAdMandantOptionsErfolgreichAction {
  readonly type = GET_AZURE_AD_MANDANT_OPTIONS_ERFOLGREICH;

  constructor(
    readonly payload: AzureAdMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The field is called payload here too, but holds a RequestError, so check type before reading it.
 */
export class GetAzureAdMandantOptionsFehlerAction {
  readonly type = GET_AZURE_AD_MANDANT_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAzureAdMandantOptionsNichtAusgefuehrtAction {
  readonly type = GET_AZURE_AD_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAzureAdMandantOptionsActions =
  GetAzureAdMandantOptionsAction | GetAzureAdMandantOptionsErfolgreichAction | GetAzureAdMandantOptionsFehlerAction;
