// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerEinstellungenAdminQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_EINSTELLUNGEN_ADMIN,
  type GetBenutzerEinstellungenAdminAction,
  GetBenutzerEinstellungenAdminErfolgreichAction,
  GetBenutzerEinstellungenAdminFehlerAction,
} from './actions.query.benutzer-einstellungen-admin';

/**
 * Runs the settings query for the user named in the trigger action and wraps the answer in a
 * success or failure action. The benutzer_id is used twice: as the argument of the service call
 * and as the key carried on by both result actions.
 */
@Injectable()
export class BenutzerverwaltungBenutzerEinstellungenAdminEffects {
  readonly BenutzerEinstellungenAdmin$ = createEffect(() =>
    storeOperation(
      GET_BENUTZER_EINSTELLUNGEN_ADMIN,
      BenutzerEinstellungenAdminQueryService,
      ({ benutzer_id, optPayload }: GetBenutzerEinstellungenAdminAction) => ({
        request: (service) => service.getBenutzerEinstellungenAdmin(benutzer_id),
        success: (payload) => new GetBenutzerEinstellungenAdminErfolgreichAction(payload, benutzer_id, optPayload),
        // Keeps benutzer_id beside the error, so a reducer can mark the failure for that user
        // alone.
        failure: (error) => new GetBenutzerEinstellungenAdminFehlerAction(error, benutzer_id, optPayload),
      }),
    ),
  );
}
