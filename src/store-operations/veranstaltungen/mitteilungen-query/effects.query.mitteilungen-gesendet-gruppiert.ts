// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_GESENDET_GRUPPIERT,
  type GetMitteilungenGesendetGruppiertAction,
  GetMitteilungenGesendetGruppiertErfolgreichAction,
  GetMitteilungenGesendetGruppiertFehlerAction,
} from './actions.query.mitteilungen-gesendet-gruppiert';

/**
 * Connects the trigger action for sent, grouped Mitteilungen to the client call that reads them,
 * and turns the result into a success or failure action.
 */
@Injectable()
export class VeranstaltungenMitteilungenGesendetGruppiertEffects {
  /**
   * No dispatch option is set, so NgRx dispatches the actions this stream emits.
   */
  readonly MitteilungenGesendetGruppiert$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN_GESENDET_GRUPPIERT,
      MitteilungenQueryService,
      ({ veranstaltung_id, optPayload }: GetMitteilungenGesendetGruppiertAction) => ({
        request: (service) => service.getMitteilungenGesendetGruppiert(veranstaltung_id),
        // The id and optPayload are closed over from the triggering action, so overlapping
        // requests keep their own values.
        success: (payload) =>
          new GetMitteilungenGesendetGruppiertErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetMitteilungenGesendetGruppiertFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
