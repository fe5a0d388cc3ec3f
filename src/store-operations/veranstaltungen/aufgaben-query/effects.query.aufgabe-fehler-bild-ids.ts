// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_FEHLER_BILD_IDS,
  type GetAufgabeFehlerBildIdsAction,
  GetAufgabeFehlerBildIdsErfolgreichAction,
  GetAufgabeFehlerBildIdsFehlerAction,
} from './actions.query.aufgabe-fehler-bild-ids';

@Injectable()
export class VeranstaltungenAufgabeFehlerBildIdsEffects {
  readonly AufgabeFehlerBildIds$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_FEHLER_BILD_IDS,
      AufgabenQueryService,
      ({ aufgabe_id, optPayload }: GetAufgabeFehlerBildIdsAction) => ({
        request: (service) => service.getAufgabeFehlerBildIds(aufgabe_id),
        success: (payload) => new GetAufgabeFehlerBildIdsErfolgreichAction(payload, aufgabe_id, optPayload),
        failure: (error) => new GetAufgabeFehlerBildIdsFehlerAction(error, aufgabe_id, optPayload),
      }),
    ),
  );
}
