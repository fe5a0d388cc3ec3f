// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { EinlasskontrolleBenutzerZugriff } from '../model/einlasskontrolleBenutzerZugriff';
import type { EinlasskontrolleRolleBerechtigung } from '../model/einlasskontrolleRolleBerechtigung';
import { BASE_PATH } from '../variables';

/**
 * Reads the user access, the permission of one role and the protocol as an Excel file, all with
 * GET. The first two answer with model types, the last with a Blob.
 */
@Injectable({ providedIn: 'root' })
export class EinlasskontrolleQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getEinlasskontrolleBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<EinlasskontrolleBenutzerZugriff, O> {
    return this.request('getEinlasskontrolleBenutzerZugriff', 'GET', '/api/einlasskontrolle/query/zugriff', {}, call);
  }

  getEinlasskontrolleRolle<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<EinlasskontrolleRolleBerechtigung, O> {
    return this.request(
      'getEinlasskontrolleRolle',
      'GET',
      '/api/einlasskontrolle/query/rollen/{rolleId}',
      { path: { rolleId } },
      call,
    );
  }

  /**
   * The optional flag comes before the call arguments, so passing those means filling the first
   * position too, with undefined if need be. The camelCase argument travels as the query parameter
   * alte_daten_entfernen. The empty accept list is set on this call alone, the one that answers
   * with a Blob.
   */
  getProtokollExcel<O extends Observe = 'body'>(
    alteDatenEntfernen?: boolean | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getProtokollExcel',
      'GET',
      '/api/einlasskontrolle/query/protokoll/excel',
      { query: { alte_daten_entfernen: alteDatenEntfernen }, accept: [] },
      call,
    );
  }
}
