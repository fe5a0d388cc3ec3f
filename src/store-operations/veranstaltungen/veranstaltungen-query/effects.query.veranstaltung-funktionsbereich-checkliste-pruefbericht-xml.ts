// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML,
  type GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlErfolgreichAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-checkliste-pruefbericht-xml';

/**
 * Requests the XML form of a Checkliste's Pruefbericht and signals completion or failure through
 * actions. The class holds no state of its own: everything a callback needs comes from the action
 * that was destructured for it. Because of that, the follow-up action names the ids of its own
 * request, even if another request was started in between.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichChecklistePruefberichtXmlEffects {
  readonly VeranstaltungFunktionsbereichChecklistePruefberichtXml$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        checkliste_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlAction) => ({
        // All three ids are needed to address the Checkliste, in the same order as in the
        // follow-up actions.
        request: (service) =>
          service.getVeranstaltungFunktionsbereichChecklistePruefberichtXml(
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
          ),
        // No payload is forwarded, so a reducer can note that the XML request succeeded but does
        // not receive the XML from this action.
        success: () =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlErfolgreichAction(
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
        // The ids and optPayload are repeated so that the error can be matched to the request that
        // caused it.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
      }),
    ),
  );
}
