// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerEinstellungen } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading the BenutzerEinstellungen of one user, chosen by
 * benutzer_id. The id travels from the trigger action into the success and failure actions, so a
 * reducer can file the result or the error under the right user. Trigger, success and failure form
 * the exported union; the Ausfuehren and NichtAusgefuehrt actions are not part of it.
 */
export const GET_BENUTZER_EINSTELLUNGEN_ADMIN = '[BenutzerverwaltungModul] GetBenutzerEinstellungenAdmin laden';
export const GET_BENUTZER_EINSTELLUNGEN_ADMIN_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetBenutzerEinstellungenAdmin ausführen';
export const GET_BENUTZER_EINSTELLUNGEN_ADMIN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetBenutzerEinstellungenAdmin laden erfolgreich';
export const GET_BENUTZER_EINSTELLUNGEN_ADMIN_FEHLER =
  '[BenutzerverwaltungModul] GetBenutzerEinstellungenAdmin Ladefehler';
export const GET_BENUTZER_EINSTELLUNGEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerEinstellungenAdmin nicht ausgeführt (evtl. Offline)';

export class GetBenutzerEinstellungenAdminAction {
  readonly type = GET_BENUTZER_EINSTELLUNGEN_ADMIN;

  constructor(
    readonly benutzer_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerEinstellungenAdminAusfuehrenAction {
  readonly type = GET_BENUTZER_EINSTELLUNGEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly benutzer_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload and benutzer_id are separate fields, so the user can be identified without relying on
 * the contents of the loaded settings.
 */
export class GetBenutzerEinstellungenAdminErfolgreichAction {
  readonly type = GET_BENUTZER_EINSTELLUNGEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerEinstellungen,
    readonly benutzer_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a RequestError here but BenutzerEinstellungen in the success class, so check type
 * before reading it.
 */
export class GetBenutzerEinstellungenAdminFehlerAction {
  readonly type = GET_BENUTZER_EINSTELLUNGEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzer_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks benutzer_id, so the user concerned is known here only if the dispatcher puts it into
 * optPayload.
 */
export class GetBenutzerEinstellungenAdminNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_EINSTELLUNGEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerEinstellungenAdminActions =
  | GetBenutzerEinstellungenAdminAction
  | GetBenutzerEinstellungenAdminErfolgreichAction
  | GetBenutzerEinstellungenAdminFehlerAction;
