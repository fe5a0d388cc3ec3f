// Generated from api/pandemie.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { VeranstaltungPandemieCheck } from '../model/veranstaltungPandemieCheck';
import type { VeranstaltungPandemieCheckRequest } from '../model/veranstaltungPandemieCheckRequest';
import { BASE_PATH } from '../variables';

/**
 * Holds the two pandemie POST calls that lie outside the command and query paths: a download and a
 * check for a veranstaltung.
 */
@Injectable({ providedIn: 'root' })
export class PandemieService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postDownloadData<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    // Although it is a POST, no body is passed. The empty accept list goes with the Blob answer.
    return this.request('postDownloadData', 'POST', '/api/pandemie/download', { accept: [] }, call);
  }

  postVeranstaltungPandemieCheck<O extends Observe = 'body'>(
    body: VeranstaltungPandemieCheckRequest,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungPandemieCheck, O> {
    // Unlike the command calls, this POST has a typed answer, so the result of the check comes
    // back directly.
    return this.request(
      'postVeranstaltungPandemieCheck',
      'POST',
      '/api/pandemie/veranstaltungen/check',
      { body },
      call,
    );
  }
}
