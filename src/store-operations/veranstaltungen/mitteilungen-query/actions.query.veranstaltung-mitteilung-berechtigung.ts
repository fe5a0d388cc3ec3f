// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungMitteilungBerechtigung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for querying the Mitteilung permission of a veranstaltung_id. The start
 * action carries the id, and the result is either one VeranstaltungMitteilungBerechtigung object
 * or a RequestError, again with id and optPayload. The reducer union holds these three; the
 * executing and not-executed actions stand beside it and need handling elsewhere if they matter.
 */
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigung laden';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigung ausführen';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigung laden erfolgreich';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigung Ladefehler';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungMitteilungBerechtigungAction {
  /**
   * Assigning the constant keeps its literal type, so a check on type narrows the union and gives
   * payload its proper type.
   */
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Equal in fields to the start action, so a handler must go by type and not by shape.
 */
export class GetVeranstaltungMitteilungBerechtigungAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungMitteilungBerechtigungErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ERFOLGREICH;

  /**
   * A single object and not an array; the permission applies to the veranstaltung_id passed along
   * with it.
   */
  constructor(
    readonly payload: VeranstaltungMitteilungBerechtigung,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungMitteilungBerechtigungFehlerAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_FEHLER;

  /**
   * Says that the query failed, which is different from a permission being denied; payload here
   * describes the error and contains no permission.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungMitteilungBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  /**
   * Gives neither a permission nor an error, so a state that waits for a result is not resolved by
   * the actions in the union in this case.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungMitteilungBerechtigungActions =
  | GetVeranstaltungMitteilungBerechtigungAction
  | GetVeranstaltungMitteilungBerechtigungErfolgreichAction
  | GetVeranstaltungMitteilungBerechtigungFehlerAction;
