// Generated from api/pandemie.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ChecklistePandemieLevelInfo } from '../model/checklistePandemieLevelInfo';
import type { Landkreis } from '../model/landkreis';
import type { VeranstaltungPandemieInfo } from '../model/veranstaltungPandemieInfo';
import { BASE_PATH } from '../variables';

/**
 * Reads pandemie data by GET: level info for a checkliste, info for a veranstaltung, and the
 * landkreise as a typed list or as an Excel file. The two info calls need an id in the path, the
 * landkreise calls take none. In these paths query comes after pandemie, the reverse of the
 * kommunikation query services.
 */
@Injectable({ providedIn: 'root' })
export class PandemieQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getChecklistePandemieLevelInfo<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<ChecklistePandemieLevelInfo, O> {
    return this.request(
      'getChecklistePandemieLevelInfo',
      'GET',
      '/api/pandemie/query/checklisten/{checklisteId}/levelinfo',
      { path: { checklisteId } },
      call,
    );
  }

  getLandkreise<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Landkreis[], O> {
    // The mark '[]' goes with the array answer; the Excel variant below has an accept list in its
    // place.
    return this.request('getLandkreise', 'GET', '/api/pandemie/query/landkreise', { mark: '[]' }, call);
  }

  getLandkreiseExcel<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    // The answer is a Blob, so the caller handles it as file content and not as Landkreis objects.
    return this.request('getLandkreiseExcel', 'GET', '/api/pandemie/query/landkreise/excel', { accept: [] }, call);
  }

  getVeranstaltungPandemieInfo<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungPandemieInfo, O> {
    return this.request(
      'getVeranstaltungPandemieInfo',
      'GET',
      '/api/pandemie/query/veranstaltungen/{veranstaltungId}/pandemieinfo',
      { path: { veranstaltungId } },
      call,
    );
  }
}
