// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG,
  type GetDisplaysteuerungRolleBerechtigungAction,
  GetDisplaysteuerungRolleBerechtigungErfolgreichAction,
  GetDisplaysteuerungRolleBerechtigungFehlerAction,
} from './actions.query.displaysteuerung-rolle-berechtigung';

/**
 * Fetches the permissions for the role named in the start action and emits the result, or the
 * error, together with that role's id.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungRolleBerechtigungEffects {
  readonly DisplaysteuerungRolleBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG,
      DisplaysteuerungQueryService,
      ({ rolle_id, optPayload }: GetDisplaysteuerungRolleBerechtigungAction) => ({
        // Request, success and failure share the rolle_id destructured above, so a later action
        // for another role cannot change the id reported for this one.
        request: (service) => service.getDisplaysteuerungRolleBerechtigung(rolle_id),
        success: (payload) => new GetDisplaysteuerungRolleBerechtigungErfolgreichAction(payload, rolle_id, optPayload),
        failure: (error) => new GetDisplaysteuerungRolleBerechtigungFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
