// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_MANDANT_ID = '[ApiModul] GetMandantId laden';
export const GET_MANDANT_ID_AUSFUEHREN = '[ApiModul] GetMandantId ausführen';
export const GET_MANDANT_ID_ERFOLGREICH = '[ApiModul] GetMandantId laden erfolgreich';
export const GET_MANDANT_ID_FEHLER = '[ApiModul] GetMandantId Ladefehler';
export const GET_MANDANT_ID_NICHT_AUSGEFUEHRT = '[ApiModul] GetMandantId nicht ausgeführt (evtl. Offline)';

export class GetMandantIdAction {
  readonly type = GET_MANDANT_ID;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantIdAusfuehrenAction {
  readonly type = GET_MANDANT_ID_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantIdErfolgreichAction {
  readonly type = GET_MANDANT_ID_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantIdFehlerAction {
  readonly type = GET_MANDANT_ID_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantIdNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_ID_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantIdActions = GetMandantIdAction | GetMandantIdErfolgreichAction | GetMandantIdFehlerAction;
