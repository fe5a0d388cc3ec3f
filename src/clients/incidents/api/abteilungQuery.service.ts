// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { IncidentKopf } from '../model/incidentKopf';
import type { IncidentsListResponse } from '../model/incidentsListResponse';
import { BASE_PATH } from '../variables';

/**
 * Reads the inbox, list and pinboard of incidents for one Funktionsbereich, each in two variants.
 * The plain variant takes exactly one veranstaltungId as part of the path; the variant ending in 2
 * takes an optional array of them as a query parameter. All six methods go through the inherited
 * request with GET.
 */
@Injectable({ providedIn: 'root' })
export class AbteilungQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The arguments run in the opposite order to the path: getAbteilungEingang('f1', 'v1') belongs
   * to /eingang/v1/f1. Both are plain strings, so swapping them compiles and asks for the wrong
   * data.
   */
  getAbteilungEingang<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getAbteilungEingang',
      'GET',
      '/api/incidents/query/abteilung/eingang/{veranstaltungId}/{funktionsbereichId}',
      { path: { funktionsbereichId, veranstaltungId } },
      call,
    );
  }

  /**
   * Here veranstaltungId may be left out, null or an array, and it is sent under the name
   * veranstaltung_id. To pass call arguments without it, put undefined in the second position.
   */
  getAbteilungEingang2<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentKopf[], O> {
    return this.request(
      'getAbteilungEingang2',
      'GET',
      '/api/incidents/query/abteilung/eingang2/{funktionsbereichId}',
      { path: { funktionsbereichId }, query: { veranstaltung_id: veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getAbteilungListe<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getAbteilungListe',
      'GET',
      '/api/incidents/query/abteilung/liste/{veranstaltungId}/{funktionsbereichId}',
      { path: { funktionsbereichId, veranstaltungId } },
      call,
    );
  }

  /**
   * Answers a single IncidentsListResponse object instead of an array, which is why no mark '[]'
   * is given, in contrast to getAbteilungEingang2.
   */
  getAbteilungListe2<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentsListResponse, O> {
    return this.request(
      'getAbteilungListe2',
      'GET',
      '/api/incidents/query/abteilung/liste2/{funktionsbereichId}',
      { path: { funktionsbereichId }, query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }

  getAbteilungPinnwand<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getAbteilungPinnwand',
      'GET',
      '/api/incidents/query/abteilung/pinnwand/{veranstaltungId}/{funktionsbereichId}',
      { path: { funktionsbereichId, veranstaltungId } },
      call,
    );
  }

  /**
   * Takes the same parameters as the other variants ending in 2, but its answer is untyped and
   * must be narrowed.
   */
  getAbteilungPinnwand2<O extends Observe = 'body'>(
    funktionsbereichId: string,
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getAbteilungPinnwand2',
      'GET',
      '/api/incidents/query/abteilung/pinnwand2/{funktionsbereichId}',
      { path: { funktionsbereichId }, query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }
}
