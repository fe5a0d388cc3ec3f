// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { Benutzer } from '../model/benutzer';
import type { BenutzerNutzungsBedingungen } from '../model/benutzerNutzungsBedingungen';
import type { BenutzerPushNotification } from '../model/benutzerPushNotification';
import type { BenutzerverwaltungBenutzerZugriff } from '../model/benutzerverwaltungBenutzerZugriff';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerverwaltungQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getBenutzerInfo<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Benutzer, O> {
    return this.request(
      'getBenutzerInfo',
      'GET',
      '/api/query/benutzerverwaltung/benutzer/info',
      { mark: 'benutzer_id' },
      call,
    );
  }

  getBenutzerListe<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getBenutzerListe', 'GET', '/api/query/benutzerverwaltung/benutzer', {}, call);
  }

  getBenutzerNutzungsbedingungen<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<BenutzerNutzungsBedingungen, O> {
    return this.request(
      'getBenutzerNutzungsbedingungen',
      'GET',
      '/api/query/benutzerverwaltung/benutzer/nutzungsbedingungen',
      { mark: 'benutzer_id' },
      call,
    );
  }

  getBenutzerPushNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<BenutzerPushNotification, O> {
    return this.request('getBenutzerPushNotification', 'GET', '/api/query/benutzerverwaltung/benutzer/push', {}, call);
  }

  getBenutzerverwaltungBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<BenutzerverwaltungBenutzerZugriff, O> {
    return this.request(
      'getBenutzerverwaltungBenutzerZugriff',
      'GET',
      '/api/query/benutzerverwaltung/zugriff',
      {},
      call,
    );
  }
}
