// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { PhasenChecklistenAufgaben } from '../model/phasenChecklistenAufgaben';
import { BASE_PATH } from '../variables';

/**
 * Reads the Checklisten tasks of one Funktionsbereich through a single GET call built on the
 * inherited request.
 */
@Injectable({ providedIn: 'root' })
export class FunktionsbereicheQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunktionsbereichChecklistenAufgaben<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<PhasenChecklistenAufgaben[], O> {
    // The id of the Funktionsbereich is enough here, no veranstaltungId is sent. The result is an
    // array of PhasenChecklistenAufgaben, which is why the '[]' mark is set.
    return this.request(
      'getFunktionsbereichChecklistenAufgaben',
      'GET',
      '/api/query/veranstaltungen/funktionsbereiche/{funktionsbereichId}/checklistenaufgaben',
      { path: { funktionsbereichId }, mark: '[]' },
      call,
    );
  }
}
