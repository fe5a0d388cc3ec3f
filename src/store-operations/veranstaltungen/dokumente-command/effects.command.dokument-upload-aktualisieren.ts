// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_UPLOAD_AKTUALISIEREN,
  type PostDokumentUploadAktualisierenAction,
  PostDokumentUploadAktualisierenErfolgreichAction,
  PostDokumentUploadAktualisierenFehlerAction,
} from './actions.command.dokument-upload-aktualisieren';

@Injectable()
export class VeranstaltungenDokumentUploadAktualisierenEffects {
  readonly DokumentUploadAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_UPLOAD_AKTUALISIEREN,
      DokumenteCommandService,
      ({ dokumentUploadAktualisierenRequest, optPayload }: PostDokumentUploadAktualisierenAction) => ({
        request: (service) => service.postDokumentUploadAktualisieren(dokumentUploadAktualisierenRequest),
        success: (payload) =>
          new PostDokumentUploadAktualisierenErfolgreichAction(payload, dokumentUploadAktualisierenRequest, optPayload),
        failure: (error) =>
          new PostDokumentUploadAktualisierenFehlerAction(error, dokumentUploadAktualisierenRequest, optPayload),
      }),
    ),
  );
}
