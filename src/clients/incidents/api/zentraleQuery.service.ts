// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { IncidentKopf } from '../model/incidentKopf';
import type { IncidentsListResponse } from '../model/incidentsListResponse';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class ZentraleQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getZentraleEingang<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getZentraleEingang',
      'GET',
      '/api/incidents/query/zentrale/eingang/{veranstaltungId}',
      { path: { veranstaltungId } },
      call,
    );
  }

  getZentraleEingang2<O extends Observe = 'body'>(
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentKopf[], O> {
    return this.request(
      'getZentraleEingang2',
      'GET',
      '/api/incidents/query/zentrale/eingang2',
      { query: { veranstaltung_id: veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getZentraleListe<O extends Observe = 'body'>(veranstaltungId: string, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getZentraleListe',
      'GET',
      '/api/incidents/query/zentrale/liste/{veranstaltungId}',
      { path: { veranstaltungId } },
      call,
    );
  }

  getZentraleListe2<O extends Observe = 'body'>(
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentsListResponse, O> {
    return this.request(
      'getZentraleListe2',
      'GET',
      '/api/incidents/query/zentrale/liste2',
      { query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }

  getZentralePinnwand<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getZentralePinnwand',
      'GET',
      '/api/incidents/query/zentrale/pinnwand/{veranstaltungId}',
      { path: { veranstaltungId } },
      call,
    );
  }

  getZentralePinnwand2<O extends Observe = 'body'>(
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getZentralePinnwand2',
      'GET',
      '/api/incidents/query/zentrale/pinnwand2',
      { query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }
}
