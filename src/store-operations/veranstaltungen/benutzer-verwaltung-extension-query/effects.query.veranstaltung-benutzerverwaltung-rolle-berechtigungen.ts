// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerVerwaltungExtensionQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN,
  type GetVeranstaltungBenutzerverwaltungRolleBerechtigungenAction,
  GetVeranstaltungBenutzerverwaltungRolleBerechtigungenErfolgreichAction,
  GetVeranstaltungBenutzerverwaltungRolleBerechtigungenFehlerAction,
} from './actions.query.veranstaltung-benutzerverwaltung-rolle-berechtigungen';

@Injectable()
export class VeranstaltungenVeranstaltungBenutzerverwaltungRolleBerechtigungenEffects {
  readonly VeranstaltungBenutzerverwaltungRolleBerechtigungen$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN,
      BenutzerVerwaltungExtensionQueryService,
      ({ rolle_id, optPayload }: GetVeranstaltungBenutzerverwaltungRolleBerechtigungenAction) => ({
        request: (service) => service.getVeranstaltungBenutzerverwaltungRolleBerechtigungen(rolle_id),
        success: (payload) =>
          new GetVeranstaltungBenutzerverwaltungRolleBerechtigungenErfolgreichAction(payload, rolle_id, optPayload),
        failure: (error) =>
          new GetVeranstaltungBenutzerverwaltungRolleBerechtigungenFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
