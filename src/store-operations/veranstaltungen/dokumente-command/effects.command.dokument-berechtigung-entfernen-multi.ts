// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI,
  type PostDokumentBerechtigungEntfernenMultiAction,
  PostDokumentBerechtigungEntfernenMultiErfolgreichAction,
  PostDokumentBerechtigungEntfernenMultiFehlerAction,
} from './actions.command.dokument-berechtigung-entfernen-multi';

@Injectable()
export class VeranstaltungenDokumentBerechtigungEntfernenMultiEffects {
  readonly DokumentBerechtigungEntfernenMulti$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI,
      DokumenteCommandService,
      ({ dokumentBerechtigungMultiRequest, optPayload }: PostDokumentBerechtigungEntfernenMultiAction) => ({
        request: (service) => service.postDokumentBerechtigungEntfernenMulti(dokumentBerechtigungMultiRequest),
        success: (payload) =>
          new PostDokumentBerechtigungEntfernenMultiErfolgreichAction(
            payload,
            dokumentBerechtigungMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostDokumentBerechtigungEntfernenMultiFehlerAction(error, dokumentBerechtigungMultiRequest, optPayload),
      }),
    ),
  );
}
