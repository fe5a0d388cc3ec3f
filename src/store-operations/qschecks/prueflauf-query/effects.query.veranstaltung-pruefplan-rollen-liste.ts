// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE,
  type GetVeranstaltungPruefplanRollenListeAction,
  GetVeranstaltungPruefplanRollenListeErfolgreichAction,
  GetVeranstaltungPruefplanRollenListeFehlerAction,
} from './actions.query.veranstaltung-pruefplan-rollen-liste';

/**
 * Maps the GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE action to a client call for one
 * veranstaltung_id and wraps the answer or the error in a follow-up action. The id and optPayload
 * are taken from the start action, not from the response.
 */
@Injectable()
export class QschecksVeranstaltungPruefplanRollenListeEffects {
  readonly VeranstaltungPruefplanRollenListe$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE,
      PrueflaufQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungPruefplanRollenListeAction) => ({
        request: (service) => service.getVeranstaltungPruefplanRollenListe(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungPruefplanRollenListeErfolgreichAction(payload, veranstaltung_id, optPayload),
        // The error takes the place the payload has on success; the id after it shows which load
        // failed.
        failure: (error) => new GetVeranstaltungPruefplanRollenListeFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
