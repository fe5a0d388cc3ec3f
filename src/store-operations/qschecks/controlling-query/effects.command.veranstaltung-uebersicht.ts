// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_UEBERSICHT,
  type GetVeranstaltungUebersichtAction,
  GetVeranstaltungUebersichtErfolgreichAction,
  GetVeranstaltungUebersichtFehlerAction,
} from './actions.command.veranstaltung-uebersicht';

/**
 * Loads the Veranstaltung overview when its start action arrives and turns the answer into an
 * Erfolgreich action or the error into a Fehler action. It takes the same request field as the
 * Excel export of the Veranstaltung, but here the answer travels on into the store.
 */
@Injectable()
export class QschecksVeranstaltungUebersichtEffects {
  readonly VeranstaltungUebersicht$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_UEBERSICHT,
      ControllingQueryService,
      ({ veranstaltungUebersichtRequest, optPayload }: GetVeranstaltungUebersichtAction) => ({
        request: (service) => service.getVeranstaltungUebersicht(veranstaltungUebersichtRequest),
        success: (payload) =>
          new GetVeranstaltungUebersichtErfolgreichAction(payload, veranstaltungUebersichtRequest, optPayload),
        // Keeps the request beside the error, so a handler can tell which overview failed or start
        // the same one again.
        failure: (error) =>
          new GetVeranstaltungUebersichtFehlerAction(error, veranstaltungUebersichtRequest, optPayload),
      }),
    ),
  );
}
