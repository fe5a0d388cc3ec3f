// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_AKTUALISIEREN,
  type PostDokumentAktualisierenAction,
  PostDokumentAktualisierenErfolgreichAction,
  PostDokumentAktualisierenFehlerAction,
} from './actions.command.dokument-aktualisieren';

@Injectable()
export class VeranstaltungenDokumentAktualisierenEffects {
  readonly DokumentAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_AKTUALISIEREN,
      DokumenteCommandService,
      ({ dokumentAktualisierenRequest, optPayload }: PostDokumentAktualisierenAction) => ({
        request: (service) => service.postDokumentAktualisieren(dokumentAktualisierenRequest),
        success: (payload) =>
          new PostDokumentAktualisierenErfolgreichAction(payload, dokumentAktualisierenRequest, optPayload),
        failure: (error) => new PostDokumentAktualisierenFehlerAction(error, dokumentAktualisierenRequest, optPayload),
      }),
    ),
  );
}
