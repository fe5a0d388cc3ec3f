// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_XML,
  type GetVeranstaltungPruefberichtXmlAction,
  GetVeranstaltungPruefberichtXmlErfolgreichAction,
  GetVeranstaltungPruefberichtXmlFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-xml';

/**
 * Loads the Pruefbericht XML for a whole Veranstaltung and hands the result to the store inside
 * the success action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtXmlEffects {
  readonly VeranstaltungPruefberichtXml$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_XML,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungPruefberichtXmlAction) => ({
        request: (service) => service.getVeranstaltungPruefberichtXml(veranstaltung_id),
        // This XML effect forwards its payload, whereas those for a Funktionsbereich or a
        // Checkliste drop theirs, so reducers cannot treat the three alike.
        success: (payload) =>
          new GetVeranstaltungPruefberichtXmlErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungPruefberichtXmlFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
