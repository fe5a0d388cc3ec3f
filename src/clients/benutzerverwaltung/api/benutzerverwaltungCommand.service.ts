// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerNutzungsBedingungenRequest } from '../model/benutzerNutzungsBedingungenRequest';
import type { BenutzerPushNotificationRequest } from '../model/benutzerPushNotificationRequest';
import type { ScannerlogRequest } from '../model/scannerlogRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerverwaltungCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postNutzungsbedingungen<O extends Observe = 'body'>(
    body: BenutzerNutzungsBedingungenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postNutzungsbedingungen',
      'POST',
      '/api/command/benutzerverwaltung/nutzungsbedingungen',
      { body },
      call,
    );
  }

  postRegistrierePushNotification<O extends Observe = 'body'>(
    body: BenutzerPushNotificationRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRegistrierePushNotification',
      'POST',
      '/api/command/benutzerverwaltung/push/registriere',
      { body },
      call,
    );
  }

  postSchreibeScannerlog<O extends Observe = 'body'>(
    body: ScannerlogRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postSchreibeScannerlog', 'POST', '/api/command/benutzerverwaltung/scannerlog', { body }, call);
  }
}
