// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MandantConfigRequest } from '../model/mandantConfigRequest';
import { BASE_PATH } from '../variables';

/**
 * Reads and saves the tenant's configuration. Reading and download are GETs, and saving is the one
 * POST with a body.
 */
@Injectable({ providedIn: 'root' })
export class MandantVerwaltungService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The call arguments come after keys, so a caller who wants to pass them without keys has to
   * give null or undefined first. The query name is taken from the parameter's name: renaming keys
   * would also rename it in the request.
   */
  getMandantConfig<O extends Observe = 'body'>(keys?: string | null, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantConfig', 'GET', '/api/mandantverwaltung/config', { query: { keys } }, call);
  }

  getMandantConfigDownload<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getMandantConfigDownload', 'GET', '/api/mandantverwaltung/config/download', {}, call);
  }

  /**
   * The body is required and stands before the call arguments. The answer is unknown, so its type
   * promises no saved configuration in return.
   */
  postMandantConfigSpeichern<O extends Observe = 'body'>(
    body: MandantConfigRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postMandantConfigSpeichern',
      'POST',
      '/api/mandantverwaltung/config/speichern',
      { body },
      call,
    );
  }
}
