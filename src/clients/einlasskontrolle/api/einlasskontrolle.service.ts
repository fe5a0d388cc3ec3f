// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { CoronaCertValidationRequest } from '../model/coronaCertValidationRequest';
import type { CoronaCertValidationResult } from '../model/coronaCertValidationResult';
import { BASE_PATH } from '../variables';

/**
 * Sends a scanned certificate code for validation and answers with a typed result. The single
 * method posts through the inherited request.
 */
@Injectable({ providedIn: 'root' })
export class EinlasskontrolleService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * All six body fields are required, so demo_index has to be given even when demo_modus is false.
   */
  postCoronaCertValidation<O extends Observe = 'body'>(
    body: CoronaCertValidationRequest,
    ...call: CallArguments<O>
  ): Answer<CoronaCertValidationResult, O> {
    return this.request(
      'postCoronaCertValidation',
      'POST',
      '/api/einlasskontrolle/corona/certvalidation',
      { body },
      call,
    );
  }
}
