// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MitteilungenSendenRequest2 } from '../model/mitteilungenSendenRequest2';
import { BASE_PATH } from '../variables';

/**
 * Sends a Mitteilung by a single POST whose whole input is the typed body, with an answer typed
 * unknown.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postMitteilungSenden2<O extends Observe = 'body'>(
    body: MitteilungenSendenRequest2,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The 2 belongs to the operation name, the address and the request type alike, so the three
    // have to change together.
    return this.request(
      'postMitteilungSenden2',
      'POST',
      '/api/command/veranstaltungen/mitteilungen/senden2',
      { body },
      call,
    );
  }
}
