// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_GRUPPIERT,
  type GetMitteilungenGruppiertAction,
  GetMitteilungenGruppiertErfolgreichAction,
  GetMitteilungenGruppiertFehlerAction,
} from './actions.query.mitteilungen-gruppiert';

/**
 * Runs the query behind GET_MITTEILUNGEN_GRUPPIERT and reports back through the store with a
 * success or failure action. The three callbacks close over the fields of one triggering action,
 * so overlapping queries keep their own korrelation_id and optPayload.
 */
@Injectable()
export class KommunikationMitteilungenGruppiertEffects {
  readonly MitteilungenGruppiert$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN_GRUPPIERT,
      MitteilungenQueryService,
      ({ korrelation_id, optPayload }: GetMitteilungenGruppiertAction) => ({
        request: (service) => service.getMitteilungenGruppiert(korrelation_id),
        success: (payload) => new GetMitteilungenGruppiertErfolgreichAction(payload, korrelation_id, optPayload),
        // The error sits where the payload sits on success; the two arguments after it are the
        // same.
        failure: (error) => new GetMitteilungenGruppiertFehlerAction(error, korrelation_id, optPayload),
      }),
    ),
  );
}
