// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN,
  type PostRolleDienstplanSichtbarkeitFestlegenAction,
  PostRolleDienstplanSichtbarkeitFestlegenErfolgreichAction,
  PostRolleDienstplanSichtbarkeitFestlegenFehlerAction,
} from './actions.command.rolle-dienstplan-sichtbarkeit-festlegen';

/**
 * Connects the action for setting a role's Dienstplan visibility with its service call. The effect
 * is a field initialiser, so createEffect and storeOperation run while Angular constructs the
 * class, and the class must be registered with NgRx effects for it to take part. Each action
 * yields its own set of callbacks, bound to that action's request and optPayload.
 */
@Injectable()
export class BenutzerverwaltungRolleDienstplanSichtbarkeitFestlegenEffects {
  readonly RolleDienstplanSichtbarkeitFestlegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_DIENSTPLAN_SICHTBARKEIT_FESTLEGEN,
      RollenCommandService,
      ({
        rolleDienstplanSichtbarkeitFestlegenRequest,
        optPayload,
      }: PostRolleDienstplanSichtbarkeitFestlegenAction) => ({
        request: (service) =>
          service.postRolleDienstplanSichtbarkeitFestlegen(rolleDienstplanSichtbarkeitFestlegenRequest),
        success: (payload) =>
          new PostRolleDienstplanSichtbarkeitFestlegenErfolgreichAction(
            payload,
            rolleDienstplanSichtbarkeitFestlegenRequest,
            optPayload,
          ),
        // A failed request becomes an ordinary action with the error as payload, so reducers can
        // handle it like any other state change.
        failure: (error) =>
          new PostRolleDienstplanSichtbarkeitFestlegenFehlerAction(
            error,
            rolleDienstplanSichtbarkeitFestlegenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
