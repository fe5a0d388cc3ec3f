// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { QsChecksRolleBerechtigung } from '../model/qsChecksRolleBerechtigung';
import { BASE_PATH } from '../variables';

/**
 * Reads the permissions of a single role, chosen by the id in the path.
 */
@Injectable({ providedIn: 'root' })
export class RollenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The shorthand key rolleId has to equal the {rolleId} placeholder. With 'r1' the path stands
   * for /api/qschecks/query/rollen/r1.
   */
  getQsChecksRolleBerechtigung<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<QsChecksRolleBerechtigung, O> {
    return this.request(
      'getQsChecksRolleBerechtigung',
      'GET',
      '/api/qschecks/query/rollen/{rolleId}',
      { path: { rolleId } },
      call,
    );
  }
}
