// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_KOMMUNIKATION_BENUTZER_ZUGRIFF,
  type GetKommunikationBenutzerZugriffAction,
  GetKommunikationBenutzerZugriffErfolgreichAction,
  GetKommunikationBenutzerZugriffFehlerAction,
} from './actions.query.kommunikation-benutzer-zugriff';

/**
 * Runs the query behind GET_KOMMUNIKATION_BENUTZER_ZUGRIFF and hands its outcome to the store as a
 * success or failure action.
 */
@Injectable()
export class KommunikationKommunikationBenutzerZugriffEffects {
  readonly KommunikationBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_KOMMUNIKATION_BENUTZER_ZUGRIFF,
      KommunikationQueryService,
      ({ optPayload }: GetKommunikationBenutzerZugriffAction) => ({
        // The call takes no arguments because the load action holds nothing but optPayload, which
        // is not part of the request.
        request: (service) => service.getKommunikationBenutzerZugriff(),
        success: (payload) => new GetKommunikationBenutzerZugriffErfolgreichAction(payload, optPayload),
        // Passing optPayload on matters here, since no other field links the error to its load
        // action.
        failure: (error) => new GetKommunikationBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
