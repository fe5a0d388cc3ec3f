// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for copying a Mitteilungsvorlage. The operation begins with an action that
 * holds the request and ends with a success or failure action that repeats it. A reducer typed
 * with the union at the end can tell these stages apart by type, while the AUSFUEHREN and
 * NICHT_AUSGEFUEHRT actions stay outside that union.
 */
export const POST_MITTEILUNGS_VORLAGE_KOPIEREN = '[KommunikationModul] PostMitteilungsVorlageKopieren laden';
export const POST_MITTEILUNGS_VORLAGE_KOPIEREN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageKopieren ausführen';
export const POST_MITTEILUNGS_VORLAGE_KOPIEREN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageKopieren laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_KOPIEREN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageKopieren Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageKopieren nicht ausgeführt (evtl. Offline)';

/**
 * Takes the same MitteilungsVorlageRequest as the removal action, so the type string is what
 * separates a copy from a removal.
 */
export class PostMitteilungsVorlageKopierenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_KOPIEREN;

  constructor(
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageKopierenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageKopierenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_KOPIEREN_ERFOLGREICH;

  /**
   * The request describes what was asked for, not the result; anything about the new copy has to
   * come from payload, which must be narrowed first.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageKopierenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_KOPIEREN_FEHLER;

  /**
   * Keeping the request beside the error lets a listener show or repeat the failed copy without
   * storing the request elsewhere.
   */
  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageKopierenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageKopierenActions =
  | PostMitteilungsVorlageKopierenAction
  | PostMitteilungsVorlageKopierenErfolgreichAction
  | PostMitteilungsVorlageKopierenFehlerAction;
