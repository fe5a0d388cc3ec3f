// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN,
  type GetVeranstaltungMitteilungsVorlagenAction,
  GetVeranstaltungMitteilungsVorlagenErfolgreichAction,
  GetVeranstaltungMitteilungsVorlagenFehlerAction,
} from './actions.query.veranstaltung-mitteilungs-vorlagen';

/**
 * Performs the read that GetVeranstaltungMitteilungsVorlagenAction asks for and reports its result
 * back to the store.
 */
@Injectable()
export class VeranstaltungenVeranstaltungMitteilungsVorlagenEffects {
  /**
   * The success and failure types differ from the trigger type, so dispatching an outcome does not
   * start this effect again.
   */
  readonly VeranstaltungMitteilungsVorlagen$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN,
      MitteilungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungMitteilungsVorlagenAction) => ({
        request: (service) => service.getVeranstaltungMitteilungsVorlagen(veranstaltung_id),
        // Repeats the id beside the list, since an empty list could not show which Veranstaltung
        // it belongs to.
        success: (payload) =>
          new GetVeranstaltungMitteilungsVorlagenErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Keeps the same argument order as the success action, with the error in the payload
        // position.
        failure: (error) => new GetVeranstaltungMitteilungsVorlagenFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
