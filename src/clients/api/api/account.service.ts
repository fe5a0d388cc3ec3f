// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

/**
 * Both calls are plain GETs without parameters. Their answers are typed unknown, so a caller has
 * to check or cast the claims before reading them.
 */
@Injectable({ providedIn: 'root' })
export class AccountService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Without a type argument O is 'body', and the answer's type follows O.
   */
  getIdentityClaims<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getIdentityClaims', 'GET', '/api/account/claims', {}, call);
  }

  getUserInfo<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getUserInfo', 'GET', '/api/account/userinfo', {}, call);
  }
}
