// Generated from api/kommunikation.yaml by "npm run generate".

import type { DatumGruppeMitteilungen } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNGEN_GRUPPIERT = '[KommunikationModul] GetMitteilungenGruppiert laden';
export const GET_MITTEILUNGEN_GRUPPIERT_AUSFUEHREN = '[KommunikationModul] GetMitteilungenGruppiert ausführen';
export const GET_MITTEILUNGEN_GRUPPIERT_ERFOLGREICH = '[KommunikationModul] GetMitteilungenGruppiert laden erfolgreich';
export const GET_MITTEILUNGEN_GRUPPIERT_FEHLER = '[KommunikationModul] GetMitteilungenGruppiert Ladefehler';
export const GET_MITTEILUNGEN_GRUPPIERT_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungenGruppiert nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenGruppiertAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_AUSFUEHREN;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_ERFOLGREICH;

  constructor(
    readonly payload: DatumGruppeMitteilungen[],
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertFehlerAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenGruppiertActions =
  GetMitteilungenGruppiertAction | GetMitteilungenGruppiertErfolgreichAction | GetMitteilungenGruppiertFehlerAction;
