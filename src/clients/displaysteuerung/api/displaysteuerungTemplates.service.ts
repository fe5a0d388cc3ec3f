// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

/**
 * Fetches the config types, constants and entity types of the Displaysteuerung API from three
 * parameterless GET paths under /templates. The methods are independent of each other and need no
 * order of calls.
 */
@Injectable({ providedIn: 'root' })
export class DisplaysteuerungTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Answers unknown, as do the other two methods here, so a caller has to narrow or cast the value
   * before reading a field from it.
   */
  getDisplaysteuerungConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getDisplaysteuerungConfigTypes',
      'GET',
      '/api/displaysteuerung/templates/configtypes',
      {},
      call,
    );
  }

  getDisplaysteuerungConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getDisplaysteuerungConstants', 'GET', '/api/displaysteuerung/templates/constants', {}, call);
  }

  getDisplaysteuerungEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getDisplaysteuerungEntityTypes',
      'GET',
      '/api/displaysteuerung/templates/entitytypes',
      {},
      call,
    );
  }
}
