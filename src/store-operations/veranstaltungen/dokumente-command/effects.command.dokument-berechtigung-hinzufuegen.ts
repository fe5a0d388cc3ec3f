// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN,
  type PostDokumentBerechtigungHinzufuegenAction,
  PostDokumentBerechtigungHinzufuegenErfolgreichAction,
  PostDokumentBerechtigungHinzufuegenFehlerAction,
} from './actions.command.dokument-berechtigung-hinzufuegen';

@Injectable()
export class VeranstaltungenDokumentBerechtigungHinzufuegenEffects {
  readonly DokumentBerechtigungHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN,
      DokumenteCommandService,
      ({ dokumentBerechtigungRequest, optPayload }: PostDokumentBerechtigungHinzufuegenAction) => ({
        request: (service) => service.postDokumentBerechtigungHinzufuegen(dokumentBerechtigungRequest),
        success: (payload) =>
          new PostDokumentBerechtigungHinzufuegenErfolgreichAction(payload, dokumentBerechtigungRequest, optPayload),
        failure: (error) =>
          new PostDokumentBerechtigungHinzufuegenFehlerAction(error, dokumentBerechtigungRequest, optPayload),
      }),
    ),
  );
}
