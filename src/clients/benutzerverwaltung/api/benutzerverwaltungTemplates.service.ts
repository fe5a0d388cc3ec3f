// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerIdentifier } from '../model/benutzerIdentifier';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import type { FunktionsbereichIdentifier } from '../model/funktionsbereichIdentifier';
import type { RolleIdentifier } from '../model/rolleIdentifier';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class BenutzerverwaltungTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getBenutzerIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<BenutzerIdentifier, O> {
    return this.request(
      'getBenutzerIdentifier',
      'GET',
      '/api/benutzerverwaltung/templates/identifier/benutzer',
      {},
      call,
    );
  }

  getConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo, O> {
    return this.request('getConstants', 'GET', '/api/benutzerverwaltung/templates/constants', {}, call);
  }

  getEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo, O> {
    return this.request('getEntityTypes', 'GET', '/api/benutzerverwaltung/templates/entitytypes', {}, call);
  }

  getFunktionsbereichIdentifier<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichIdentifier, O> {
    return this.request(
      'getFunktionsbereichIdentifier',
      'GET',
      '/api/benutzerverwaltung/templates/identifier/funktionsbereich',
      {},
      call,
    );
  }

  getRolleIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<RolleIdentifier, O> {
    return this.request('getRolleIdentifier', 'GET', '/api/benutzerverwaltung/templates/identifier/rolle', {}, call);
  }
}
