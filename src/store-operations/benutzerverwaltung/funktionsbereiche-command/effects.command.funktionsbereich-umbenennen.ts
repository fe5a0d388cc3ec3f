// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_UMBENENNEN,
  type PostFunktionsbereichUmbenennenAction,
  PostFunktionsbereichUmbenennenErfolgreichAction,
  PostFunktionsbereichUmbenennenFehlerAction,
} from './actions.command.funktionsbereich-umbenennen';

/**
 * Connects the action for renaming a Funktionsbereich to the backend call. The effect listens for
 * the starting type and emits one of the two outcome types, so its own results do not trigger it
 * again.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichUmbenennenEffects {
  readonly FunktionsbereichUmbenennen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_UMBENENNEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichUmbenennenRequest, optPayload }: PostFunktionsbereichUmbenennenAction) => ({
        request: (service) => service.postFunktionsbereichUmbenennen(funktionsbereichUmbenennenRequest),
        success: (payload) =>
          new PostFunktionsbereichUmbenennenErfolgreichAction(payload, funktionsbereichUmbenennenRequest, optPayload),
        // Carries the rejected rename along, so a reducer that already showed the new name knows
        // which change to undo.
        failure: (error) =>
          new PostFunktionsbereichUmbenennenFehlerAction(error, funktionsbereichUmbenennenRequest, optPayload),
      }),
    ),
  );
}
