// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MitteilungLoeschenRequest } from '../model/mitteilungLoeschenRequest';
import { BASE_PATH } from '../variables';

/**
 * Deletes a mitteilung with a POST, not an HTTP DELETE, so the id travels in the body and not in
 * the path.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postMitteilungLoeschen<O extends Observe = 'body'>(
    body: MitteilungLoeschenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Both mitteilung_id and zeitpunkt_utc are required, and nothing is filled in here, so the
    // caller must supply the time.
    return this.request(
      'postMitteilungLoeschen',
      'POST',
      '/api/command/kommunikation/mitteilungen/loeschen',
      { body },
      call,
    );
  }
}
