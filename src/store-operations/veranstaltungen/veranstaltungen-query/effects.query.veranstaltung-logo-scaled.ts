// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_LOGO_SCALED,
  type GetVeranstaltungLogoScaledAction,
  GetVeranstaltungLogoScaledErfolgreichAction,
  GetVeranstaltungLogoScaledFehlerAction,
} from './actions.query.veranstaltung-logo-scaled';

/**
 * Requests a Veranstaltung's logo in a given width and height and reports the outcome without
 * passing the image on.
 */
@Injectable()
export class VeranstaltungenVeranstaltungLogoScaledEffects {
  readonly VeranstaltungLogoScaled$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_LOGO_SCALED,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, width, height, optPayload }: GetVeranstaltungLogoScaledAction) => ({
        // Width comes before height here and in both follow-up actions; swapping them would go
        // unnoticed if both are plain numbers.
        request: (service) => service.getVeranstaltungLogoScaled(veranstaltung_id, width, height),
        // The size is repeated, so a request for 200 by 100 can be told from one for 400 by 200.
        success: () => new GetVeranstaltungLogoScaledErfolgreichAction(veranstaltung_id, width, height, optPayload),
        failure: (error) =>
          new GetVeranstaltungLogoScaledFehlerAction(error, veranstaltung_id, width, height, optPayload),
      }),
    ),
  );
}
