// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN,
  type PostQsChecksRolleBerechtigungenSetzenAction,
  PostQsChecksRolleBerechtigungenSetzenErfolgreichAction,
  PostQsChecksRolleBerechtigungenSetzenFehlerAction,
} from './actions.command.qs-checks-rolle-berechtigungen-setzen';

/**
 * Posts the permissions request of the start action through RollenCommandService and reports the
 * outcome with an action that includes the same request object.
 */
@Injectable()
export class QschecksQsChecksRolleBerechtigungenSetzenEffects {
  readonly QsChecksRolleBerechtigungenSetzen$ = createEffect(() =>
    storeOperation(
      POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN,
      RollenCommandService,
      ({ qsChecksRolleBerechtigungenRequest, optPayload }: PostQsChecksRolleBerechtigungenSetzenAction) => ({
        request: (service) => service.postQsChecksRolleBerechtigungenSetzen(qsChecksRolleBerechtigungenRequest),
        // The response comes first and the sent request second. The payload field is typed
        // unknown, so swapping the two would go unnoticed for that argument.
        success: (payload) =>
          new PostQsChecksRolleBerechtigungenSetzenErfolgreichAction(
            payload,
            qsChecksRolleBerechtigungenRequest,
            optPayload,
          ),
        // Returning the request with the error lets a handler show or resend what was not
        // accepted.
        failure: (error) =>
          new PostQsChecksRolleBerechtigungenSetzenFehlerAction(error, qsChecksRolleBerechtigungenRequest, optPayload),
      }),
    ),
  );
}
