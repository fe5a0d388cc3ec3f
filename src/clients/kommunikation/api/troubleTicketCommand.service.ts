// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { TroubleTicketSendenRequest } from '../model/troubleTicketSendenRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends a trouble ticket with one POST.
 */
@Injectable({ providedIn: 'root' })
export class TroubleTicketCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postTroubleTicketSenden<O extends Observe = 'body'>(
    body: TroubleTicketSendenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The body type requires all its fields, including troubleticket_id, which the caller must
    // therefore supply. Images are given as upload ids, not as image data; with no images the
    // array is empty, not left out.
    return this.request(
      'postTroubleTicketSenden',
      'POST',
      '/api/command/kommunikation/troubleticket/senden',
      { body },
      call,
    );
  }
}
