// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_BENUTZER_ZUM_DIENST_EINTEILEN,
  type PostBenutzerZumDienstEinteilenAction,
  PostBenutzerZumDienstEinteilenErfolgreichAction,
  PostBenutzerZumDienstEinteilenFehlerAction,
} from './actions.command.benutzer-zum-dienst-einteilen';

/**
 * Posts a single assignment when its trigger action arrives and feeds the result back into the
 * store as a success or failure action.
 */
@Injectable()
export class VeranstaltungenBenutzerZumDienstEinteilenEffects {
  /**
   * Both outcome types are distinct from the trigger type, so the dispatched result cannot set off
   * a second post through this effect.
   */
  readonly BenutzerZumDienstEinteilen$ = createEffect(() =>
    storeOperation(
      POST_BENUTZER_ZUM_DIENST_EINTEILEN,
      RollenCommandService,
      ({ benutzerZumDienstEinteilenRequest, optPayload }: PostBenutzerZumDienstEinteilenAction) => ({
        // optPayload is not sent to the client; it just accompanies the operation inside the
        // store.
        request: (service) => service.postBenutzerZumDienstEinteilen(benutzerZumDienstEinteilenRequest),
        success: (payload) =>
          new PostBenutzerZumDienstEinteilenErfolgreichAction(payload, benutzerZumDienstEinteilenRequest, optPayload),
        // Passes the request along with the error, which lets a reducer undo or mark exactly the
        // assignment that failed.
        failure: (error) =>
          new PostBenutzerZumDienstEinteilenFehlerAction(error, benutzerZumDienstEinteilenRequest, optPayload),
      }),
    ),
  );
}
