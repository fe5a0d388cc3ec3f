// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN,
  type PostVeranstaltungKopfdatenAktualisierenAction,
  PostVeranstaltungKopfdatenAktualisierenErfolgreichAction,
  PostVeranstaltungKopfdatenAktualisierenFehlerAction,
} from './actions.command.veranstaltung-kopfdaten-aktualisieren';

/**
 * Maps the Kopfdaten trigger to one service call and to the action that reports its outcome. The
 * request object is the link between the steps: it is sent to the service and then attached to the
 * result, next to the response or error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungKopfdatenAktualisierenEffects {
  /**
   * The type constant and the annotated action class below must belong together, since the mapper
   * reads its fields from whatever action the constant selects.
   */
  readonly VeranstaltungKopfdatenAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN,
      AdminCommandService,
      ({ veranstaltungKopfdatenAktualisierenRequest, optPayload }: PostVeranstaltungKopfdatenAktualisierenAction) => ({
        request: (service) =>
          service.postVeranstaltungKopfdatenAktualisieren(veranstaltungKopfdatenAktualisierenRequest),
        success: (payload) =>
          new PostVeranstaltungKopfdatenAktualisierenErfolgreichAction(
            payload,
            veranstaltungKopfdatenAktualisierenRequest,
            optPayload,
          ),
        // The new values that were sent stay available to error handlers through this action.
        failure: (error) =>
          new PostVeranstaltungKopfdatenAktualisierenFehlerAction(
            error,
            veranstaltungKopfdatenAktualisierenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
