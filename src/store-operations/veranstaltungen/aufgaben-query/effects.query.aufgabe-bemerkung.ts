// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_BEMERKUNG,
  type GetAufgabeBemerkungAction,
  GetAufgabeBemerkungErfolgreichAction,
  GetAufgabeBemerkungFehlerAction,
} from './actions.query.aufgabe-bemerkung';

@Injectable()
export class VeranstaltungenAufgabeBemerkungEffects {
  readonly AufgabeBemerkung$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_BEMERKUNG,
      AufgabenQueryService,
      ({ aufgabe_id, optPayload }: GetAufgabeBemerkungAction) => ({
        request: (service) => service.getAufgabeBemerkung(aufgabe_id),
        success: (payload) => new GetAufgabeBemerkungErfolgreichAction(payload, aufgabe_id, optPayload),
        failure: (error) => new GetAufgabeBemerkungFehlerAction(error, aufgabe_id, optPayload),
      }),
    ),
  );
}
