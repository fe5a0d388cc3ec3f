// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BvRolleBerechtigung } from '../model/bvRolleBerechtigung';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerVerwaltungExtensionQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getVeranstaltungBenutzerverwaltungRolleBerechtigungen<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<BvRolleBerechtigung, O> {
    return this.request(
      'getVeranstaltungBenutzerverwaltungRolleBerechtigungen',
      'GET',
      '/api/query/veranstaltungen/benutzerverwaltung/rollen/{rolleId}/berechtigungen',
      { path: { rolleId } },
      call,
    );
  }
}
