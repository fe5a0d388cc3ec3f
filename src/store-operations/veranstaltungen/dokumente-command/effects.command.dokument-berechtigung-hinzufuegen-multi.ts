// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI,
  type PostDokumentBerechtigungHinzufuegenMultiAction,
  PostDokumentBerechtigungHinzufuegenMultiErfolgreichAction,
  PostDokumentBerechtigungHinzufuegenMultiFehlerAction,
} from './actions.command.dokument-berechtigung-hinzufuegen-multi';

@Injectable()
export class VeranstaltungenDokumentBerechtigungHinzufuegenMultiEffects {
  readonly DokumentBerechtigungHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI,
      DokumenteCommandService,
      ({ dokumentBerechtigungMultiRequest, optPayload }: PostDokumentBerechtigungHinzufuegenMultiAction) => ({
        request: (service) => service.postDokumentBerechtigungHinzufuegenMulti(dokumentBerechtigungMultiRequest),
        success: (payload) =>
          new PostDokumentBerechtigungHinzufuegenMultiErfolgreichAction(
            payload,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBerechtigungHinzufuegenMultiFehlerAction(error, dokumentBerechtigungMultiRequest, optPayload),
      }),
    ),
  );
}
