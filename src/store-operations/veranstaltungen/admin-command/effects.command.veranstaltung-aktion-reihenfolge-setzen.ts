// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN,
  type PostVeranstaltungAktionReihenfolgeSetzenAction,
  PostVeranstaltungAktionReihenfolgeSetzenErfolgreichAction,
  PostVeranstaltungAktionReihenfolgeSetzenFehlerAction,
} from './actions.command.veranstaltung-aktion-reihenfolge-setzen';

/**
 * Sends a new order as one multi request, so the mapping yields a single outcome for the whole set
 * and not one per moved entry. Both outcomes keep that request, which a reducer can use to apply
 * the order or to see which change did not go through.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAktionReihenfolgeSetzenEffects {
  readonly VeranstaltungAktionReihenfolgeSetzen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN,
      AdminCommandService,
      ({
        veranstaltungAktionReihenfolgeSetzenMultiRequest,
        optPayload,
      }: PostVeranstaltungAktionReihenfolgeSetzenAction) => ({
        // Passes the set on as it is; no sorting or check for duplicates happens here.
        request: (service) =>
          service.postVeranstaltungAktionReihenfolgeSetzen(veranstaltungAktionReihenfolgeSetzenMultiRequest),
        success: (payload) =>
          new PostVeranstaltungAktionReihenfolgeSetzenErfolgreichAction(
            payload,
            veranstaltungAktionReihenfolgeSetzenMultiRequest,
            optPayload,
          ),
        // Holds the order that was asked for, not the previous one, so a reducer that wants to go
        // back must have kept the old order itself.
        failure: (error) =>
          new PostVeranstaltungAktionReihenfolgeSetzenFehlerAction(
            error,
            veranstaltungAktionReihenfolgeSetzenMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
