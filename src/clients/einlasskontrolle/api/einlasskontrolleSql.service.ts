// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { StatistikEntity } from '../model/statistikEntity';
import { BASE_PATH } from '../variables';

/**
 * Reads a connection test and the statistics list from two parameterless GET paths under
 * /einlasskontrolle/sql.
 */
@Injectable({ providedIn: 'root' })
export class EinlasskontrolleSqlService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getConnectionTest<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getConnectionTest', 'GET', '/api/einlasskontrolle/sql/test', {}, call);
  }

  /**
   * Declared as an array and therefore sent with mark '[]'. StatistikEntity is an open record, so
   * each field read from an entry is unknown and needs narrowing.
   */
  getStatistikListe<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<StatistikEntity[], O> {
    return this.request('getStatistikListe', 'GET', '/api/einlasskontrolle/sql/statistik', { mark: '[]' }, call);
  }
}
