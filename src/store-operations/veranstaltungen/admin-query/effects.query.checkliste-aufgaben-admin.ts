// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_AUFGABEN_ADMIN,
  type GetChecklisteAufgabenAdminAction,
  GetChecklisteAufgabenAdminErfolgreichAction,
  GetChecklisteAufgabenAdminFehlerAction,
} from './actions.query.checkliste-aufgaben-admin';

/**
 * Loads the Aufgaben of one Checkliste when the matching action arrives and answers with a success
 * or failure action. The mapping function takes checkliste_id and optPayload from the action, so
 * both outcomes refer to the same request.
 */
@Injectable()
export class VeranstaltungenChecklisteAufgabenAdminEffects {
  /**
   * createEffect is used with its default settings, so NgRx dispatches the actions this stream
   * emits to the store.
   */
  readonly ChecklisteAufgabenAdmin$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_AUFGABEN_ADMIN,
      AdminQueryService,
      ({ checkliste_id, optPayload }: GetChecklisteAufgabenAdminAction) => ({
        request: (service) => service.getChecklisteAufgabenAdmin(checkliste_id),
        success: (payload) => new GetChecklisteAufgabenAdminErfolgreichAction(payload, checkliste_id, optPayload),
        failure: (error) => new GetChecklisteAufgabenAdminFehlerAction(error, checkliste_id, optPayload),
      }),
    ),
  );
}
