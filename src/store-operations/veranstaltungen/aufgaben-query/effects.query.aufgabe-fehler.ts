// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_FEHLER,
  type GetAufgabeFehlerAction,
  GetAufgabeFehlerErfolgreichAction,
  GetAufgabeFehlerFehlerAction,
} from './actions.query.aufgabe-fehler';

@Injectable()
export class VeranstaltungenAufgabeFehlerEffects {
  readonly AufgabeFehler$ = createEffect(() =>
    storeOperation(GET_AUFGABE_FEHLER, AufgabenQueryService, ({ aufgabe_id, optPayload }: GetAufgabeFehlerAction) => ({
      request: (service) => service.getAufgabeFehler(aufgabe_id),
      success: (payload) => new GetAufgabeFehlerErfolgreichAction(payload, aufgabe_id, optPayload),
      failure: (error) => new GetAufgabeFehlerFehlerAction(error, aufgabe_id, optPayload),
    })),
  );
}
