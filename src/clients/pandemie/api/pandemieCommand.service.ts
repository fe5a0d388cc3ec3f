// Generated from api/pandemie.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeLevelRequest } from '../model/aufgabeLevelRequest';
import type { VeranstaltungPandemieLevelRequest } from '../model/veranstaltungPandemieLevelRequest';
import { BASE_PATH } from '../variables';

/**
 * Sets the pandemie level of an aufgabe or of a veranstaltung, each through its own POST with its
 * own request type. The answers are unknown, so they give no typed view of the new level;
 * PandemieQueryService has the typed reads.
 */
@Injectable({ providedIn: 'root' })
export class PandemieCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postAufgabePandemieLevelSetzen<O extends Observe = 'body'>(
    body: AufgabeLevelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabePandemieLevelSetzen',
      'POST',
      '/api/pandemie/command/aufgabe/level',
      { body },
      call,
    );
  }

  postVeranstaltungPandemieLevelSetzen<O extends Observe = 'body'>(
    body: VeranstaltungPandemieLevelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Here the path says veranstaltung in the singular, while the check and info calls use
    // veranstaltungen.
    return this.request(
      'postVeranstaltungPandemieLevelSetzen',
      'POST',
      '/api/pandemie/command/veranstaltung/level',
      { body },
      call,
    );
  }
}
