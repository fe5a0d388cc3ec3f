// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungenMandantOptions } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNGEN_MANDANT_OPTIONS = '[VeranstaltungenModul] GetVeranstaltungenMandantOptions laden';
export const GET_VERANSTALTUNGEN_MANDANT_OPTIONS_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenMandantOptions ausführen';
export const GET_VERANSTALTUNGEN_MANDANT_OPTIONS_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenMandantOptions laden erfolgreich';
export const GET_VERANSTALTUNGEN_MANDANT_OPTIONS_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenMandantOptions Ladefehler';
export const GET_VERANSTALTUNGEN_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenMandantOptions nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenMandantOptionsAction {
  readonly type = GET_VERANSTALTUNGEN_MANDANT_OPTIONS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenMandantOptionsAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_MANDANT_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenMandantOptionsErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_MANDANT_OPTIONS_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungenMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenMandantOptionsFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_MANDANT_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenMandantOptionsNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenMandantOptionsActions =
  | GetVeranstaltungenMandantOptionsAction
  | GetVeranstaltungenMandantOptionsErfolgreichAction
  | GetVeranstaltungenMandantOptionsFehlerAction;
