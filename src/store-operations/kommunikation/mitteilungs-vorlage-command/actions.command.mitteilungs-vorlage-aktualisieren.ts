// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageDatenRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for updating a Mitteilungsvorlage through the store.
 * The start action carries the request; the success and failure actions repeat it beside their
 * payload, so a listener knows which request was answered. The union at the end lets a reducer
 * narrow these three by their type field.
 */
export const POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN = '[KommunikationModul] PostMitteilungsVorlageAktualisieren laden';
export const POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageAktualisieren ausführen';
export const POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageAktualisieren laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageAktualisieren Ladefehler';
/**
 * NgRx matches actions by this string, so it has to stay unique across the whole store.
 */
export const POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostMitteilungsVorlageAktualisierenAction {
  /**
   * readonly keeps the literal type of the constant; as a plain string the field could not tell
   * the members of the union apart.
   */
  readonly type = POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN;

  constructor(
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action and differs only in type. It is left out of the union
 * below, so a reducer typed with that union does not handle it.
 */
export class PostMitteilungsVorlageAktualisierenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAktualisierenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAktualisierenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_FEHLER;

  /**
   * payload is a RequestError here but unknown on success, so check type before reading it.
   */
  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageAktualisierenActions =
  | PostMitteilungsVorlageAktualisierenAction
  | PostMitteilungsVorlageAktualisierenErfolgreichAction
  | PostMitteilungsVorlageAktualisierenFehlerAction;
