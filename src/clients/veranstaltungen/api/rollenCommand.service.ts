// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerVomDienstBefreienRequest } from '../model/benutzerVomDienstBefreienRequest';
import type { BenutzerZumDienstEinteilenMultiRequest } from '../model/benutzerZumDienstEinteilenMultiRequest';
import type { BenutzerZumDienstEinteilenRequest } from '../model/benutzerZumDienstEinteilenRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends the POST commands that assign a Benutzer to a Dienst or release one from it. Each method
 * passes its typed request as body to the inherited request and returns the answer, typed unknown,
 * as it comes. The assignments and the release share the prefix /rollen/dienst, and the last
 * segments choose the action.
 */
@Injectable({ providedIn: 'root' })
export class RollenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postBenutzerVomDienstBefreien<O extends Observe = 'body'>(
    body: BenutzerVomDienstBefreienRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBenutzerVomDienstBefreien',
      'POST',
      '/api/command/veranstaltungen/rollen/dienst/befreien',
      { body },
      call,
    );
  }

  postBenutzerZumDienstEinteilen<O extends Observe = 'body'>(
    body: BenutzerZumDienstEinteilenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBenutzerZumDienstEinteilen',
      'POST',
      '/api/command/veranstaltungen/rollen/dienst/einteilen',
      { body },
      call,
    );
  }

  postBenutzerZumDienstEinteilenMulti<O extends Observe = 'body'>(
    body: BenutzerZumDienstEinteilenMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The address is the one of the single assignment with '/multi' added, but the body has its
    // own type, so a request built for one method isn't meant for the other.
    return this.request(
      'postBenutzerZumDienstEinteilenMulti',
      'POST',
      '/api/command/veranstaltungen/rollen/dienst/einteilen/multi',
      { body },
      call,
    );
  }
}
