// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import { BASE_PATH } from '../variables';

/**
 * Two parameterless GET reads below /api/qschecks/templates, both handed to the inherited request
 * together with the caller's options.
 */
@Injectable({ providedIn: 'root' })
export class QsChecksTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Typed as one record with unknown values, not as an array, so a caller has to narrow a field
   * before using it.
   */
  getQsChecksConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo, O> {
    return this.request('getQsChecksConstants', 'GET', '/api/qschecks/templates/constants', {}, call);
  }

  getQsChecksEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo, O> {
    return this.request('getQsChecksEntityTypes', 'GET', '/api/qschecks/templates/entitytypes', {}, call);
  }
}
