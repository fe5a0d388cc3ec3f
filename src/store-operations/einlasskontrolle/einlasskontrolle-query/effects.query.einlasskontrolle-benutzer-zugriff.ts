// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleQueryService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF,
  type GetEinlasskontrolleBenutzerZugriffAction,
  GetEinlasskontrolleBenutzerZugriffErfolgreichAction,
  GetEinlasskontrolleBenutzerZugriffFehlerAction,
} from './actions.query.einlasskontrolle-benutzer-zugriff';

/**
 * Imports the action class as a type, since it is used for the parameter annotation only; the
 * result classes are constructed and so must be real imports.
 */
@Injectable()
export class EinlasskontrolleEinlasskontrolleBenutzerZugriffEffects {
  /**
   * Runs for the load action and maps its outcome to a success or failure action, which NgRx then
   * dispatches. Stored in a field because NgRx finds effects among the properties of the
   * registered instance.
   */
  readonly EinlasskontrolleBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF,
      EinlasskontrolleQueryService,
      ({ optPayload }: GetEinlasskontrolleBenutzerZugriffAction) => ({
        request: (service) => service.getEinlasskontrolleBenutzerZugriff(),
        // The payload type of the action has to fit what the client method returns, so a changed
        // API type shows up here at compile time.
        success: (payload) => new GetEinlasskontrolleBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetEinlasskontrolleBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
