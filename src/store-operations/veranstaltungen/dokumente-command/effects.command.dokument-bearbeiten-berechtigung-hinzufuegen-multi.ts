// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI,
  type PostDokumentBearbeitenBerechtigungHinzufuegenMultiAction,
  PostDokumentBearbeitenBerechtigungHinzufuegenMultiErfolgreichAction,
  PostDokumentBearbeitenBerechtigungHinzufuegenMultiFehlerAction,
} from './actions.command.dokument-bearbeiten-berechtigung-hinzufuegen-multi';

@Injectable()
export class VeranstaltungenDokumentBearbeitenBerechtigungHinzufuegenMultiEffects {
  readonly DokumentBearbeitenBerechtigungHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI,
      DokumenteCommandService,
      ({ dokumentBerechtigungMultiRequest, optPayload }: PostDokumentBearbeitenBerechtigungHinzufuegenMultiAction) => ({
        request: (service) =>
          service.postDokumentBearbeitenBerechtigungHinzufuegenMulti(dokumentBerechtigungMultiRequest),
        success: (payload) =>
          new PostDokumentBearbeitenBerechtigungHinzufuegenMultiErfolgreichAction(
            payload,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBearbeitenBerechtigungHinzufuegenMultiFehlerAction(
            error,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
