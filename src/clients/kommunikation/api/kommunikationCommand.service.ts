// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { KommunikationRolleMitteilungOptionenRequest } from '../model/kommunikationRolleMitteilungOptionenRequest';
import { BASE_PATH } from '../variables';

/**
 * Posts the mitteilung options of a rolle to the server; the matching read is
 * getRolleMitteilungOptionen in KommunikationQueryService.
 */
@Injectable({ providedIn: 'root' })
export class KommunikationCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postRolleMitteilungOptionenFestlegen<O extends Observe = 'body'>(
    body: KommunikationRolleMitteilungOptionenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The request type is an open record, so the compiler accepts arbitrary keys in the body, and
    // the unknown answer must be narrowed before use.
    return this.request(
      'postRolleMitteilungOptionenFestlegen',
      'POST',
      '/api/command/kommunikation/rollen/mitteilung/optionen',
      { body },
      call,
    );
  }
}
