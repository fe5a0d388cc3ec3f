// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest } from '../model/veranstaltungBenutzerverwaltungRolleBerechtigungenRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerVerwaltungExtensionCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen<O extends Observe = 'body'>(
    body: VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen',
      'POST',
      '/api/command/veranstaltungen/benutzerverwaltung/rolle/berechtigungen',
      { body },
      call,
    );
  }
}
