// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { Benutzer } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading one Benutzer without a selection parameter. The
 * trigger action holds nothing but optPayload, which the success and failure actions hand on
 * beside the loaded user or the RequestError. The exported union covers those three and not the
 * Ausfuehren and NichtAusgefuehrt actions.
 */
export const GET_BENUTZER_INFO = '[BenutzerverwaltungModul] GetBenutzerInfo laden';
export const GET_BENUTZER_INFO_AUSFUEHREN = '[BenutzerverwaltungModul] GetBenutzerInfo ausführen';
export const GET_BENUTZER_INFO_ERFOLGREICH = '[BenutzerverwaltungModul] GetBenutzerInfo laden erfolgreich';
export const GET_BENUTZER_INFO_FEHLER = '[BenutzerverwaltungModul] GetBenutzerInfo Ladefehler';
export const GET_BENUTZER_INFO_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerInfo nicht ausgeführt (evtl. Offline)';

/**
 * new GetBenutzerInfoAction() has optPayload null, since the default applies to a missing or
 * undefined argument.
 */
export class GetBenutzerInfoAction {
  readonly type = GET_BENUTZER_INFO;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerInfoAusfuehrenAction {
  readonly type = GET_BENUTZER_INFO_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerInfoErfolgreichAction {
  readonly type = GET_BENUTZER_INFO_ERFOLGREICH;

  constructor(
    readonly payload: Benutzer,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The success class also has a payload, but of type Benutzer, so compare type before using it.
 */
export class GetBenutzerInfoFehlerAction {
  readonly type = GET_BENUTZER_INFO_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerInfoNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_INFO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerInfoActions =
  GetBenutzerInfoAction | GetBenutzerInfoErfolgreichAction | GetBenutzerInfoFehlerAction;
