// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_GRUPPIERT,
  type GetMitteilungenGruppiertAction,
  GetMitteilungenGruppiertErfolgreichAction,
  GetMitteilungenGruppiertFehlerAction,
} from './actions.query.mitteilungen-gruppiert';

/**
 * Binds the trigger for grouped Mitteilungen to its client call and wraps the answer or the error
 * in a follow-up action for the store.
 */
@Injectable()
export class VeranstaltungenMitteilungenGruppiertEffects {
  /**
   * NgRx finds this effect as a property of the class instance once the class is registered.
   */
  readonly MitteilungenGruppiert$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN_GRUPPIERT,
      MitteilungenQueryService,
      ({ veranstaltung_id, optPayload }: GetMitteilungenGruppiertAction) => ({
        request: (service) => service.getMitteilungenGruppiert(veranstaltung_id),
        // The response comes first, followed by the id that was asked for, so a reducer can file
        // it under that id.
        success: (payload) => new GetMitteilungenGruppiertErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetMitteilungenGruppiertFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
