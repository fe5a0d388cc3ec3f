// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageDatenRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages exchanged through the store when a Mitteilungsvorlage is created: a start
 * action with the request data, a success or failure action that repeats this data, and two
 * further actions outside the reducer union. The type strings tell them apart at run time, the
 * literal types of the constants at compile time.
 */
export const POST_MITTEILUNGS_VORLAGE_ANLEGEN = '[KommunikationModul] PostMitteilungsVorlageAnlegen laden';
export const POST_MITTEILUNGS_VORLAGE_ANLEGEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageAnlegen ausführen';
export const POST_MITTEILUNGS_VORLAGE_ANLEGEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageAnlegen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_ANLEGEN_FEHLER = '[KommunikationModul] PostMitteilungsVorlageAnlegen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageAnlegen nicht ausgeführt (evtl. Offline)';

/**
 * Takes the same request type as the update action, so the action class alone decides whether a
 * Vorlage is created or updated.
 */
export class PostMitteilungsVorlageAnlegenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ANLEGEN;

  constructor(
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAnlegenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAnlegenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ANLEGEN_ERFOLGREICH;

  /**
   * payload is unknown, so a consumer has to narrow or cast it before use. It comes first, ahead
   * of the request, and callers pass these arguments by position.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageAnlegenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageDatenRequest: MitteilungsVorlageDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request, unlike the other actions here; optPayload is the one field through which a
 * listener can recognise the attempt.
 */
export class PostMitteilungsVorlageAnlegenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageAnlegenActions =
  | PostMitteilungsVorlageAnlegenAction
  | PostMitteilungsVorlageAnlegenErfolgreichAction
  | PostMitteilungsVorlageAnlegenFehlerAction;
