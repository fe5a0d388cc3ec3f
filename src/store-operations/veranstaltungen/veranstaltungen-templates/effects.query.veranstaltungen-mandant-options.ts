// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_MANDANT_OPTIONS,
  type GetVeranstaltungenMandantOptionsAction,
  GetVeranstaltungenMandantOptionsErfolgreichAction,
  GetVeranstaltungenMandantOptionsFehlerAction,
} from './actions.query.veranstaltungen-mandant-options';

/**
 * Fetches the Mandant options on request. The action carries no Mandant into the call, so this
 * code offers no way to choose one by argument.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenMandantOptionsEffects {
  readonly VeranstaltungenMandantOptions$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_MANDANT_OPTIONS,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungenMandantOptionsAction) => ({
        // Any selection has to come from elsewhere than these arguments.
        request: (service) => service.getVeranstaltungenMandantOptions(),
        success: (payload) => new GetVeranstaltungenMandantOptionsErfolgreichAction(payload, optPayload),
        // Reports the failure as an action of its own, so a handler can tell it from an answer
        // without options.
        failure: (error) => new GetVeranstaltungenMandantOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
