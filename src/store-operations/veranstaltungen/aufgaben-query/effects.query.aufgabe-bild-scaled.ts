// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_BILD_SCALED,
  type GetAufgabeBildScaledAction,
  GetAufgabeBildScaledErfolgreichAction,
  GetAufgabeBildScaledFehlerAction,
} from './actions.query.aufgabe-bild-scaled';

@Injectable()
export class VeranstaltungenAufgabeBildScaledEffects {
  readonly AufgabeBildScaled$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_BILD_SCALED,
      AufgabenQueryService,
      ({ aufgabe_id, bild_id, width, height, optPayload }: GetAufgabeBildScaledAction) => ({
        request: (service) => service.getAufgabeBildScaled(aufgabe_id, bild_id, width, height),
        success: () => new GetAufgabeBildScaledErfolgreichAction(aufgabe_id, bild_id, width, height, optPayload),
        failure: (error) => new GetAufgabeBildScaledFehlerAction(error, aufgabe_id, bild_id, width, height, optPayload),
      }),
    ),
  );
}
