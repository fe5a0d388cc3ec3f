// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_LOGO_AKTUALISIEREN,
  type PostBereichLogoAktualisierenAction,
  PostBereichLogoAktualisierenErfolgreichAction,
  PostBereichLogoAktualisierenFehlerAction,
} from './actions.command.bereich-logo-aktualisieren';

@Injectable()
export class DisplaysteuerungBereichLogoAktualisierenEffects {
  readonly BereichLogoAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_LOGO_AKTUALISIEREN,
      VerwaltenCommandService,
      ({ bereichLogoRequest, optPayload }: PostBereichLogoAktualisierenAction) => ({
        request: (service) => service.postBereichLogoAktualisieren(bereichLogoRequest),
        success: (payload) =>
          new PostBereichLogoAktualisierenErfolgreichAction(payload, bereichLogoRequest, optPayload),
        failure: (error) => new PostBereichLogoAktualisierenFehlerAction(error, bereichLogoRequest, optPayload),
      }),
    ),
  );
}
