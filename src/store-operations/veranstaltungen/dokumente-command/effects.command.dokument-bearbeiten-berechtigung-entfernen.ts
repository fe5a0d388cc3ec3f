// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN,
  type PostDokumentBearbeitenBerechtigungEntfernenAction,
  PostDokumentBearbeitenBerechtigungEntfernenErfolgreichAction,
  PostDokumentBearbeitenBerechtigungEntfernenFehlerAction,
} from './actions.command.dokument-bearbeiten-berechtigung-entfernen';

@Injectable()
export class VeranstaltungenDokumentBearbeitenBerechtigungEntfernenEffects {
  readonly DokumentBearbeitenBerechtigungEntfernen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN,
      DokumenteCommandService,
      ({ dokumentBerechtigungRequest, optPayload }: PostDokumentBearbeitenBerechtigungEntfernenAction) => ({
        request: (service) => service.postDokumentBearbeitenBerechtigungEntfernen(dokumentBerechtigungRequest),
        success: (payload) =>
          new PostDokumentBearbeitenBerechtigungEntfernenErfolgreichAction(
            payload,
            dokumentBerechtigungRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBearbeitenBerechtigungEntfernenFehlerAction(error, dokumentBerechtigungRequest, optPayload),
      }),
    ),
  );
}
