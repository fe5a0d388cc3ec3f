// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichKopfdatenRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for updating the Kopfdaten of a Bereich, using a BereichKopfdatenRequest of
 * its own rather than the BereichRequest of creating and removing. The start action brings the new
 * data; the success and failure actions return the same request with the result or the error. The
 * union at the end gathers these three for reducers.
 */
export const POST_BEREICH_KOPFDATEN_AKTUALISIEREN = '[DisplaysteuerungModul] PostBereichKopfdatenAktualisieren laden';
export const POST_BEREICH_KOPFDATEN_AKTUALISIEREN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichKopfdatenAktualisieren ausführen';
export const POST_BEREICH_KOPFDATEN_AKTUALISIEREN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichKopfdatenAktualisieren laden erfolgreich';
export const POST_BEREICH_KOPFDATEN_AKTUALISIEREN_FEHLER =
  '[DisplaysteuerungModul] PostBereichKopfdatenAktualisieren Ladefehler';
export const POST_BEREICH_KOPFDATEN_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichKopfdatenAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostBereichKopfdatenAktualisierenAction {
  readonly type = POST_BEREICH_KOPFDATEN_AKTUALISIEREN;

  constructor(
    readonly bereichKopfdatenRequest: BereichKopfdatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the start action except for the literal in type, which is what keeps
 * TypeScript from accepting one in place of the other.
 */
export class PostBereichKopfdatenAktualisierenAusfuehrenAction {
  readonly type = POST_BEREICH_KOPFDATEN_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly bereichKopfdatenRequest: BereichKopfdatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichKopfdatenAktualisierenErfolgreichAction {
  readonly type = POST_BEREICH_KOPFDATEN_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichKopfdatenRequest: BereichKopfdatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The rejected data stays available here, so a form can show it again beside the error.
 */
export class PostBereichKopfdatenAktualisierenFehlerAction {
  readonly type = POST_BEREICH_KOPFDATEN_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichKopfdatenRequest: BereichKopfdatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichKopfdatenAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_KOPFDATEN_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  /**
   * Takes optPayload as its sole argument, so a caller must not pass the request first as it does
   * for the sibling actions; being unknown, the parameter would accept it without a compile error.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichKopfdatenAktualisierenActions =
  | PostBereichKopfdatenAktualisierenAction
  | PostBereichKopfdatenAktualisierenErfolgreichAction
  | PostBereichKopfdatenAktualisierenFehlerAction;
