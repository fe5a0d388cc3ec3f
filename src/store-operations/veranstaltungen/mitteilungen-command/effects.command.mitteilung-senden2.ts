// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNG_SENDEN2,
  type PostMitteilungSenden2Action,
  PostMitteilungSenden2ErfolgreichAction,
  PostMitteilungSenden2FehlerAction,
} from './actions.command.mitteilung-senden2';

/**
 * Posts the message request from the triggering action and turns the service's answer into a
 * success or failure action. The request and optPayload pass through unmodified, which lets the
 * sender recognise its own message in the result.
 */
@Injectable()
export class VeranstaltungenMitteilungSenden2Effects {
  readonly MitteilungSenden2$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNG_SENDEN2,
      MitteilungenCommandService,
      ({ mitteilungenSendenRequest2, optPayload }: PostMitteilungSenden2Action) => ({
        request: (service) => service.postMitteilungSenden2(mitteilungenSendenRequest2),
        // The constructor takes response, request and optPayload in this order; the failure case
        // below differs in the first argument alone.
        success: (payload) =>
          new PostMitteilungSenden2ErfolgreichAction(payload, mitteilungenSendenRequest2, optPayload),
        failure: (error) => new PostMitteilungSenden2FehlerAction(error, mitteilungenSendenRequest2, optPayload),
      }),
    ),
  );
}
