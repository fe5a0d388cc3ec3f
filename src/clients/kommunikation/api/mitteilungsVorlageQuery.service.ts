// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MitteilungsVorlage } from '../model/mitteilungsVorlage';
import type { MitteilungsVorlageDetail } from '../model/mitteilungsVorlageDetail';
import type { VeranstaltungsTyp } from '../model/veranstaltungsTyp';
import { BASE_PATH } from '../variables';

/**
 * Reads mitteilungsvorlagen: one in detail by its id, the list for a rolle, and the
 * veranstaltungstypen. The two list calls pass mark '[]', the detail call does not.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungsVorlageQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getMitteilungsVorlageDetail<O extends Observe = 'body'>(
    id: string,
    ...call: CallArguments<O>
  ): Answer<MitteilungsVorlageDetail, O> {
    // The id stands before the detail segment, so id 'v7' gives mitteilungsvorlagen/v7/detail.
    return this.request(
      'getMitteilungsVorlageDetail',
      'GET',
      '/api/query/kommunikation/mitteilungsvorlagen/{id}/detail',
      { path: { id } },
      call,
    );
  }

  getMitteilungsVorlageVeranstaltungsTypen<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<VeranstaltungsTyp[], O> {
    // No vorlage id is sent, so the request itself does not tie this list to a single vorlage.
    return this.request(
      'getMitteilungsVorlageVeranstaltungsTypen',
      'GET',
      '/api/query/kommunikation/mitteilungsvorlagen/veranstaltungstypen',
      { mark: '[]' },
      call,
    );
  }

  getRolleMitteilungsVorlageListe<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<MitteilungsVorlage[], O> {
    // The rollen segment marks the value after it as a rolleId, not a vorlage id. The items are
    // MitteilungsVorlage, a separate type from the detail answer.
    return this.request(
      'getRolleMitteilungsVorlageListe',
      'GET',
      '/api/query/kommunikation/mitteilungsvorlagen/rollen/{rolleId}',
      { path: { rolleId }, mark: '[]' },
      call,
    );
  }
}
