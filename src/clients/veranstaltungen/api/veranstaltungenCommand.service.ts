// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { VeranstaltungPhaseRequest } from '../model/veranstaltungPhaseRequest';
import type { VeranstaltungRequest } from '../model/veranstaltungRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends the POST commands that act on a Veranstaltung as a whole: sending reminders and
 * escalations, releasing it, and ending a phase. The target is named in the body, not in the
 * address. Two request types split the methods: VeranstaltungRequest for the two sending calls,
 * VeranstaltungPhaseRequest for the two that concern a phase.
 */
@Injectable({ providedIn: 'root' })
export class VeranstaltungenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postVeranstaltungAufgabeErinnerungVersenden<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungAufgabeErinnerungVersenden',
      'POST',
      '/api/command/veranstaltungen/versenden/erinnerung',
      { body },
      call,
    );
  }

  postVeranstaltungAufgabeEskalationVersenden<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Takes the same body type as the reminder, so the address alone, 'eskalation' instead of
    // 'erinnerung', decides which of the two is sent.
    return this.request(
      'postVeranstaltungAufgabeEskalationVersenden',
      'POST',
      '/api/command/veranstaltungen/versenden/eskalation',
      { body },
      call,
    );
  }

  postVeranstaltungFreigeben<O extends Observe = 'body'>(
    body: VeranstaltungPhaseRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postVeranstaltungFreigeben', 'POST', '/api/command/veranstaltungen/freigeben', { body }, call);
  }

  postVeranstaltungPhaseBeenden<O extends Observe = 'body'>(
    body: VeranstaltungPhaseRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Shares its body type with postVeranstaltungFreigeben, so one request object would fit both
    // calls although they trigger different commands.
    return this.request(
      'postVeranstaltungPhaseBeenden',
      'POST',
      '/api/command/veranstaltungen/phase/beenden',
      { body },
      call,
    );
  }
}
