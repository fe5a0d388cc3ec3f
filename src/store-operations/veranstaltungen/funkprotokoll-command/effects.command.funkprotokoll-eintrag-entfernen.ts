// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN,
  type PostFunkprotokollEintragEntfernenAction,
  PostFunkprotokollEintragEntfernenErfolgreichAction,
  PostFunkprotokollEintragEntfernenFehlerAction,
} from './actions.command.funkprotokoll-eintrag-entfernen';

@Injectable()
export class VeranstaltungenFunkprotokollEintragEntfernenEffects {
  readonly FunkprotokollEintragEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN,
      FunkprotokollCommandService,
      ({ funkprotokollEintragRequest, optPayload }: PostFunkprotokollEintragEntfernenAction) => ({
        request: (service) => service.postFunkprotokollEintragEntfernen(funkprotokollEintragRequest),
        // The closure holds the request of its own trigger, so overlapping removals do not mix up
        // their results.
        success: (payload) =>
          new PostFunkprotokollEintragEntfernenErfolgreichAction(payload, funkprotokollEintragRequest, optPayload),
        failure: (error) =>
          new PostFunkprotokollEintragEntfernenFehlerAction(error, funkprotokollEintragRequest, optPayload),
      }),
    ),
  );
}
