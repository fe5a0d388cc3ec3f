// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerSichtbarkeitRequest } from '../model/benutzerSichtbarkeitRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerEinstellungenAdminCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postBenutzerIncidentManagementSichtbarkeitAdmin<O extends Observe = 'body'>(
    body: BenutzerSichtbarkeitRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBenutzerIncidentManagementSichtbarkeitAdmin',
      'POST',
      '/api/command/benutzerverwaltung/admin/einstellungen/benutzer/incidentmanagement/sichtbarkeit',
      { body },
      call,
    );
  }

  postBenutzerTroubleTicketsSichtbarkeitAdmin<O extends Observe = 'body'>(
    body: BenutzerSichtbarkeitRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBenutzerTroubleTicketsSichtbarkeitAdmin',
      'POST',
      '/api/command/benutzerverwaltung/admin/einstellungen/benutzer/troubletickets/sichtbarkeit',
      { body },
      call,
    );
  }
}
