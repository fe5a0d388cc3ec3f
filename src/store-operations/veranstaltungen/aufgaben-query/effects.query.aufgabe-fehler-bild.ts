// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_FEHLER_BILD,
  type GetAufgabeFehlerBildAction,
  GetAufgabeFehlerBildErfolgreichAction,
  GetAufgabeFehlerBildFehlerAction,
} from './actions.query.aufgabe-fehler-bild';

@Injectable()
export class VeranstaltungenAufgabeFehlerBildEffects {
  readonly AufgabeFehlerBild$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_FEHLER_BILD,
      AufgabenQueryService,
      ({ aufgabe_id, bild_id, optPayload }: GetAufgabeFehlerBildAction) => ({
        request: (service) => service.getAufgabeFehlerBild(aufgabe_id, bild_id),
        success: () => new GetAufgabeFehlerBildErfolgreichAction(aufgabe_id, bild_id, optPayload),
        failure: (error) => new GetAufgabeFehlerBildFehlerAction(error, aufgabe_id, bild_id, optPayload),
      }),
    ),
  );
}
