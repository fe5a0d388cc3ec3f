// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerEinstellungen } from '../model/benutzerEinstellungen';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerEinstellungenAdminQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getBenutzerEinstellungenAdmin<O extends Observe = 'body'>(
    benutzerId: string,
    ...call: CallArguments<O>
  ): Answer<BenutzerEinstellungen, O> {
    return this.request(
      'getBenutzerEinstellungenAdmin',
      'GET',
      '/api/query/benutzerverwaltung/admin/einstellungen/benutzer/{benutzerId}',
      { path: { benutzerId } },
      call,
    );
  }
}
