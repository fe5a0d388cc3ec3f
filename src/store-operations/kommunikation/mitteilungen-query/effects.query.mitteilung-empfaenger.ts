// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNG_EMPFAENGER,
  type GetMitteilungEmpfaengerAction,
  GetMitteilungEmpfaengerErfolgreichAction,
  GetMitteilungEmpfaengerFehlerAction,
} from './actions.query.mitteilung-empfaenger';

@Injectable()
export class KommunikationMitteilungEmpfaengerEffects {
  readonly MitteilungEmpfaenger$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNG_EMPFAENGER,
      MitteilungenQueryService,
      ({ mitteilung_id, optPayload }: GetMitteilungEmpfaengerAction) => ({
        request: (service) => service.getMitteilungEmpfaenger(mitteilung_id),
        success: (payload) => new GetMitteilungEmpfaengerErfolgreichAction(payload, mitteilung_id, optPayload),
        failure: (error) => new GetMitteilungEmpfaengerFehlerAction(error, mitteilung_id, optPayload),
      }),
    ),
  );
}
