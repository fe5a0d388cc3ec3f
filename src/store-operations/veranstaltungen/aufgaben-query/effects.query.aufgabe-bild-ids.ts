// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_BILD_IDS,
  type GetAufgabeBildIdsAction,
  GetAufgabeBildIdsErfolgreichAction,
  GetAufgabeBildIdsFehlerAction,
} from './actions.query.aufgabe-bild-ids';

@Injectable()
export class VeranstaltungenAufgabeBildIdsEffects {
  readonly AufgabeBildIds$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_BILD_IDS,
      AufgabenQueryService,
      ({ aufgabe_id, optPayload }: GetAufgabeBildIdsAction) => ({
        request: (service) => service.getAufgabeBildIds(aufgabe_id),
        success: (payload) => new GetAufgabeBildIdsErfolgreichAction(payload, aufgabe_id, optPayload),
        failure: (error) => new GetAufgabeBildIdsFehlerAction(error, aufgabe_id, optPayload),
      }),
    ),
  );
}
