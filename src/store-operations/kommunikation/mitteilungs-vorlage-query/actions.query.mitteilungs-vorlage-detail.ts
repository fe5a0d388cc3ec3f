// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageDetail } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that carry the loading of one MitteilungsVorlageDetail through the store.
 * GetMitteilungsVorlageDetailAction starts with an id, and the Erfolgreich and Fehler actions
 * bring back the result along with that id and optPayload. Reducers and effects match on these
 * strings, so each must stay unique among the store's action types.
 */
export const GET_MITTEILUNGS_VORLAGE_DETAIL = '[KommunikationModul] GetMitteilungsVorlageDetail laden';
export const GET_MITTEILUNGS_VORLAGE_DETAIL_AUSFUEHREN = '[KommunikationModul] GetMitteilungsVorlageDetail ausführen';
export const GET_MITTEILUNGS_VORLAGE_DETAIL_ERFOLGREICH =
  '[KommunikationModul] GetMitteilungsVorlageDetail laden erfolgreich';
export const GET_MITTEILUNGS_VORLAGE_DETAIL_FEHLER = '[KommunikationModul] GetMitteilungsVorlageDetail Ladefehler';
export const GET_MITTEILUNGS_VORLAGE_DETAIL_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungsVorlageDetail nicht ausgeführt (evtl. Offline)';

export class GetMitteilungsVorlageDetailAction {
  /**
   * readonly keeps the literal type of the constant, which lets a switch on type narrow the union
   * below to the right class.
   */
  readonly type = GET_MITTEILUNGS_VORLAGE_DETAIL;

  constructor(
    readonly id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageDetailAusfuehrenAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_DETAIL_AUSFUEHREN;

  constructor(
    readonly id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageDetailErfolgreichAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_DETAIL_ERFOLGREICH;

  /**
   * payload comes before id here, unlike in the starting action, where id is first.
   */
  constructor(
    readonly payload: MitteilungsVorlageDetail,
    readonly id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageDetailFehlerAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageDetailNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_DETAIL_NICHT_AUSGEFUEHRT;

  /**
   * No id is stored, so a handler can identify the call concerned only through optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungsVorlageDetailActions =
  | GetMitteilungsVorlageDetailAction
  | GetMitteilungsVorlageDetailErfolgreichAction
  | GetMitteilungsVorlageDetailFehlerAction;
