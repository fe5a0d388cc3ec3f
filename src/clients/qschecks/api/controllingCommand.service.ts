// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { PrueflaufAufgabeAntwortRequest } from '../model/prueflaufAufgabeAntwortRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class ControllingCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postAufgabeKorrigieren<O extends Observe = 'body'>(
    body: PrueflaufAufgabeAntwortRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeKorrigieren',
      'POST',
      '/api/qschecks/command/controlling/aufgabe/korrigieren',
      { body },
      call,
    );
  }
}
