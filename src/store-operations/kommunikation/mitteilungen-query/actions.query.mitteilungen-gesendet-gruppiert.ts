// Generated from api/kommunikation.yaml by "npm run generate".

import type { DatumGruppeMitteilungen } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNGEN_GESENDET_GRUPPIERT = '[KommunikationModul] GetMitteilungenGesendetGruppiert laden';
export const GET_MITTEILUNGEN_GESENDET_GRUPPIERT_AUSFUEHREN =
  '[KommunikationModul] GetMitteilungenGesendetGruppiert ausführen';
export const GET_MITTEILUNGEN_GESENDET_GRUPPIERT_ERFOLGREICH =
  '[KommunikationModul] GetMitteilungenGesendetGruppiert laden erfolgreich';
export const GET_MITTEILUNGEN_GESENDET_GRUPPIERT_FEHLER =
  '[KommunikationModul] GetMitteilungenGesendetGruppiert Ladefehler';
export const GET_MITTEILUNGEN_GESENDET_GRUPPIERT_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungenGesendetGruppiert nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenGesendetGruppiertAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_GRUPPIERT;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetGruppiertAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_GRUPPIERT_AUSFUEHREN;

  constructor(
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetGruppiertErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_GRUPPIERT_ERFOLGREICH;

  constructor(
    readonly payload: DatumGruppeMitteilungen[],
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetGruppiertFehlerAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_GRUPPIERT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly korrelation_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGesendetGruppiertNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_GESENDET_GRUPPIERT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenGesendetGruppiertActions =
  | GetMitteilungenGesendetGruppiertAction
  | GetMitteilungenGesendetGruppiertErfolgreichAction
  | GetMitteilungenGesendetGruppiertFehlerAction;
