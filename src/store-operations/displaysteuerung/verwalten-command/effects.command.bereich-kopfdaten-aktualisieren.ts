// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_KOPFDATEN_AKTUALISIEREN,
  type PostBereichKopfdatenAktualisierenAction,
  PostBereichKopfdatenAktualisierenErfolgreichAction,
  PostBereichKopfdatenAktualisierenFehlerAction,
} from './actions.command.bereich-kopfdaten-aktualisieren';

@Injectable()
export class DisplaysteuerungBereichKopfdatenAktualisierenEffects {
  readonly BereichKopfdatenAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_KOPFDATEN_AKTUALISIEREN,
      VerwaltenCommandService,
      ({ bereichKopfdatenRequest, optPayload }: PostBereichKopfdatenAktualisierenAction) => ({
        request: (service) => service.postBereichKopfdatenAktualisieren(bereichKopfdatenRequest),
        success: (payload) =>
          new PostBereichKopfdatenAktualisierenErfolgreichAction(payload, bereichKopfdatenRequest, optPayload),
        failure: (error) =>
          new PostBereichKopfdatenAktualisierenFehlerAction(error, bereichKopfdatenRequest, optPayload),
      }),
    ),
  );
}
