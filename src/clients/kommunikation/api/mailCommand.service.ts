// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { TestMailRequest } from '../model/testMailRequest';
import { BASE_PATH } from '../variables';

/**
 * Requests test mails through two POST calls whose answer is typed as a Blob, not as an object.
 * Both take the same request type and differ only in operation name and path.
 */
@Injectable({ providedIn: 'root' })
export class MailCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postTestMailSenden<O extends Observe = 'body'>(body: TestMailRequest, ...call: CallArguments<O>): Answer<Blob, O> {
    // Blob answers in this client go with an empty accept list; calls with other answer types
    // leave accept out.
    return this.request(
      'postTestMailSenden',
      'POST',
      '/api/command/kommunikation/mail/senden/test',
      { body, accept: [] },
      call,
    );
  }

  postTestMailSenden1<O extends Observe = 'body'>(body: TestMailRequest, ...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'postTestMailSenden1',
      'POST',
      '/api/command/kommunikation/mail/senden/test1',
      { body, accept: [] },
      call,
    );
  }
}
