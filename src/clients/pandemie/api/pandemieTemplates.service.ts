// Generated from api/pandemie.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import type { PandemieMandantOptions } from '../model/pandemieMandantOptions';
import type { PandemieVeranstaltungTypKonfigurationMandantOptions } from '../model/pandemieVeranstaltungTypKonfigurationMandantOptions';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class PandemieTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getPandemieConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getPandemieConfigTypes', 'GET', '/api/pandemie/templates/configtypes', {}, call);
  }

  getPandemieConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    return this.request('getPandemieConstants', 'GET', '/api/pandemie/templates/constants', { mark: '[]' }, call);
  }

  getPandemieEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo[], O> {
    return this.request('getPandemieEntityTypes', 'GET', '/api/pandemie/templates/entitytypes', { mark: '[]' }, call);
  }

  getPandemieMandantOptions<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<PandemieMandantOptions, O> {
    return this.request(
      'getPandemieMandantOptions',
      'GET',
      '/api/pandemie/templates/config/pandemiemandantoptions',
      {},
      call,
    );
  }

  getPandemieVeranstaltungTypKonfigurationMandantOptions<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<PandemieVeranstaltungTypKonfigurationMandantOptions, O> {
    return this.request(
      'getPandemieVeranstaltungTypKonfigurationMandantOptions',
      'GET',
      '/api/pandemie/templates/config/pandemieveranstaltungtypkonfigurationmandantoptions',
      {},
      call,
    );
  }
}
