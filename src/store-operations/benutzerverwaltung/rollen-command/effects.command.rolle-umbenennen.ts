// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_UMBENENNEN,
  type PostRolleUmbenennenAction,
  PostRolleUmbenennenErfolgreichAction,
  PostRolleUmbenennenFehlerAction,
} from './actions.command.rolle-umbenennen';

/**
 * Connects the action for renaming a role with its service call. The request object is both the
 * body of the call and part of the result action, so a reducer can read the requested change from
 * the success action without relying on the response. The failure path keeps the same context
 * beside the error.
 */
@Injectable()
export class BenutzerverwaltungRolleUmbenennenEffects {
  readonly RolleUmbenennen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_UMBENENNEN,
      RollenCommandService,
      ({ rolleUmbenennenRequest, optPayload }: PostRolleUmbenennenAction) => ({
        request: (service) => service.postRolleUmbenennen(rolleUmbenennenRequest),
        success: (payload) => new PostRolleUmbenennenErfolgreichAction(payload, rolleUmbenennenRequest, optPayload),
        failure: (error) => new PostRolleUmbenennenFehlerAction(error, rolleUmbenennenRequest, optPayload),
      }),
    ),
  );
}
