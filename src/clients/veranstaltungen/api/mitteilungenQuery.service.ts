// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { DatumGruppeMitteilungen } from '../model/datumGruppeMitteilungen';
import type { VeranstaltungMitteilungBerechtigung } from '../model/veranstaltungMitteilungBerechtigung';
import type { VeranstaltungMitteilungsVorlage } from '../model/veranstaltungMitteilungsVorlage';
import { BASE_PATH } from '../variables';

/**
 * Reads the Mitteilungen of one Veranstaltung, the permission that goes with them and the
 * templates on offer. The methods take the same veranstaltungId and differ in the last part of the
 * address and in the answer type. Calls that answer with an array set the '[]' mark, while the
 * permission, a single object, goes without it.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getMitteilungenGruppiert<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<DatumGruppeMitteilungen[], O> {
    return this.request(
      'getMitteilungenGruppiert',
      'GET',
      '/api/query/veranstaltungen/mitteilungen/{veranstaltungId}/gruppiert',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }

  /**
   * Shares the type DatumGruppeMitteilungen[] with getMitteilungenGruppiert, so the compiler can't
   * tell the two results apart; only the 'gesendet' segment in the address does.
   */
  getMitteilungenGesendetGruppiert<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<DatumGruppeMitteilungen[], O> {
    return this.request(
      'getMitteilungenGesendetGruppiert',
      'GET',
      '/api/query/veranstaltungen/mitteilungen/{veranstaltungId}/gesendet/gruppiert',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getVeranstaltungMitteilungBerechtigung<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungMitteilungBerechtigung, O> {
    // The id comes before 'berechtigung' in this address, and the answer is one object for the
    // whole Veranstaltung, not one per Mitteilung.
    return this.request(
      'getVeranstaltungMitteilungBerechtigung',
      'GET',
      '/api/query/veranstaltungen/mitteilungen/{veranstaltungId}/berechtigung',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungMitteilungsVorlagen<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungMitteilungsVorlage[], O> {
    return this.request(
      'getVeranstaltungMitteilungsVorlagen',
      'GET',
      '/api/query/veranstaltungen/mitteilungen/{veranstaltungId}/mitteilungsvorlagen',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }
}
