// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNG_LOESCHEN,
  type PostMitteilungLoeschenAction,
  PostMitteilungLoeschenErfolgreichAction,
  PostMitteilungLoeschenFehlerAction,
} from './actions.command.mitteilung-loeschen';

@Injectable()
export class KommunikationMitteilungLoeschenEffects {
  readonly MitteilungLoeschen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNG_LOESCHEN,
      MitteilungenCommandService,
      ({ mitteilungLoeschenRequest, optPayload }: PostMitteilungLoeschenAction) => ({
        request: (service) => service.postMitteilungLoeschen(mitteilungLoeschenRequest),
        success: (payload) =>
          new PostMitteilungLoeschenErfolgreichAction(payload, mitteilungLoeschenRequest, optPayload),
        failure: (error) => new PostMitteilungLoeschenFehlerAction(error, mitteilungLoeschenRequest, optPayload),
      }),
    ),
  );
}
