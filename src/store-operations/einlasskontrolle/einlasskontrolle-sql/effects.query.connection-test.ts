// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleSqlService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_CONNECTION_TEST,
  type GetConnectionTestAction,
  GetConnectionTestErfolgreichAction,
  GetConnectionTestFehlerAction,
} from './actions.query.connection-test';

/**
 * The service class is handed over as a value, so its import must not become a type-only one.
 */
@Injectable()
export class EinlasskontrolleConnectionTestEffects {
  /**
   * The fields of the returned object split the work: request makes the call, and success or
   * failure builds the action that is dispatched next.
   */
  readonly ConnectionTest$ = createEffect(() =>
    storeOperation(GET_CONNECTION_TEST, EinlasskontrolleSqlService, ({ optPayload }: GetConnectionTestAction) => ({
      request: (service) => service.getConnectionTest(),
      success: (payload) => new GetConnectionTestErfolgreichAction(payload, optPayload),
      // Reports a failed test through the store, so reducers have to handle it there.
      failure: (error) => new GetConnectionTestFehlerAction(error, optPayload),
    })),
  );
}
