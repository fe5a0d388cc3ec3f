// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN,
  type PostDokumentBerechtigungEntfernenAction,
  PostDokumentBerechtigungEntfernenErfolgreichAction,
  PostDokumentBerechtigungEntfernenFehlerAction,
} from './actions.command.dokument-berechtigung-entfernen';

@Injectable()
export class VeranstaltungenDokumentBerechtigungEntfernenEffects {
  readonly DokumentBerechtigungEntfernen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN,
      DokumenteCommandService,
      ({ dokumentBerechtigungRequest, optPayload }: PostDokumentBerechtigungEntfernenAction) => ({
        request: (service) => service.postDokumentBerechtigungEntfernen(dokumentBerechtigungRequest),
        success: (payload) =>
          new PostDokumentBerechtigungEntfernenErfolgreichAction(payload, dokumentBerechtigungRequest, optPayload),
        failure: (error) =>
          new PostDokumentBerechtigungEntfernenFehlerAction(error, dokumentBerechtigungRequest, optPayload),
      }),
    ),
  );
}
