// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ChecklisteFreigebenRequest } from '../model/checklisteFreigebenRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class ChecklistenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postChecklisteFreigeben<O extends Observe = 'body'>(
    body: ChecklisteFreigebenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postChecklisteFreigeben',
      'POST',
      '/api/command/veranstaltungen/checklisten/freigeben',
      { body },
      call,
    );
  }
}
