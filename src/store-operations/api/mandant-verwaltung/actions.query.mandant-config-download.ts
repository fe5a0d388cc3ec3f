// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for downloading the mandant configuration. The start action takes no
 * request parameters; the matching effect answers it with a success action holding the response or
 * a failure action holding a RequestError. In both cases optPayload is passed through unchanged.
 */
export const GET_MANDANT_CONFIG_DOWNLOAD = '[ApiModul] GetMandantConfigDownload laden';
export const GET_MANDANT_CONFIG_DOWNLOAD_AUSFUEHREN = '[ApiModul] GetMandantConfigDownload ausführen';
/**
 * Starts with the whole text of the start type, so types must be compared in full and not by
 * prefix.
 */
export const GET_MANDANT_CONFIG_DOWNLOAD_ERFOLGREICH = '[ApiModul] GetMandantConfigDownload laden erfolgreich';
export const GET_MANDANT_CONFIG_DOWNLOAD_FEHLER = '[ApiModul] GetMandantConfigDownload Ladefehler';
export const GET_MANDANT_CONFIG_DOWNLOAD_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantConfigDownload nicht ausgeführt (evtl. Offline)';

export class GetMandantConfigDownloadAction {
  readonly type = GET_MANDANT_CONFIG_DOWNLOAD;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantConfigDownloadAusfuehrenAction {
  readonly type = GET_MANDANT_CONFIG_DOWNLOAD_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantConfigDownloadErfolgreichAction {
  readonly type = GET_MANDANT_CONFIG_DOWNLOAD_ERFOLGREICH;

  /**
   * The payload is unknown, so a consumer must narrow or cast it before reading anything from it.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantConfigDownloadFehlerAction {
  readonly type = GET_MANDANT_CONFIG_DOWNLOAD_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stays outside the union below, so a reducer typed with that union cannot match on this type.
 */
export class GetMandantConfigDownloadNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_CONFIG_DOWNLOAD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantConfigDownloadActions =
  GetMandantConfigDownloadAction | GetMandantConfigDownloadErfolgreichAction | GetMandantConfigDownloadFehlerAction;
