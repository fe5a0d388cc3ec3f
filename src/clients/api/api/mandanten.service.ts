// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MandantClientConfig } from '../model/mandantClientConfig';
import type { MandantInfo } from '../model/mandantInfo';
import { BASE_PATH } from '../variables';

/**
 * Tenant calls for the signed-in side: lists, settings and logos. Parameters go either into the
 * query or into named places of the path, and the options object tells which.
 */
@Injectable({ providedIn: 'root' })
export class MandantenService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Three optional values precede the call arguments. To set only the width, pass null or
   * undefined for logos first.
   */
  getMeineMandanten<O extends Observe = 'body'>(
    logos?: boolean | null,
    pWidth?: number | null,
    pHheight?: number | null,
    ...call: CallArguments<O>
  ): Answer<MandantInfo[], O> {
    // The query names come from the parameters, so pHheight must keep its spelling. The mark '[]'
    // goes with the array answer.
    return this.request(
      'getMeineMandanten',
      'GET',
      '/api/mandanten/meine',
      { query: { logos, pWidth, pHheight }, mark: '[]' },
      call,
    );
  }

  /**
   * The one typed single object in this class; the info calls below give unknown.
   */
  getMandantClientConfig<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MandantClientConfig, O> {
    return this.request('getMandantClientConfig', 'GET', '/api/mandanten/config/client', {}, call);
  }

  getMandantInfo<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantInfo', 'GET', '/api/mandanten/info', {}, call);
  }

  getMandantUserInfo<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantUserInfo', 'GET', '/api/mandanten/userinfo', {}, call);
  }

  /**
   * A POST although it sends no body, as it acts on the server's cache instead of reading.
   */
  postMandantClearCache<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('postMandantClearCache', 'POST', '/api/mandanten/clearcache', {}, call);
  }

  /**
   * The logo comes as a Blob, hence the empty accept list. The Base64 calls below have no such
   * list and give unknown.
   */
  getMandantLogo<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request('getMandantLogo', 'GET', '/api/mandanten/logo', { accept: [] }, call);
  }

  getMandantLogoScaled<O extends Observe = 'body'>(
    width: number,
    height: number,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // The keys in path must match the names in braces. Width 200 and height 80 belong to
    // /api/mandanten/logo/scale/200/80; swapping the arguments still compiles, since both are
    // numbers.
    return this.request(
      'getMandantLogoScaled',
      'GET',
      '/api/mandanten/logo/scale/{width}/{height}',
      { path: { width, height }, accept: [] },
      call,
    );
  }

  getMandantLogoBase64<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantLogoBase64', 'GET', '/api/mandanten/logo/base64', {}, call);
  }

  /**
   * Takes the same two sizes in the same order as the Blob variant, but under a path with base64
   * before scale, and without an accept list.
   */
  getMandantLogoBase64Scaled<O extends Observe = 'body'>(
    width: number,
    height: number,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getMandantLogoBase64Scaled',
      'GET',
      '/api/mandanten/logo/base64/scale/{width}/{height}',
      { path: { width, height } },
      call,
    );
  }
}
