// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { QsChecksRolleBerechtigungenRequest } from '../model/qsChecksRolleBerechtigungenRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends role permissions to the server in one POST. The URL names no role, so whatever identifies
 * it has to travel in the body.
 */
@Injectable({ providedIn: 'root' })
export class RollenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The body type is an open record, so the compiler checks no field names here.
   */
  postQsChecksRolleBerechtigungenSetzen<O extends Observe = 'body'>(
    body: QsChecksRolleBerechtigungenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postQsChecksRolleBerechtigungenSetzen',
      'POST',
      '/api/qschecks/command/rollen/berechtigungen',
      { body },
      call,
    );
  }
}
