// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN,
  type PostRolleVeranstaltungHomeSichtbarkeitFestlegenAction,
  PostRolleVeranstaltungHomeSichtbarkeitFestlegenErfolgreichAction,
  PostRolleVeranstaltungHomeSichtbarkeitFestlegenFehlerAction,
} from './actions.command.rolle-veranstaltung-home-sichtbarkeit-festlegen';

/**
 * Connects the action for setting a role's VeranstaltungHome visibility with its service call.
 * storeOperation gets the triggering action type, the service class and a function that maps one
 * action to its request, success and failure callbacks. Since these close over one action's
 * values, the results of two such actions each keep their own request and optPayload.
 */
@Injectable()
export class BenutzerverwaltungRolleVeranstaltungHomeSichtbarkeitFestlegenEffects {
  readonly RolleVeranstaltungHomeSichtbarkeitFestlegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_VERANSTALTUNG_HOME_SICHTBARKEIT_FESTLEGEN,
      RollenCommandService,
      ({
        rolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
        optPayload,
      }: PostRolleVeranstaltungHomeSichtbarkeitFestlegenAction) => ({
        request: (service) =>
          service.postRolleVeranstaltungHomeSichtbarkeitFestlegen(rolleVeranstaltungHomeSichtbarkeitFestlegenRequest),
        // Runs with the response of the call above; the request is added so that reducers need not
        // remember what was pending.
        success: (payload) =>
          new PostRolleVeranstaltungHomeSichtbarkeitFestlegenErfolgreichAction(
            payload,
            rolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
            optPayload,
          ),
        // Takes the same trailing arguments as the success branch, so code that reads the request
        // or optPayload works for both outcomes.
        failure: (error) =>
          new PostRolleVeranstaltungHomeSichtbarkeitFestlegenFehlerAction(
            error,
            rolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
