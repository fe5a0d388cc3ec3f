// Generated from api/kommunikation.yaml by "npm run generate".

import type { Mitteilung } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNGEN_GESENDET = '[KommunikationModul] GetMitteilungenGesendet laden';
export const GET_MITTEILUNGEN_GESENDET_AUSFUEHREN = '[KommunikationModul] GetMitteilungenGesendet ausführen';
export const GET_MITTEILUNGEN_GESENDET_ERFOLGREICH = '[KommunikationModul] GetMitteilungenGesendet laden erfolgreich';
export const GET_MITTEILUNGEN_GESENDET_FEHLER = '[KommunikationModul] GetMitteilungenGesendet Ladefehler';
export const GET_MITTEILUNGEN_GESENDET_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungenGesendet nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenGesendetAction {
  readonly type = GET_MITTEILUNGEN_GESENDET;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_AUSFUEHREN;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_ERFOLGREICH;

  constructor(
    readonly payload: Mitteilung[],
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetFehlerAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenGesendetActions =
  GetMitteilungenGesendetAction | GetMitteilungenGesendetErfolgreichAction | GetMitteilungenGesendetFehlerAction;
