// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageRolleMultiRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for removing Empfänger-Rollen from a Mitteilungsvorlage. A start action
 * brings the request into the store, and a success or failure action closes the operation with the
 * same request attached. The matching effect listens for the first of these type strings, and
 * reducers work with the union at the end, which leaves out the AUSFUEHREN and NICHT_AUSGEFUEHRT
 * variants.
 */
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenEntfernen laden';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenEntfernen ausführen';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenEntfernen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenEntfernen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenEntfernen nicht ausgeführt (evtl. Offline)';

export class PostMitteilungsVorlageEmpfaengerRollenEntfernenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN;

  /**
   * Leaving out optPayload, or passing undefined, stores null, so listeners can test for null when
   * no extra data was given.
   */
  constructor(
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its fields equal those of the start action, so the type literal is all that stops TypeScript
 * from accepting one in place of the other.
 */
export class PostMitteilungsVorlageEmpfaengerRollenEntfernenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEmpfaengerRollenEntfernenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_ERFOLGREICH;

  /**
   * The request is repeated because the unknown payload gives a reducer no typed hint about which
   * Vorlage or Rollen were meant.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEmpfaengerRollenEntfernenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without the request in it, this action cannot be used to repeat the attempt unless the sender
 * put the needed data into optPayload.
 */
export class PostMitteilungsVorlageEmpfaengerRollenEntfernenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageEmpfaengerRollenEntfernenActions =
  | PostMitteilungsVorlageEmpfaengerRollenEntfernenAction
  | PostMitteilungsVorlageEmpfaengerRollenEntfernenErfolgreichAction
  | PostMitteilungsVorlageEmpfaengerRollenEntfernenFehlerAction;
