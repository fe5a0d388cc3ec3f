// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI,
  type PostDokumentBearbeitenBerechtigungEntfernenMultiAction,
  PostDokumentBearbeitenBerechtigungEntfernenMultiErfolgreichAction,
  PostDokumentBearbeitenBerechtigungEntfernenMultiFehlerAction,
} from './actions.command.dokument-bearbeiten-berechtigung-entfernen-multi';

@Injectable()
export class VeranstaltungenDokumentBearbeitenBerechtigungEntfernenMultiEffects {
  readonly DokumentBearbeitenBerechtigungEntfernenMulti$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI,
      DokumenteCommandService,
      ({ dokumentBerechtigungMultiRequest, optPayload }: PostDokumentBearbeitenBerechtigungEntfernenMultiAction) => ({
        request: (service) =>
          service.postDokumentBearbeitenBerechtigungEntfernenMulti(dokumentBerechtigungMultiRequest),
        success: (payload) =>
          new PostDokumentBearbeitenBerechtigungEntfernenMultiErfolgreichAction(
            payload,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBearbeitenBerechtigungEntfernenMultiFehlerAction(
            error,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
