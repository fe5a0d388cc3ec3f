// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNGEN_CONSTANTS = '[VeranstaltungenModul] GetVeranstaltungenConstants laden';
export const GET_VERANSTALTUNGEN_CONSTANTS_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungenConstants ausführen';
export const GET_VERANSTALTUNGEN_CONSTANTS_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenConstants laden erfolgreich';
export const GET_VERANSTALTUNGEN_CONSTANTS_FEHLER = '[VeranstaltungenModul] GetVeranstaltungenConstants Ladefehler';
export const GET_VERANSTALTUNGEN_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenConstants nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenConstantsAction {
  readonly type = GET_VERANSTALTUNGEN_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenConstantsAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenConstantsErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_CONSTANTS_ERFOLGREICH;

  constructor(
    readonly payload: ConstantTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenConstantsFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenConstantsNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenConstantsActions =
  | GetVeranstaltungenConstantsAction
  | GetVeranstaltungenConstantsErfolgreichAction
  | GetVeranstaltungenConstantsFehlerAction;
