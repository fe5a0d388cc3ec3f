// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerSichtbarkeitRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Store actions for posting a BenutzerSichtbarkeitRequest from the admin side of incident
 * management. The request object is a required part of the starting action and also of the success
 * and failure actions, so a reducer can tell which change an outcome refers to. Each class fixes
 * type to its own constant, which makes the closing union distinguishable by that field alone.
 */
export const POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN =
  '[BenutzerverwaltungModul] PostBenutzerIncidentManagementSichtbarkeitAdmin laden';
export const POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostBenutzerIncidentManagementSichtbarkeitAdmin ausführen';
export const POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostBenutzerIncidentManagementSichtbarkeitAdmin laden erfolgreich';
export const POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_FEHLER =
  '[BenutzerverwaltungModul] PostBenutzerIncidentManagementSichtbarkeitAdmin Ladefehler';
export const POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostBenutzerIncidentManagementSichtbarkeitAdmin nicht ausgeführt (evtl. Offline)';

export class PostBenutzerIncidentManagementSichtbarkeitAdminAction {
  readonly type = POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN;

  /**
   * The request must be given, while optPayload is free context for the sender and defaults to
   * null.
   */
  constructor(
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the starting action but a different type, and is not in the union.
 */
export class PostBenutzerIncidentManagementSichtbarkeitAdminAusfuehrenAction {
  readonly type = POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_AUSFUEHREN;

  constructor(
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerIncidentManagementSichtbarkeitAdminErfolgreichAction {
  readonly type = POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_ERFOLGREICH;

  /**
   * The server's answer comes first and is unknown; the submitted values are found in
   * benutzerSichtbarkeitRequest.
   */
  constructor(
    readonly payload: unknown,
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerIncidentManagementSichtbarkeitAdminFehlerAction {
  readonly type = POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_FEHLER;

  /**
   * Takes its arguments in the same order as the success action, with a RequestError in place of
   * the answer.
   */
  constructor(
    readonly payload: RequestError,
    readonly benutzerSichtbarkeitRequest: BenutzerSichtbarkeitRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Records neither the request nor an error, so a listener that has to name the affected change
 * depends on optPayload.
 */
export class PostBenutzerIncidentManagementSichtbarkeitAdminNichtAusgefuehrtAction {
  readonly type = POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBenutzerIncidentManagementSichtbarkeitAdminActions =
  | PostBenutzerIncidentManagementSichtbarkeitAdminAction
  | PostBenutzerIncidentManagementSichtbarkeitAdminErfolgreichAction
  | PostBenutzerIncidentManagementSichtbarkeitAdminFehlerAction;
