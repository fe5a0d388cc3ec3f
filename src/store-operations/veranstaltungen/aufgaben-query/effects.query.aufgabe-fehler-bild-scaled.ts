// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_FEHLER_BILD_SCALED,
  type GetAufgabeFehlerBildScaledAction,
  GetAufgabeFehlerBildScaledErfolgreichAction,
  GetAufgabeFehlerBildScaledFehlerAction,
} from './actions.query.aufgabe-fehler-bild-scaled';

@Injectable()
export class VeranstaltungenAufgabeFehlerBildScaledEffects {
  readonly AufgabeFehlerBildScaled$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_FEHLER_BILD_SCALED,
      AufgabenQueryService,
      ({ aufgabe_id, bild_id, width, height, optPayload }: GetAufgabeFehlerBildScaledAction) => ({
        request: (service) => service.getAufgabeFehlerBildScaled(aufgabe_id, bild_id, width, height),
        success: () => new GetAufgabeFehlerBildScaledErfolgreichAction(aufgabe_id, bild_id, width, height, optPayload),
        failure: (error) =>
          new GetAufgabeFehlerBildScaledFehlerAction(error, aufgabe_id, bild_id, width, height, optPayload),
      }),
    ),
  );
}
