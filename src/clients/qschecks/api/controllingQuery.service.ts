// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { SaisonUebersicht } from '../model/saisonUebersicht';
import type { SaisonUebersichtRequest } from '../model/saisonUebersichtRequest';
import type { VeranstaltungUebersicht } from '../model/veranstaltungUebersicht';
import type { VeranstaltungUebersichtRequest } from '../model/veranstaltungUebersichtRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class ControllingQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunktionsbereichePruefplaeneControlling<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereichePruefplaeneControlling',
      'GET',
      '/api/qschecks/query/controlling/funktionsbereiche/pruefplaene',
      {},
      call,
    );
  }

  getPrueflaufControlling<O extends Observe = 'body'>(
    prueflaufId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPrueflaufControlling',
      'GET',
      '/api/qschecks/query/controlling/prueflauf/{prueflaufId}',
      { path: { prueflaufId } },
      call,
    );
  }

  getPrueflaufExcel<O extends Observe = 'body'>(prueflaufId: string, ...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getPrueflaufExcel',
      'GET',
      '/api/qschecks/query/controlling/prueflauf/{prueflaufId}/excel',
      { path: { prueflaufId }, accept: [] },
      call,
    );
  }

  getPruefplanSaisonFilter<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanSaisonFilter',
      'GET',
      '/api/qschecks/query/controlling/pruefplaene/{pruefplanId}/saisonfilter',
      { path: { pruefplanId } },
      call,
    );
  }

  getSaisonUebersicht<O extends Observe = 'body'>(
    body: SaisonUebersichtRequest,
    ...call: CallArguments<O>
  ): Answer<SaisonUebersicht, O> {
    return this.request(
      'getSaisonUebersicht',
      'POST',
      '/api/qschecks/query/controlling/saison/uebersicht',
      { body },
      call,
    );
  }

  getSaisonUebersichtExcel<O extends Observe = 'body'>(
    body: SaisonUebersichtRequest,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getSaisonUebersichtExcel',
      'POST',
      '/api/qschecks/query/controlling/saison/uebersicht/excel',
      { body, accept: [] },
      call,
    );
  }

  getVeranstaltungExcel<O extends Observe = 'body'>(
    body: VeranstaltungUebersichtRequest,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungExcel',
      'POST',
      '/api/qschecks/query/controlling/veranstaltung/excel',
      { body, accept: [] },
      call,
    );
  }

  getVeranstaltungUebersicht<O extends Observe = 'body'>(
    body: VeranstaltungUebersichtRequest,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungUebersicht, O> {
    return this.request(
      'getVeranstaltungUebersicht',
      'POST',
      '/api/qschecks/query/controlling/veranstaltung/uebersicht',
      { body },
      call,
    );
  }
}
