// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for removing a whole Mitteilungsvorlage. The start action carries the
 * request, the success and failure actions carry it again next to their payload, and the union at
 * the end groups these three for reducers. Each class fixes its type to one constant, which makes
 * a switch on type enough to find the right fields.
 */
export const POST_MITTEILUNGS_VORLAGE_ENTFERNEN = '[KommunikationModul] PostMitteilungsVorlageEntfernen laden';
export const POST_MITTEILUNGS_VORLAGE_ENTFERNEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageEntfernen ausführen';
export const POST_MITTEILUNGS_VORLAGE_ENTFERNEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageEntfernen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_ENTFERNEN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageEntfernen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageEntfernen nicht ausgeführt (evtl. Offline)';

export class PostMitteilungsVorlageEntfernenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ENTFERNEN;

  constructor(
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the start action in its type string alone; code listening for one string does not
 * receive the other.
 */
export class PostMitteilungsVorlageEntfernenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEntfernenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ENTFERNEN_ERFOLGREICH;

  /**
   * Since payload is unknown, the request is the typed source for finding the entry that a reducer
   * should drop from its state.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEntfernenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageRequest: MitteilungsVorlageRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds just optPayload, which is null by default, so a plain instance says that an attempt was
 * not carried out but not which one.
 */
export class PostMitteilungsVorlageEntfernenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageEntfernenActions =
  | PostMitteilungsVorlageEntfernenAction
  | PostMitteilungsVorlageEntfernenErfolgreichAction
  | PostMitteilungsVorlageEntfernenFehlerAction;
