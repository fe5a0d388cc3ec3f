// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerVerwaltungExtensionCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN,
  type PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenAction,
  PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenErfolgreichAction,
  PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenFehlerAction,
} from './actions.command.veranstaltungen-benutzerverwaltung-rolle-berechtigungen-setzen';

@Injectable()
export class VeranstaltungenVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenEffects {
  readonly VeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN,
      BenutzerVerwaltungExtensionCommandService,
      ({
        veranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
        optPayload,
      }: PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenAction) => ({
        request: (service) =>
          service.postVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen(
            veranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
          ),
        success: (payload) =>
          new PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenErfolgreichAction(
            payload,
            veranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenFehlerAction(
            error,
            veranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
