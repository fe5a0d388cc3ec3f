// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

/**
 * The two time zone calls declare a Blob and pass an empty accept list, while the tenant id comes
 * as unknown with no options.
 */
@Injectable({ providedIn: 'root' })
export class ApiService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getHomeTimeZone<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    // The empty accept list goes with the Blob answer; calls for other types in this class leave
    // it out.
    return this.request('getHomeTimeZone', 'GET', '/api/hometimezone', { accept: [] }, call);
  }

  getMandantId<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantId', 'GET', '/api/mandant/id', {}, call);
  }

  getTimeZones<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request('getTimeZones', 'GET', '/api/timezones', { accept: [] }, call);
  }
}
