// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN,
  type GetVeranstaltungBenutzerListeAdminAction,
  GetVeranstaltungBenutzerListeAdminErfolgreichAction,
  GetVeranstaltungBenutzerListeAdminFehlerAction,
} from './actions.query.veranstaltung-benutzer-liste-admin';

/**
 * Answers the GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN action with one service request and turns its
 * outcome into a success or failure action. The class has to be registered with NgRx effects,
 * otherwise nothing subscribes to the field.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBenutzerListeAdminEffects {
  readonly VeranstaltungBenutzerListeAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungBenutzerListeAdminAction) => ({
        request: (service) => service.getVeranstaltungBenutzerListeAdmin(veranstaltung_id),
        // The result carries veranstaltung_id again, so a reducer can tell which event the list
        // belongs to without having kept the request.
        success: (payload) =>
          new GetVeranstaltungBenutzerListeAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungBenutzerListeAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
