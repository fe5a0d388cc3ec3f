// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { DienstplanFunktionsbereich2 } from '../model/dienstplanFunktionsbereich2';
import { BASE_PATH } from '../variables';

/**
 * Reads the duty roster of one event as a list of functional areas, each holding its entries and
 * their phone numbers.
 */
@Injectable({ providedIn: 'root' })
export class DienstplanQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getVeranstaltungDienstplan2<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<DienstplanFunktionsbereich2[], O> {
    // The path key must equal the placeholder name. Unlike the qschecks reads, this call also
    // passes a mark, next to an array answer type.
    return this.request(
      'getVeranstaltungDienstplan2',
      'GET',
      '/api/query/veranstaltungen-dienstplan/{veranstaltungId}',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }
}
