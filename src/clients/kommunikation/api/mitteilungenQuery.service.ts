// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { DatumGruppeMitteilungen } from '../model/datumGruppeMitteilungen';
import type { Mitteilung } from '../model/mitteilung';
import { BASE_PATH } from '../variables';

/**
 * Reads mitteilungen, either across the board, for one korrelationId, or just the empfaenger of a
 * single mitteilung. The korrelationId calls come in four variants: with or without the gesendet
 * segment, and each of these flat or grouped. Grouping has its own endpoints, and this class does
 * no filtering or sorting itself.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getMitteilungEmpfaenger<O extends Observe = 'body'>(
    mitteilungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The literal details segment sets this mitteilungId apart from the korrelationId paths. The
    // answer is unknown, so no mark is passed and the caller must check whether it got a list.
    return this.request(
      'getMitteilungEmpfaenger',
      'GET',
      '/api/query/kommunikation/mitteilungen/details/{mitteilungId}/empfaenger',
      { path: { mitteilungId } },
      call,
    );
  }

  getMitteilungen<O extends Observe = 'body'>(
    korrelationId: string,
    ...call: CallArguments<O>
  ): Answer<Mitteilung[], O> {
    // The korrelationId fills the segment where getMitteilungenAlle has the literal alle, so the
    // value 'alle' would lead to the same path as that method.
    return this.request(
      'getMitteilungen',
      'GET',
      '/api/query/kommunikation/mitteilungen/{korrelationId}',
      { path: { korrelationId }, mark: '[]' },
      call,
    );
  }

  getMitteilungenAlle<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Mitteilung[], O> {
    return this.request(
      'getMitteilungenAlle',
      'GET',
      '/api/query/kommunikation/mitteilungen/alle',
      { mark: '[]' },
      call,
    );
  }

  getMitteilungenGesendet<O extends Observe = 'body'>(
    korrelationId: string,
    ...call: CallArguments<O>
  ): Answer<Mitteilung[], O> {
    return this.request(
      'getMitteilungenGesendet',
      'GET',
      '/api/query/kommunikation/mitteilungen/{korrelationId}/gesendet',
      { path: { korrelationId }, mark: '[]' },
      call,
    );
  }

  getMitteilungenGesendetGruppiert<O extends Observe = 'body'>(
    korrelationId: string,
    ...call: CallArguments<O>
  ): Answer<DatumGruppeMitteilungen[], O> {
    // With korrelationId 'k1' the path ends in mitteilungen/k1/gesendet/gruppiert. The groups are
    // open records, so their fields are not checked at compile time.
    return this.request(
      'getMitteilungenGesendetGruppiert',
      'GET',
      '/api/query/kommunikation/mitteilungen/{korrelationId}/gesendet/gruppiert',
      { path: { korrelationId }, mark: '[]' },
      call,
    );
  }

  getMitteilungenGruppiert<O extends Observe = 'body'>(
    korrelationId: string,
    ...call: CallArguments<O>
  ): Answer<DatumGruppeMitteilungen[], O> {
    return this.request(
      'getMitteilungenGruppiert',
      'GET',
      '/api/query/kommunikation/mitteilungen/{korrelationId}/gruppiert',
      { path: { korrelationId }, mark: '[]' },
      call,
    );
  }
}
