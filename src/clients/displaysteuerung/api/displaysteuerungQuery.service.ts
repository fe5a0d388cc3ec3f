// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BereichDetail } from '../model/bereichDetail';
import type { BereichListItem } from '../model/bereichListItem';
import type { DisplaysteuerungBenutzerZugriff } from '../model/displaysteuerungBenutzerZugriff';
import { BASE_PATH } from '../variables';

/**
 * Reads the list of areas, the detail of one area, the user access and the permission of a role,
 * all with GET. Each method hands its own name, a path template and any parameters to the
 * inherited request, and the answer type follows from O, which is 'body' unless the call arguments
 * choose otherwise.
 */
@Injectable({ providedIn: 'root' })
export class DisplaysteuerungQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The key in path has to keep the spelling of the placeholder: bereichId 'b7' belongs to
   * {bereichId}, giving /bereiche/b7/detail.
   */
  getBereichDetail<O extends Observe = 'body'>(bereichId: string, ...call: CallArguments<O>): Answer<BereichDetail, O> {
    return this.request(
      'getBereichDetail',
      'GET',
      '/api/displaysteuerung/query/bereiche/{bereichId}/detail',
      { path: { bereichId } },
      call,
    );
  }

  /**
   * The mark '[]' goes with the array type BereichListItem[]; the calls here that answer a single
   * object carry none.
   */
  getBereicheListe<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<BereichListItem[], O> {
    return this.request('getBereicheListe', 'GET', '/api/displaysteuerung/query/bereiche', { mark: '[]' }, call);
  }

  getDisplaysteuerungBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<DisplaysteuerungBenutzerZugriff, O> {
    return this.request('getDisplaysteuerungBenutzerZugriff', 'GET', '/api/displaysteuerung/query/zugriff', {}, call);
  }

  getDisplaysteuerungRolleBerechtigung<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getDisplaysteuerungRolleBerechtigung',
      'GET',
      '/api/displaysteuerung/query/rollen/{rolleId}/berechtigung',
      { path: { rolleId } },
      call,
    );
  }
}
