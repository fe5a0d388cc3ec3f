// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_QS_CHECKS_ROLLE_BERECHTIGUNG,
  type GetQsChecksRolleBerechtigungAction,
  GetQsChecksRolleBerechtigungErfolgreichAction,
  GetQsChecksRolleBerechtigungFehlerAction,
} from './actions.query.qs-checks-rolle-berechtigung';

/**
 * Loads the permissions for the rolle_id in the start action through RollenQueryService and
 * reports the outcome as an action.
 */
@Injectable()
export class QschecksQsChecksRolleBerechtigungEffects {
  readonly QsChecksRolleBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_QS_CHECKS_ROLLE_BERECHTIGUNG,
      RollenQueryService,
      ({ rolle_id, optPayload }: GetQsChecksRolleBerechtigungAction) => ({
        request: (service) => service.getQsChecksRolleBerechtigung(rolle_id),
        // The id is the one requested, captured from the start action, so the answer can be
        // assigned to its role without looking for an id inside the payload.
        success: (payload) => new GetQsChecksRolleBerechtigungErfolgreichAction(payload, rolle_id, optPayload),
        failure: (error) => new GetQsChecksRolleBerechtigungFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
