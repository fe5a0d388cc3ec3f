// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class AdminQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunktionsbereichePruefplaeneAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereichePruefplaeneAdmin',
      'GET',
      '/api/qschecks/query/admin/funktionsbereiche/pruefplaene',
      {},
      call,
    );
  }

  getFunktionsbereicheRollen<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereicheRollen',
      'GET',
      '/api/qschecks/query/admin/funktionsbereiche/rollen',
      {},
      call,
    );
  }

  getPruefplanAdmin<O extends Observe = 'body'>(pruefplanId: string, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getPruefplanAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}',
      { path: { pruefplanId } },
      call,
    );
  }

  getPruefplanAntwortAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    antwortId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanAntwortAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/antworten/{antwortId}',
      { path: { pruefplanId, antwortId } },
      call,
    );
  }

  getPruefplanAntwortenAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanAntwortenAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/antworten',
      { path: { pruefplanId } },
      call,
    );
  }

  getPruefplanPruefaufgabeAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    checklisteId: string,
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefaufgabeAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/checklisten/{checklisteId}/aufgaben/{aufgabeId}',
      { path: { pruefplanId, checklisteId, aufgabeId } },
      call,
    );
  }

  getPruefplanPruefaufgabenAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefaufgabenAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/checklisten/{checklisteId}/aufgaben',
      { path: { pruefplanId, checklisteId } },
      call,
    );
  }

  getPruefplanPruefchecklisteAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefchecklisteAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/checklisten/{checklisteId}',
      { path: { pruefplanId, checklisteId } },
      call,
    );
  }

  getPruefplanPruefchecklistenAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefchecklistenAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/checklisten',
      { path: { pruefplanId } },
      call,
    );
  }

  getPruefplanPruefobjektAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    pruefobjektId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefobjektAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/pruefobjekte/{pruefobjektId}',
      { path: { pruefplanId, pruefobjektId } },
      call,
    );
  }

  getPruefplanPruefobjekteAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanPruefobjekteAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/pruefobjekte',
      { path: { pruefplanId } },
      call,
    );
  }

  getPruefplanRollenControllerAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanRollenControllerAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/rollen/controller',
      { path: { pruefplanId } },
      call,
    );
  }

  getPruefplanRollenPrueferAdmin<O extends Observe = 'body'>(
    pruefplanId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getPruefplanRollenPrueferAdmin',
      'GET',
      '/api/qschecks/query/admin/pruefplaene/{pruefplanId}/rollen/pruefer',
      { path: { pruefplanId } },
      call,
    );
  }
}
