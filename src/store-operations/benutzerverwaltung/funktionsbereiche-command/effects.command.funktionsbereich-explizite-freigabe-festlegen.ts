// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN,
  type PostFunktionsbereichExpliziteFreigabeFestlegenAction,
  PostFunktionsbereichExpliziteFreigabeFestlegenErfolgreichAction,
  PostFunktionsbereichExpliziteFreigabeFestlegenFehlerAction,
} from './actions.command.funktionsbereich-explizite-freigabe-festlegen';

/**
 * Connects the action that sets whether a Funktionsbereich needs explicit release to the backend
 * call. The request's field name is longer than the operation's name, and destructuring relies on
 * it matching the property of the action class exactly. From there the same object goes to the
 * service and into either outcome action, with optPayload passed along untouched.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichExpliziteFreigabeFestlegenEffects {
  readonly FunktionsbereichExpliziteFreigabeFestlegen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN,
      FunktionsbereicheCommandService,
      ({
        funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
        optPayload,
      }: PostFunktionsbereichExpliziteFreigabeFestlegenAction) => ({
        request: (service) =>
          service.postFunktionsbereichExpliziteFreigabeFestlegen(
            funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
          ),
        // Because the requested setting is repeated beside the response, a reducer can update its
        // state from the request when the payload does not contain the setting.
        success: (payload) =>
          new PostFunktionsbereichExpliziteFreigabeFestlegenErfolgreichAction(
            payload,
            funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostFunktionsbereichExpliziteFreigabeFestlegenFehlerAction(
            error,
            funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
