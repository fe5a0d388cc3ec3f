// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { RolleBenutzer } from '../model/rolleBenutzer';
import type { RolleBenutzerTotal } from '../model/rolleBenutzerTotal';
import type { RolleDetail } from '../model/rolleDetail';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class RollenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getRolleBenutzer<O extends Observe = 'body'>(rolleId: string, ...call: CallArguments<O>): Answer<RolleBenutzer, O> {
    return this.request(
      'getRolleBenutzer',
      'GET',
      '/api/query/benutzerverwaltung/rollen/{rolleId}/benutzer',
      { path: { rolleId } },
      call,
    );
  }

  getRolleBenutzerTotal<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<RolleBenutzerTotal, O> {
    return this.request(
      'getRolleBenutzerTotal',
      'GET',
      '/api/query/benutzerverwaltung/rollen/benutzer/total',
      {},
      call,
    );
  }

  getRolleDetail<O extends Observe = 'body'>(rolleId: string, ...call: CallArguments<O>): Answer<RolleDetail, O> {
    return this.request(
      'getRolleDetail',
      'GET',
      '/api/query/benutzerverwaltung/rollen/{rolleId}',
      { path: { rolleId } },
      call,
    );
  }
}
