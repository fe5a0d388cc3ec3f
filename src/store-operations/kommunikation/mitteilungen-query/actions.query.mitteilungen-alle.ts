// Generated from api/kommunikation.yaml by "npm run generate".

import type { Mitteilung } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNGEN_ALLE = '[KommunikationModul] GetMitteilungenAlle laden';
export const GET_MITTEILUNGEN_ALLE_AUSFUEHREN = '[KommunikationModul] GetMitteilungenAlle ausführen';
export const GET_MITTEILUNGEN_ALLE_ERFOLGREICH = '[KommunikationModul] GetMitteilungenAlle laden erfolgreich';
export const GET_MITTEILUNGEN_ALLE_FEHLER = '[KommunikationModul] GetMitteilungenAlle Ladefehler';
export const GET_MITTEILUNGEN_ALLE_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungenAlle nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenAlleAction {
  readonly type = GET_MITTEILUNGEN_ALLE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungenAlleAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_ALLE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungenAlleErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_ALLE_ERFOLGREICH;

  constructor(
    readonly payload: Mitteilung[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenAlleFehlerAction {
  readonly type = GET_MITTEILUNGEN_ALLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenAlleNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_ALLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenAlleActions =
  GetMitteilungenAlleAction | GetMitteilungenAlleErfolgreichAction | GetMitteilungenAlleFehlerAction;
