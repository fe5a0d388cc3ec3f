// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for the ALT variant of the query for the Mitteilung permission of one
 * Veranstaltung. The ALT suffix appears in the constants, in their texts and in the class names,
 * and it has to stay in the texts to keep these actions apart from any whose text lacks it. Start,
 * success and failure share the veranstaltung_id and make up the union for reducers.
 */
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigungALT laden';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigungALT ausführen';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigungALT laden erfolgreich';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigungALT Ladefehler';
export const GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungBerechtigungALT nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungMitteilungBerechtigungALTAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lies outside the reducer union, so a switch over that union can't name this type as a case
 * without a type error.
 */
export class GetVeranstaltungMitteilungBerechtigungALTAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so the compiler forces a reader to check or cast it before using any
 * field; nothing here promises a boolean or an object.
 */
export class GetVeranstaltungMitteilungBerechtigungALTErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success payload, this one is typed, so its fields can be read once type has been
 * narrowed.
 */
export class GetVeranstaltungMitteilungBerechtigungALTFehlerAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungMitteilungBerechtigungALTNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungMitteilungBerechtigungALTActions =
  | GetVeranstaltungMitteilungBerechtigungALTAction
  | GetVeranstaltungMitteilungBerechtigungALTErfolgreichAction
  | GetVeranstaltungMitteilungBerechtigungALTFehlerAction;
