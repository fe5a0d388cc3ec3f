// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FehlerCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FEHLERBESCHREIBUNG_HINZUFUEGEN,
  type PostFehlerbeschreibungHinzufuegenAction,
  PostFehlerbeschreibungHinzufuegenErfolgreichAction,
  PostFehlerbeschreibungHinzufuegenFehlerAction,
} from './actions.command.fehlerbeschreibung-hinzufuegen';

@Injectable()
export class VeranstaltungenFehlerbeschreibungHinzufuegenEffects {
  readonly FehlerbeschreibungHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_FEHLERBESCHREIBUNG_HINZUFUEGEN,
      FehlerCommandService,
      ({ fehlerbeschreibungHinzufuegenRequest, optPayload }: PostFehlerbeschreibungHinzufuegenAction) => ({
        request: (service) => service.postFehlerbeschreibungHinzufuegen(fehlerbeschreibungHinzufuegenRequest),
        success: (payload) =>
          new PostFehlerbeschreibungHinzufuegenErfolgreichAction(
            payload,
            fehlerbeschreibungHinzufuegenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostFehlerbeschreibungHinzufuegenFehlerAction(error, fehlerbeschreibungHinzufuegenRequest, optPayload),
      }),
    ),
  );
}
