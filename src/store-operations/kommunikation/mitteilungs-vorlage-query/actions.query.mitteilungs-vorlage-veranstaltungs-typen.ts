// Generated from api/kommunikation.yaml by "npm run generate".

import type { VeranstaltungsTyp } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the VeranstaltungsTyp list, an operation without parameters. The
 * start action holds just optPayload, and the Erfolgreich and Fehler actions add a payload in
 * front of it. As no key travels with them, two loads that overlap can be told apart by optPayload
 * alone. The Ausfuehren and NichtAusgefuehrt classes are declared with the others but are not
 * members of the union at the end.
 */
export const GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN =
  '[KommunikationModul] GetMitteilungsVorlageVeranstaltungsTypen laden';
export const GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_AUSFUEHREN =
  '[KommunikationModul] GetMitteilungsVorlageVeranstaltungsTypen ausführen';
export const GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ERFOLGREICH =
  '[KommunikationModul] GetMitteilungsVorlageVeranstaltungsTypen laden erfolgreich';
export const GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_FEHLER =
  '[KommunikationModul] GetMitteilungsVorlageVeranstaltungsTypen Ladefehler';
export const GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungsVorlageVeranstaltungsTypen nicht ausgeführt (evtl. Offline)';

export class GetMitteilungsVorlageVeranstaltungsTypenAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN;

  /**
   * A missing or undefined argument becomes null, so readers of optPayload can test for null in
   * the default case.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungsVorlageVeranstaltungsTypenAusfuehrenAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungsVorlageVeranstaltungsTypenErfolgreichAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ERFOLGREICH;

  /**
   * An empty array is a valid payload by type and differs from a failure, which has its own class.
   */
  constructor(
    readonly payload: VeranstaltungsTyp[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageVeranstaltungsTypenFehlerAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungsVorlageVeranstaltungsTypenNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungsVorlageVeranstaltungsTypenActions =
  | GetMitteilungsVorlageVeranstaltungsTypenAction
  | GetMitteilungsVorlageVeranstaltungsTypenErfolgreichAction
  | GetMitteilungsVorlageVeranstaltungsTypenFehlerAction;
