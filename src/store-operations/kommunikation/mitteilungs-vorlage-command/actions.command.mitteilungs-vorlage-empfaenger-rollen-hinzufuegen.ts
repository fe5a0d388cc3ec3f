// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageRolleMultiRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for adding Empfänger-Rollen to a Mitteilungsvorlage. The start action holds
 * a request that may name several Rollen, and the effect for this operation copies that request
 * and optPayload into the success or failure action. Reducers see the start and both outcomes
 * through the union at the end; the other two actions have their own types outside it.
 */
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenHinzufuegen laden';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenHinzufuegen ausführen';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenHinzufuegen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenHinzufuegen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageEmpfaengerRollenHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Uses the same request type as the removal action. A mix-up of the two classes would still
 * compile at the place where the action is created, so check the class name there.
 */
export class PostMitteilungsVorlageEmpfaengerRollenHinzufuegenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN;

  constructor(
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEmpfaengerRollenHinzufuegenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEmpfaengerRollenHinzufuegenErfolgreichAction {
  /**
   * Switching on this value narrows the union to the success class, which leaves payload as
   * unknown; the failure value narrows it to RequestError.
   */
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageEmpfaengerRollenHinzufuegenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_FEHLER;

  /**
   * The effect passes error, request and optPayload in this order, so a change to the parameters
   * must be made there too.
   */
  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageRolleMultiRequest: MitteilungsVorlageRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer that must react to an attempt that was not carried out
 * has to add this class to its own action type.
 */
export class PostMitteilungsVorlageEmpfaengerRollenHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageEmpfaengerRollenHinzufuegenActions =
  | PostMitteilungsVorlageEmpfaengerRollenHinzufuegenAction
  | PostMitteilungsVorlageEmpfaengerRollenHinzufuegenErfolgreichAction
  | PostMitteilungsVorlageEmpfaengerRollenHinzufuegenFehlerAction;
