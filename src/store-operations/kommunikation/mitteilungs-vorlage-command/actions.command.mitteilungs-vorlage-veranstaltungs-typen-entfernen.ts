// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageTypMultiRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for removing Veranstaltungstypen from a Mitteilungsvorlage. The start
 * action, its success and its failure all carry the same kind of request, so state that was
 * changed at the start can be confirmed or restored when the outcome arrives. These three form the
 * union for reducers; the remaining two actions are separate messages with their own type strings.
 */
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenEntfernen laden';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenEntfernen ausführen';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenEntfernen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenEntfernen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * The request type is shared with the action that adds Veranstaltungstypen, so the compiler cannot
 * notice when a request built for one is given to the other.
 */
export class PostMitteilungsVorlageVeranstaltungsTypenEntfernenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN;

  constructor(
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageVeranstaltungsTypenEntfernenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageVeranstaltungsTypenEntfernenErfolgreichAction {
  /**
   * The value comes from the constant, so reducers and effects should compare with that constant
   * too; a copied string would silently stop matching after a change.
   */
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageVeranstaltungsTypenEntfernenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_FEHLER;

  /**
   * Only optPayload may be omitted. The error and the request are required, so a failure always
   * names the request it belongs to.
   */
  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Passes on optPayload alone; the request is not available to listeners of this action.
 */
export class PostMitteilungsVorlageVeranstaltungsTypenEntfernenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageVeranstaltungsTypenEntfernenActions =
  | PostMitteilungsVorlageVeranstaltungsTypenEntfernenAction
  | PostMitteilungsVorlageVeranstaltungsTypenEntfernenErfolgreichAction
  | PostMitteilungsVorlageVeranstaltungsTypenEntfernenFehlerAction;
