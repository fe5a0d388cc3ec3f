// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { FunktionsbereichDetail } from '../model/funktionsbereichDetail';
import type { FunktionsbereichRollen } from '../model/funktionsbereichRollen';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class FunktionsbereicheQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunktionsbereichAdmins<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereichAdmins',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/{funktionsbereichId}/admins',
      { path: { funktionsbereichId } },
      call,
    );
  }

  getFunktionsbereichDetail<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichDetail, O> {
    return this.request(
      'getFunktionsbereichDetail',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/{funktionsbereichId}',
      { path: { funktionsbereichId } },
      call,
    );
  }

  getFunktionsbereichFreigabeRollen<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereichFreigabeRollen',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/{funktionsbereichId}/freigaberollen',
      { path: { funktionsbereichId } },
      call,
    );
  }

  getFunktionsbereichRollen<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichRollen, O> {
    return this.request(
      'getFunktionsbereichRollen',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/{funktionsbereichId}/rollen',
      { path: { funktionsbereichId } },
      call,
    );
  }

  getFunktionsbereiche<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getFunktionsbereiche', 'GET', '/api/query/benutzerverwaltung/funktionsbereiche', {}, call);
  }

  getFunktionsbereicheRollen<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereicheRollen',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/rollen',
      {},
      call,
    );
  }

  getFunktionsbereicheRollenAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereicheRollenAdmin',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/rollen/admin',
      {},
      call,
    );
  }

  getFunktionsbereicheRollenAlle<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereicheRollenAlle',
      'GET',
      '/api/query/benutzerverwaltung/funktionsbereiche/rollen/alle',
      {},
      call,
    );
  }
}
