// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import type { IncidentAbteilungNotification } from '../model/incidentAbteilungNotification';
import type { IncidentDelegationNotification } from '../model/incidentDelegationNotification';
import type { IncidentIdentifier } from '../model/incidentIdentifier';
import type { IncidentZentraleNotification } from '../model/incidentZentraleNotification';
import type { IncidentsAnzeigeMandantOptions } from '../model/incidentsAnzeigeMandantOptions';
import type { NotificationMessageTypeInfo } from '../model/notificationMessageTypeInfo';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class IncidentsTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getIncidentAbteilungNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<IncidentAbteilungNotification, O> {
    return this.request(
      'getIncidentAbteilungNotification',
      'GET',
      '/api/incidents/templates/notifications/abteilung',
      {},
      call,
    );
  }

  getIncidentDelegationNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<IncidentDelegationNotification, O> {
    return this.request(
      'getIncidentDelegationNotification',
      'GET',
      '/api/incidents/templates/notifications/delegation',
      {},
      call,
    );
  }

  getIncidentIdentifierTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<IncidentIdentifier, O> {
    return this.request(
      'getIncidentIdentifierTemplate',
      'GET',
      '/api/incidents/templates/incidentidentifier',
      {},
      call,
    );
  }

  getIncidentZentraleNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<IncidentZentraleNotification, O> {
    return this.request(
      'getIncidentZentraleNotification',
      'GET',
      '/api/incidents/templates/notifications/zentrale',
      {},
      call,
    );
  }

  getIncidentsAnzeigeMandantOptions<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<IncidentsAnzeigeMandantOptions, O> {
    return this.request(
      'getIncidentsAnzeigeMandantOptions',
      'GET',
      '/api/incidents/templates/config/incidentsanzeigemandantoptions',
      {},
      call,
    );
  }

  getIncidentsConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getIncidentsConfigTypes', 'GET', '/api/incidents/templates/configtypes', {}, call);
  }

  getIncidentsConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    return this.request('getIncidentsConstants', 'GET', '/api/incidents/templates/constants', { mark: '[]' }, call);
  }

  getIncidentsEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo[], O> {
    return this.request('getIncidentsEntityTypes', 'GET', '/api/incidents/templates/entitytypes', { mark: '[]' }, call);
  }

  getNotificationTypes<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<NotificationMessageTypeInfo[], O> {
    return this.request(
      'getNotificationTypes',
      'GET',
      '/api/incidents/templates/notificationtypes',
      { mark: '[]' },
      call,
    );
  }
}
