// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ChecklistenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_AUFGABEN,
  type GetChecklisteAufgabenAction,
  GetChecklisteAufgabenErfolgreichAction,
  GetChecklisteAufgabenFehlerAction,
} from './actions.query.checkliste-aufgaben';

/**
 * Loads the tasks of a checklist when the starting action is dispatched, then reports the result
 * as a new action. The outcome types differ from the one listened to, so the effect does not
 * trigger itself.
 */
@Injectable()
export class VeranstaltungenChecklisteAufgabenEffects {
  readonly ChecklisteAufgaben$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_AUFGABEN,
      ChecklistenQueryService,
      ({ checkliste_id, optPayload }: GetChecklisteAufgabenAction) => ({
        // The id is the sole argument of the call; optPayload is not sent.
        request: (service) => service.getChecklisteAufgaben(checkliste_id),
        // Repeating the id lets a reducer file the tasks under the right checklist even when
        // several loads overlap.
        success: (payload) => new GetChecklisteAufgabenErfolgreichAction(payload, checkliste_id, optPayload),
        failure: (error) => new GetChecklisteAufgabenFehlerAction(error, checkliste_id, optPayload),
      }),
    ),
  );
}
