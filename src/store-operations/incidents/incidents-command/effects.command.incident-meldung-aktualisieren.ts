// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_MELDUNG_AKTUALISIEREN,
  type PostIncidentMeldungAktualisierenAction,
  PostIncidentMeldungAktualisierenErfolgreichAction,
  PostIncidentMeldungAktualisierenFehlerAction,
} from './actions.command.incident-meldung-aktualisieren';

/**
 * Connects POST_INCIDENT_MELDUNG_AKTUALISIEREN with postIncidentMeldungAktualisieren and turns the
 * result into an Erfolgreich or a Fehler action. The action class is a type-only import that
 * vanishes at runtime, so the constant given to storeOperation is what identifies the trigger.
 */
@Injectable()
export class IncidentsIncidentMeldungAktualisierenEffects {
  readonly IncidentMeldungAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_MELDUNG_AKTUALISIEREN,
      IncidentsCommandService,
      ({ incidentMeldungRequest, optPayload }: PostIncidentMeldungAktualisierenAction) => ({
        request: (service) => service.postIncidentMeldungAktualisieren(incidentMeldungRequest),
        success: (payload) =>
          new PostIncidentMeldungAktualisierenErfolgreichAction(payload, incidentMeldungRequest, optPayload),
        // The error takes the first position, where the success action has the response; the
        // request and optPayload follow in the same order in both.
        failure: (error) => new PostIncidentMeldungAktualisierenFehlerAction(error, incidentMeldungRequest, optPayload),
      }),
    ),
  );
}
