// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  POST_MANDANT_CLEAR_CACHE,
  type PostMandantClearCacheAction,
  PostMandantClearCacheErfolgreichAction,
  PostMandantClearCacheFehlerAction,
} from './actions.command.mandant-clear-cache';

/**
 * Runs the clear-cache command when its action arrives in the store. The effect calls the service
 * without arguments and maps the result or the error to an outcome action, which createEffect
 * dispatches by default.
 */
@Injectable()
export class ApiMandantClearCacheEffects {
  readonly MandantClearCache$ = createEffect(() =>
    storeOperation(POST_MANDANT_CLEAR_CACHE, MandantenService, ({ optPayload }: PostMandantClearCacheAction) => ({
      // Nothing from the action reaches the request; optPayload is used only in the callbacks
      // below.
      request: (service) => service.postMandantClearCache(),
      success: (payload) => new PostMandantClearCacheErfolgreichAction(payload, optPayload),
      failure: (error) => new PostMandantClearCacheFehlerAction(error, optPayload),
    })),
  );
}
