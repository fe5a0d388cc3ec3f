// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FehlerCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FEHLERBILD_HINZUFUEGEN,
  type PostFehlerbildHinzufuegenAction,
  PostFehlerbildHinzufuegenErfolgreichAction,
  PostFehlerbildHinzufuegenFehlerAction,
} from './actions.command.fehlerbild-hinzufuegen';

@Injectable()
export class VeranstaltungenFehlerbildHinzufuegenEffects {
  readonly FehlerbildHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_FEHLERBILD_HINZUFUEGEN,
      FehlerCommandService,
      ({ aufgabeBildRequest, optPayload }: PostFehlerbildHinzufuegenAction) => ({
        request: (service) => service.postFehlerbildHinzufuegen(aufgabeBildRequest),
        success: (payload) => new PostFehlerbildHinzufuegenErfolgreichAction(payload, aufgabeBildRequest, optPayload),
        failure: (error) => new PostFehlerbildHinzufuegenFehlerAction(error, aufgabeBildRequest, optPayload),
      }),
    ),
  );
}
