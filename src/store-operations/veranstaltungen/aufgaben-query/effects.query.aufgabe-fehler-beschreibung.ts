// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_FEHLER_BESCHREIBUNG,
  type GetAufgabeFehlerBeschreibungAction,
  GetAufgabeFehlerBeschreibungErfolgreichAction,
  GetAufgabeFehlerBeschreibungFehlerAction,
} from './actions.query.aufgabe-fehler-beschreibung';

@Injectable()
export class VeranstaltungenAufgabeFehlerBeschreibungEffects {
  readonly AufgabeFehlerBeschreibung$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_FEHLER_BESCHREIBUNG,
      AufgabenQueryService,
      ({ aufgabe_id, optPayload }: GetAufgabeFehlerBeschreibungAction) => ({
        request: (service) => service.getAufgabeFehlerBeschreibung(aufgabe_id),
        success: (payload) => new GetAufgabeFehlerBeschreibungErfolgreichAction(payload, aufgabe_id, optPayload),
        failure: (error) => new GetAufgabeFehlerBeschreibungFehlerAction(error, aufgabe_id, optPayload),
      }),
    ),
  );
}
