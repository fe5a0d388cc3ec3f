// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

/**
 * Reads the administrative views of areas, roles by Funktionsbereich and triggers, using GET paths
 * under /query/verwalten. All four answers are typed unknown, so callers must narrow them before
 * use.
 */
@Injectable({ providedIn: 'root' })
export class VerwaltenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Differs from getBereichDetail of DisplaysteuerungQueryService by the verwalten segment in the
   * path and by its untyped answer; the two are not interchangeable for a caller that relies on
   * BereichDetail.
   */
  getBereichDetailAdmin<O extends Observe = 'body'>(bereichId: string, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getBereichDetailAdmin',
      'GET',
      '/api/displaysteuerung/query/verwalten/bereiche/{bereichId}/detail',
      { path: { bereichId } },
      call,
    );
  }

  /**
   * Passes no mark '[]', unlike getBereicheListe, because the answer is not declared as an array.
   */
  getBereicheListeAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getBereicheListeAdmin', 'GET', '/api/displaysteuerung/query/verwalten/bereiche', {}, call);
  }

  getFunktionsbereicheRollen<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereicheRollen',
      'GET',
      '/api/displaysteuerung/query/verwalten/funktionsbereiche/rollen',
      {},
      call,
    );
  }

  getTriggerListAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getTriggerListAdmin', 'GET', '/api/displaysteuerung/query/verwalten/trigger', {}, call);
  }
}
