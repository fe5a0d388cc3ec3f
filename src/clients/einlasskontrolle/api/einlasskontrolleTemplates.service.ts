// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import { BASE_PATH } from '../variables';

/**
 * Fetches config types, constants, Corona check codes and entity types of the Einlasskontrolle API
 * with parameterless GET requests. Two of the four answers are typed arrays, the other two are
 * unknown, and the options passed to request differ accordingly.
 */
@Injectable({ providedIn: 'root' })
export class EinlasskontrolleTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getEinlasskontrolleConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getEinlasskontrolleConfigTypes',
      'GET',
      '/api/einlasskontrolle/templates/configtypes',
      {},
      call,
    );
  }

  /**
   * ConstantTypeInfo[] is paired with mark '[]'. If the answer type changes to or from an array,
   * the mark has to change with it.
   */
  getEinlasskontrolleConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    return this.request(
      'getEinlasskontrolleConstants',
      'GET',
      '/api/einlasskontrolle/templates/constants',
      { mark: '[]' },
      call,
    );
  }

  /**
   * The path ends in corona, not in the words of the method name, so searching by path will not
   * lead here from the name.
   */
  getEinlasskontrolleCoronaCheckCodes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getEinlasskontrolleCoronaCheckCodes',
      'GET',
      '/api/einlasskontrolle/templates/corona',
      {},
      call,
    );
  }

  getEinlasskontrolleEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo[], O> {
    return this.request(
      'getEinlasskontrolleEntityTypes',
      'GET',
      '/api/einlasskontrolle/templates/entitytypes',
      { mark: '[]' },
      call,
    );
  }
}
