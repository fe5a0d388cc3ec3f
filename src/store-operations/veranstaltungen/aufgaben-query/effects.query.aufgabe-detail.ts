// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_DETAIL,
  type GetAufgabeDetailAction,
  GetAufgabeDetailErfolgreichAction,
  GetAufgabeDetailFehlerAction,
} from './actions.query.aufgabe-detail';

@Injectable()
export class VeranstaltungenAufgabeDetailEffects {
  readonly AufgabeDetail$ = createEffect(() =>
    storeOperation(GET_AUFGABE_DETAIL, AufgabenQueryService, ({ aufgabe_id, optPayload }: GetAufgabeDetailAction) => ({
      request: (service) => service.getAufgabeDetail(aufgabe_id),
      success: (payload) => new GetAufgabeDetailErfolgreichAction(payload, aufgabe_id, optPayload),
      failure: (error) => new GetAufgabeDetailFehlerAction(error, aufgabe_id, optPayload),
    })),
  );
}
