// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_HINZUFUEGEN,
  type PostDokumentHinzufuegenAction,
  PostDokumentHinzufuegenErfolgreichAction,
  PostDokumentHinzufuegenFehlerAction,
} from './actions.command.dokument-hinzufuegen';

@Injectable()
export class VeranstaltungenDokumentHinzufuegenEffects {
  readonly DokumentHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_HINZUFUEGEN,
      DokumenteCommandService,
      ({ dokumentHinzufuegenRequest, optPayload }: PostDokumentHinzufuegenAction) => ({
        request: (service) => service.postDokumentHinzufuegen(dokumentHinzufuegenRequest),
        success: (payload) =>
          new PostDokumentHinzufuegenErfolgreichAction(payload, dokumentHinzufuegenRequest, optPayload),
        failure: (error) => new PostDokumentHinzufuegenFehlerAction(error, dokumentHinzufuegenRequest, optPayload),
      }),
    ),
  );
}
