// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlageTypMultiRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for adding Veranstaltungstypen to a Mitteilungsvorlage. One request object
 * travels from the start action to the success or failure action, together with an optional value
 * that the sender may attach for its own use. The union at the end covers these three stages and
 * is discriminated by type, so a reducer gets the correct payload type in each branch.
 */
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenHinzufuegen laden';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_AUSFUEHREN =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenHinzufuegen ausführen';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_ERFOLGREICH =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenHinzufuegen laden erfolgreich';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_FEHLER =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenHinzufuegen Ladefehler';
export const POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungsVorlageVeranstaltungsTypenHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Being readonly, the fields cannot be reassigned through this type, but the request object itself
 * is held by reference and its contents are not frozen here.
 */
export class PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN;

  constructor(
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the fields of the start action under another type. A new field needed in both has to be
 * added to both, as they share no base class.
 */
export class PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAusfuehrenAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenErfolgreichAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_ERFOLGREICH;

  /**
   * payload comes before the request here, while the start action begins with the request, so
   * arguments cannot be copied over one to one.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenFehlerAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilungsVorlageTypMultiRequest: MitteilungsVorlageTypMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer switch over the union below counts as complete without a case for this type.
 */
export class PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenActions =
  | PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAction
  | PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenErfolgreichAction
  | PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenFehlerAction;
