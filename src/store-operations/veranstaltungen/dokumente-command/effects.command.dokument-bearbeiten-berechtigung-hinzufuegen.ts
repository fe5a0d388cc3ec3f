// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN,
  type PostDokumentBearbeitenBerechtigungHinzufuegenAction,
  PostDokumentBearbeitenBerechtigungHinzufuegenErfolgreichAction,
  PostDokumentBearbeitenBerechtigungHinzufuegenFehlerAction,
} from './actions.command.dokument-bearbeiten-berechtigung-hinzufuegen';

@Injectable()
export class VeranstaltungenDokumentBearbeitenBerechtigungHinzufuegenEffects {
  readonly DokumentBearbeitenBerechtigungHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN,
      DokumenteCommandService,
      ({ dokumentBerechtigungRequest, optPayload }: PostDokumentBearbeitenBerechtigungHinzufuegenAction) => ({
        request: (service) => service.postDokumentBearbeitenBerechtigungHinzufuegen(dokumentBerechtigungRequest),
        success: (payload) =>
          new PostDokumentBearbeitenBerechtigungHinzufuegenErfolgreichAction(
            payload,
            dokumentBerechtigungRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBearbeitenBerechtigungHinzufuegenFehlerAction(error, dokumentBerechtigungRequest, optPayload),
      }),
    ),
  );
}
