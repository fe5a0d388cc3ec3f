// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerSichtbarkeitRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for posting a BenutzerSichtbarkeitRequest about trouble tickets
 * as an admin operation. The trigger action carries the request, and the success and failure
 * actions carry it again beside the outcome, so a reducer can tell which request an outcome
 * belongs to. The exported union covers trigger, success and failure; the Ausfuehren and
 * NichtAusgefuehrt classes stand outside it.
 */
export const POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN =
  '[BenutzerverwaltungModul] PostBenutzerTroubleTicketsSichtbarkeitAdmin laden';
export const POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostBenutzerTroubleTicketsSichtbarkeitAdmin ausführen';
export const POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostBenutzerTroubleTicketsSichtbarkeitAdmin laden erfolgreich';
export const POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_FEHLER =
  '[BenutzerverwaltungModul] PostBenutzerTroubleTicketsSichtbarkeitAdmin Ladefehler';
export const POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostBenutzerTroubleTicketsSichtbarkeitAdmin nicht ausgeführt (evtl. Offline)';

/**
 * The readonly type field keeps the literal type of its constant, so a switch on action.type
 * narrows the union to one class.
 */
export class PostBenutzerTroubleTicketsSichtbarkeitAdminAction {
  readonly type = POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN;

  constructor(
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerTroubleTicketsSichtbarkeitAdminAusfuehrenAction {
  readonly type = POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_AUSFUEHREN;

  constructor(
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown here, so a reader has to narrow or cast it before use, whereas the request
 * beside it stays typed.
 */
export class PostBenutzerTroubleTicketsSichtbarkeitAdminErfolgreichAction {
  readonly type = POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerTroubleTicketsSichtbarkeitAdminFehlerAction {
  readonly type = POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no request, so a dispatcher that wants to say which call was not run has to put that into
 * optPayload.
 */
export class PostBenutzerTroubleTicketsSichtbarkeitAdminNichtAusgefuehrtAction {
  readonly type = POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBenutzerTroubleTicketsSichtbarkeitAdminActions =
  | PostBenutzerTroubleTicketsSichtbarkeitAdminAction
  | PostBenutzerTroubleTicketsSichtbarkeitAdminErfolgreichAction
  | PostBenutzerTroubleTicketsSichtbarkeitAdminFehlerAction;
