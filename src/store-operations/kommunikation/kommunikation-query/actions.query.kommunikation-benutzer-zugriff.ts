// Generated from api/kommunikation.yaml by "npm run generate".

import type { KommunikationBenutzerZugriff } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that takes no parameters. The load action starts it, and the
 * effect ends it with either the loaded KommunikationBenutzerZugriff or a RequestError. Because
 * there are no request arguments, optPayload is the one value that ties a result to the action
 * that caused it. The closing union covers loading, success and failure, but not the Ausfuehren
 * and NichtAusgefuehrt actions.
 */
export const GET_KOMMUNIKATION_BENUTZER_ZUGRIFF = '[KommunikationModul] GetKommunikationBenutzerZugriff laden';
export const GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_AUSFUEHREN =
  '[KommunikationModul] GetKommunikationBenutzerZugriff ausführen';
export const GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[KommunikationModul] GetKommunikationBenutzerZugriff laden erfolgreich';
export const GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_FEHLER =
  '[KommunikationModul] GetKommunikationBenutzerZugriff Ladefehler';
export const GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetKommunikationBenutzerZugriff nicht ausgeführt (evtl. Offline)';

export class GetKommunikationBenutzerZugriffAction {
  readonly type = GET_KOMMUNIKATION_BENUTZER_ZUGRIFF;

  /**
   * The default applies when the argument is omitted or undefined, so handlers can test for null.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationBenutzerZugriffAusfuehrenAction {
  readonly type = GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationBenutzerZugriffErfolgreichAction {
  readonly type = GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: KommunikationBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationBenutzerZugriffFehlerAction {
  readonly type = GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_FEHLER;

  /**
   * Shares the field name `payload` with the success action, so check `type` before reading it as
   * data or as an error.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_KOMMUNIKATION_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetKommunikationBenutzerZugriffActions =
  | GetKommunikationBenutzerZugriffAction
  | GetKommunikationBenutzerZugriffErfolgreichAction
  | GetKommunikationBenutzerZugriffFehlerAction;
