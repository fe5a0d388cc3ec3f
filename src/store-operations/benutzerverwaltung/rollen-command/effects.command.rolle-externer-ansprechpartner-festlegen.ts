// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN,
  type PostRolleExternerAnsprechpartnerFestlegenAction,
  PostRolleExternerAnsprechpartnerFestlegenErfolgreichAction,
  PostRolleExternerAnsprechpartnerFestlegenFehlerAction,
} from './actions.command.rolle-externer-ansprechpartner-festlegen';

/**
 * Connects the action for setting a role's external contact with its service call. The action type
 * selects the trigger, RollenCommandService supplies the client, and the mapping function
 * describes what to send and which action to build from the outcome. The two result branches take
 * the same request and optPayload and differ in their first argument: the response or the error.
 */
@Injectable()
export class BenutzerverwaltungRolleExternerAnsprechpartnerFestlegenEffects {
  readonly RolleExternerAnsprechpartnerFestlegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_EXTERNER_ANSPRECHPARTNER_FESTLEGEN,
      RollenCommandService,
      ({
        rolleExternerAnsprechpartnerFestlegenRequest,
        optPayload,
      }: PostRolleExternerAnsprechpartnerFestlegenAction) => ({
        // Passes on the request object itself, the same reference that the result actions later
        // hold.
        request: (service) =>
          service.postRolleExternerAnsprechpartnerFestlegen(rolleExternerAnsprechpartnerFestlegenRequest),
        success: (payload) =>
          new PostRolleExternerAnsprechpartnerFestlegenErfolgreichAction(
            payload,
            rolleExternerAnsprechpartnerFestlegenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostRolleExternerAnsprechpartnerFestlegenFehlerAction(
            error,
            rolleExternerAnsprechpartnerFestlegenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
