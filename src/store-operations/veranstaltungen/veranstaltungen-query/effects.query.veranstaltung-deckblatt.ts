// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DECKBLATT,
  type GetVeranstaltungDeckblattAction,
  GetVeranstaltungDeckblattErfolgreichAction,
  GetVeranstaltungDeckblattFehlerAction,
} from './actions.query.veranstaltung-deckblatt';

/**
 * Loads the Deckblatt of a Veranstaltung when its load action arrives, and reports the result as
 * another action that goes back to the store.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDeckblattEffects {
  /**
   * createEffect dispatches what the stream emits unless told otherwise, so success and failure
   * must return actions of a different type than the trigger, or the effect would start itself
   * again.
   */
  readonly VeranstaltungDeckblatt$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DECKBLATT,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDeckblattAction) => ({
        request: (service) => service.getVeranstaltungDeckblatt(veranstaltung_id),
        success: (payload) => new GetVeranstaltungDeckblattErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDeckblattFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
