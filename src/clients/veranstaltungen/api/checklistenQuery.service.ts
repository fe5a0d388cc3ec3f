// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class ChecklistenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getChecklisteAufgaben<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getChecklisteAufgaben',
      'GET',
      '/api/query/veranstaltungen/checklisten/{checklisteId}/aufgaben',
      { path: { checklisteId } },
      call,
    );
  }
}
