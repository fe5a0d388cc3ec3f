// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { QsChecksBenutzerZugriff } from '../model/qsChecksBenutzerZugriff';
import { BASE_PATH } from '../variables';

/**
 * Reads the access flag for QS checks with a single GET. The path carries no user id, and
 * ist_qs_pruefer may be missing or null as well as true or false, so callers need a default.
 */
@Injectable({ providedIn: 'root' })
export class QsChecksQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getQsChecksBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<QsChecksBenutzerZugriff, O> {
    return this.request('getQsChecksBenutzerZugriff', 'GET', '/api/qschecks/query/zugriff', {}, call);
  }
}
