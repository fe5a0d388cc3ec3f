// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_BILD,
  type GetAufgabeBildAction,
  GetAufgabeBildErfolgreichAction,
  GetAufgabeBildFehlerAction,
} from './actions.query.aufgabe-bild';

@Injectable()
export class VeranstaltungenAufgabeBildEffects {
  readonly AufgabeBild$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_BILD,
      AufgabenQueryService,
      ({ aufgabe_id, bild_id, optPayload }: GetAufgabeBildAction) => ({
        request: (service) => service.getAufgabeBild(aufgabe_id, bild_id),
        success: () => new GetAufgabeBildErfolgreichAction(aufgabe_id, bild_id, optPayload),
        failure: (error) => new GetAufgabeBildFehlerAction(error, aufgabe_id, bild_id, optPayload),
      }),
    ),
  );
}
