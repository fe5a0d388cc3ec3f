// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungBerechtigung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes the loading of the permissions for one Veranstaltung as store actions. The load and
 * execute actions carry the id to query, and the success and failure actions repeat it next to
 * their payload, so a result can be filed under the right id. Each class fixes its type to one of
 * the constants, which lets a reducer switch on type and have TypeScript narrow the union at the
 * end.
 */
export const GET_VERANSTALTUNG_BERECHTIGUNG = '[VeranstaltungenModul] GetVeranstaltungBerechtigung laden';
export const GET_VERANSTALTUNG_BERECHTIGUNG_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigung ausführen';
export const GET_VERANSTALTUNG_BERECHTIGUNG_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigung laden erfolgreich';
export const GET_VERANSTALTUNG_BERECHTIGUNG_FEHLER = '[VeranstaltungenModul] GetVeranstaltungBerechtigung Ladefehler';
export const GET_VERANSTALTUNG_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungBerechtigungAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNG;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the load action but its own type, so code listening for the load action
 * does not react to it.
 */
export class GetVeranstaltungBerechtigungAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload precedes the id, unlike in the load action, where the id is the first argument.
 */
export class GetVeranstaltungBerechtigungErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungBerechtigung,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBerechtigungFehlerAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops the veranstaltung_id; a listener that needs it has to find it in optPayload.
 */
export class GetVeranstaltungBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungBerechtigungActions =
  | GetVeranstaltungBerechtigungAction
  | GetVeranstaltungBerechtigungErfolgreichAction
  | GetVeranstaltungBerechtigungFehlerAction;
