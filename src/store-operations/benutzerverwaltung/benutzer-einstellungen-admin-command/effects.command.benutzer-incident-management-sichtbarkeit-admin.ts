// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerEinstellungenAdminCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN,
  type PostBenutzerIncidentManagementSichtbarkeitAdminAction,
  PostBenutzerIncidentManagementSichtbarkeitAdminErfolgreichAction,
  PostBenutzerIncidentManagementSichtbarkeitAdminFehlerAction,
} from './actions.command.benutzer-incident-management-sichtbarkeit-admin';

/**
 * Connects the incident management visibility action to its POST on
 * BenutzerEinstellungenAdminCommandService. The mapper takes the request and optPayload out of the
 * trigger action and returns one callback for the call and one for each outcome, which
 * storeOperation receives together with the action type and the service class.
 */
@Injectable()
export class BenutzerverwaltungBenutzerIncidentManagementSichtbarkeitAdminEffects {
  /**
   * createEffect dispatches what its stream emits by default, so result actions emitted here reach
   * the store without further code.
   */
  readonly BenutzerIncidentManagementSichtbarkeitAdmin$ = createEffect(() =>
    storeOperation(
      POST_BENUTZER_INCIDENT_MANAGEMENT_SICHTBARKEIT_ADMIN,
      BenutzerEinstellungenAdminCommandService,
      ({ benutzerSichtbarkeitRequest, optPayload }: PostBenutzerIncidentManagementSichtbarkeitAdminAction) => ({
        request: (service) => service.postBenutzerIncidentManagementSichtbarkeitAdmin(benutzerSichtbarkeitRequest),
        success: (payload) =>
          new PostBenutzerIncidentManagementSichtbarkeitAdminErfolgreichAction(
            payload,
            benutzerSichtbarkeitRequest,
            optPayload,
          ),
        // Repeats the request and optPayload from the trigger, so a failed call can still be
        // matched to its cause.
        failure: (error) =>
          new PostBenutzerIncidentManagementSichtbarkeitAdminFehlerAction(
            error,
            benutzerSichtbarkeitRequest,
            optPayload,
          ),
      }),
    ),
  );
}
