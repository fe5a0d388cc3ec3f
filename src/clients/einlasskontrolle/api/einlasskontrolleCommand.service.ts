// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { EinlasskontrolleRolleOptionenRequest } from '../model/einlasskontrolleRolleOptionenRequest';
import { BASE_PATH } from '../variables';

/**
 * Posts the Einlasskontrolle options of a role through the request method inherited from
 * RestService.
 */
@Injectable({ providedIn: 'root' })
export class EinlasskontrolleCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The body is an open record and the path has no role id, so the compiler cannot notice a body
   * that fails to name the role.
   */
  postEinlasskontrolleRolleBerechtigungSetzen<O extends Observe = 'body'>(
    body: EinlasskontrolleRolleOptionenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postEinlasskontrolleRolleBerechtigungSetzen',
      'POST',
      '/api/einlasskontrolle/command/rolle',
      { body },
      call,
    );
  }
}
