// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML,
  type GetVeranstaltungFunktionsbereichPruefberichtXmlAction,
  GetVeranstaltungFunktionsbereichPruefberichtXmlErfolgreichAction,
  GetVeranstaltungFunktionsbereichPruefberichtXmlFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-pruefbericht-xml';

/**
 * Handles the XML request for the Pruefbericht of a Funktionsbereich, from the load action to the
 * success or failure action. The mapping function only builds callbacks; the service is not called
 * until the request callback is invoked. What the request delivers on success is not stored in the
 * follow-up action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichPruefberichtXmlEffects {
  readonly VeranstaltungFunktionsbereichPruefberichtXml$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichPruefberichtXmlAction) => ({
        request: (service) =>
          service.getVeranstaltungFunktionsbereichPruefberichtXml(veranstaltung_id, funktionsbereich_id),
        // A reducer learns from this action which Funktionsbereich was requested, but has no XML
        // content to keep.
        success: () =>
          new GetVeranstaltungFunktionsbereichPruefberichtXmlErfolgreichAction(
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
        // Here the callback's argument is used, so the cause of the failure reaches the store
        // together with both ids.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichPruefberichtXmlFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
      }),
    ),
  );
}
