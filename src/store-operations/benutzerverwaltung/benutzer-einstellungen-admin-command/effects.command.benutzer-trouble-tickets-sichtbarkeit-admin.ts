// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerEinstellungenAdminCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN,
  type PostBenutzerTroubleTicketsSichtbarkeitAdminAction,
  PostBenutzerTroubleTicketsSichtbarkeitAdminErfolgreichAction,
  PostBenutzerTroubleTicketsSichtbarkeitAdminFehlerAction,
} from './actions.command.benutzer-trouble-tickets-sichtbarkeit-admin';

/**
 * Connects the trouble tickets visibility action to its POST on
 * BenutzerEinstellungenAdminCommandService. One trigger action supplies the request for the call,
 * and the same request object then travels on in the success or failure action along with
 * optPayload.
 */
@Injectable()
export class BenutzerverwaltungBenutzerTroubleTicketsSichtbarkeitAdminEffects {
  /**
   * The action type and the type annotation on the mapper's parameter must name the same action,
   * because the destructuring relies on that action's fields.
   */
  readonly BenutzerTroubleTicketsSichtbarkeitAdmin$ = createEffect(() =>
    storeOperation(
      POST_BENUTZER_TROUBLE_TICKETS_SICHTBARKEIT_ADMIN,
      BenutzerEinstellungenAdminCommandService,
      ({ benutzerSichtbarkeitRequest, optPayload }: PostBenutzerTroubleTicketsSichtbarkeitAdminAction) => ({
        request: (service) => service.postBenutzerTroubleTicketsSichtbarkeitAdmin(benutzerSichtbarkeitRequest),
        // The response goes in first as payload; the other two arguments come unchanged from the
        // trigger action.
        success: (payload) =>
          new PostBenutzerTroubleTicketsSichtbarkeitAdminErfolgreichAction(
            payload,
            benutzerSichtbarkeitRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostBenutzerTroubleTicketsSichtbarkeitAdminFehlerAction(error, benutzerSichtbarkeitRequest, optPayload),
      }),
    ),
  );
}
