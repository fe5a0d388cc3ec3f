// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_SAISON_UEBERSICHT,
  type GetSaisonUebersichtAction,
  GetSaisonUebersichtErfolgreichAction,
  GetSaisonUebersichtFehlerAction,
} from './actions.command.saison-uebersicht';

/**
 * Runs the season overview request for each start action and reports the answer or the error back
 * as an action. It must be registered as an NgRx effects class, because a bare Injectable is not
 * provided anywhere by itself.
 */
@Injectable()
export class QschecksSaisonUebersichtEffects {
  readonly SaisonUebersicht$ = createEffect(() =>
    storeOperation(
      GET_SAISON_UEBERSICHT,
      ControllingQueryService,
      ({ saisonUebersichtRequest, optPayload }: GetSaisonUebersichtAction) => ({
        request: (service) => service.getSaisonUebersicht(saisonUebersichtRequest),
        // The answer goes first, followed by the original request, so a reducer can see which
        // filter it belongs to.
        success: (payload) => new GetSaisonUebersichtErfolgreichAction(payload, saisonUebersichtRequest, optPayload),
        failure: (error) => new GetSaisonUebersichtFehlerAction(error, saisonUebersichtRequest, optPayload),
      }),
    ),
  );
}
