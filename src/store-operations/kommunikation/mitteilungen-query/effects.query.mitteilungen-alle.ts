// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_ALLE,
  type GetMitteilungenAlleAction,
  GetMitteilungenAlleErfolgreichAction,
  GetMitteilungenAlleFehlerAction,
} from './actions.query.mitteilungen-alle';

@Injectable()
export class KommunikationMitteilungenAlleEffects {
  readonly MitteilungenAlle$ = createEffect(() =>
    storeOperation(GET_MITTEILUNGEN_ALLE, MitteilungenQueryService, ({ optPayload }: GetMitteilungenAlleAction) => ({
      request: (service) => service.getMitteilungenAlle(),
      success: (payload) => new GetMitteilungenAlleErfolgreichAction(payload, optPayload),
      failure: (error) => new GetMitteilungenAlleFehlerAction(error, optPayload),
    })),
  );
}
