// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_MEINE_INCIDENTS2,
  type GetMeineIncidents2Action,
  GetMeineIncidents2ErfolgreichAction,
  GetMeineIncidents2FehlerAction,
} from './actions.query.meine-incidents2';

/**
 * Answers GET_MEINE_INCIDENTS2 by calling getMeineIncidents2 for the given veranstaltung_id and
 * wrapping the response or the error in a follow-up action.
 */
@Injectable()
export class IncidentsMeineIncidents2Effects {
  /**
   * The field initialiser builds the effect when the class is instantiated, so the class has to be
   * registered with NgRx effects before the action has any result.
   */
  readonly MeineIncidents2$ = createEffect(() =>
    storeOperation(
      GET_MEINE_INCIDENTS2,
      IncidentsQueryService,
      ({ veranstaltung_id, optPayload }: GetMeineIncidents2Action) => ({
        request: (service) => service.getMeineIncidents2(veranstaltung_id),
        success: (payload) => new GetMeineIncidents2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetMeineIncidents2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
