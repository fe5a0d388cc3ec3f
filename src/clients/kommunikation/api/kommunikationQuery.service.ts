// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { KommunikationBenutzerZugriff } from '../model/kommunikationBenutzerZugriff';
import type { KommunikationRolleMitteilungOptionen } from '../model/kommunikationRolleMitteilungOptionen';
import { BASE_PATH } from '../variables';

/**
 * Reads the user's access data for kommunikation and the mitteilung options of a rolle, both by
 * GET. BASE_PATH goes to RestService once in the constructor; each method then adds its own path
 * and hands its trailing call arguments on unchanged.
 */
@Injectable({ providedIn: 'root' })
export class KommunikationQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getKommunikationBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<KommunikationBenutzerZugriff, O> {
    return this.request('getKommunikationBenutzerZugriff', 'GET', '/api/query/kommunikation/zugriff', {}, call);
  }

  getRolleMitteilungOptionen<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<KommunikationRolleMitteilungOptionen, O> {
    // The key rolleId must equal the placeholder in the path, so renaming the parameter means
    // changing the template too.
    return this.request(
      'getRolleMitteilungOptionen',
      'GET',
      '/api/query/kommunikation/rollen/{rolleId}/mitteilung/optionen',
      { path: { rolleId } },
      call,
    );
  }
}
