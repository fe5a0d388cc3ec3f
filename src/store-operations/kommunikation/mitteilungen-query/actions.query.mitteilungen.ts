// Generated from api/kommunikation.yaml by "npm run generate".

import type { Mitteilung } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNGEN = '[KommunikationModul] GetMitteilungen laden';
export const GET_MITTEILUNGEN_AUSFUEHREN = '[KommunikationModul] GetMitteilungen ausführen';
export const GET_MITTEILUNGEN_ERFOLGREICH = '[KommunikationModul] GetMitteilungen laden erfolgreich';
export const GET_MITTEILUNGEN_FEHLER = '[KommunikationModul] GetMitteilungen Ladefehler';
export const GET_MITTEILUNGEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungen nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenAction {
  readonly type = GET_MITTEILUNGEN;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_AUSFUEHREN;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: Mitteilung[],
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenFehlerAction {
  readonly type = GET_MITTEILUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenActions =
  GetMitteilungenAction | GetMitteilungenErfolgreichAction | GetMitteilungenFehlerAction;
