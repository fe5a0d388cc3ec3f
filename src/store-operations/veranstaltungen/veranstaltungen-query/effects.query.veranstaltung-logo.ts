// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_LOGO,
  type GetVeranstaltungLogoAction,
  GetVeranstaltungLogoErfolgreichAction,
  GetVeranstaltungLogoFehlerAction,
} from './actions.query.veranstaltung-logo';

/**
 * Requests the logo of a Veranstaltung by its id alone, with no size, and signals success or
 * failure as an action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungLogoEffects {
  readonly VeranstaltungLogo$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_LOGO,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungLogoAction) => ({
        request: (service) => service.getVeranstaltungLogo(veranstaltung_id),
        // The callback accepts no result, so this action confirms the request but does not contain
        // the image.
        success: () => new GetVeranstaltungLogoErfolgreichAction(veranstaltung_id, optPayload),
        // The error is the only response detail that reaches the store from this effect.
        failure: (error) => new GetVeranstaltungLogoFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
