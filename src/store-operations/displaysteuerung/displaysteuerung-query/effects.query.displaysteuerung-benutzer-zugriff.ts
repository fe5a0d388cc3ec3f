// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF,
  type GetDisplaysteuerungBenutzerZugriffAction,
  GetDisplaysteuerungBenutzerZugriffErfolgreichAction,
  GetDisplaysteuerungBenutzerZugriffFehlerAction,
} from './actions.query.displaysteuerung-benutzer-zugriff';

/**
 * Links the start action for the Benutzerzugriff query to the query service and hands its result
 * back to the store as a success or failure action.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungBenutzerZugriffEffects {
  /**
   * As a field initializer this runs during construction, inside Angular's injection context; NgRx
   * finds the effect through this property once the class is registered.
   */
  readonly DisplaysteuerungBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF,
      DisplaysteuerungQueryService,
      ({ optPayload }: GetDisplaysteuerungBenutzerZugriffAction) => ({
        request: (service) => service.getDisplaysteuerungBenutzerZugriff(),
        success: (payload) => new GetDisplaysteuerungBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetDisplaysteuerungBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
