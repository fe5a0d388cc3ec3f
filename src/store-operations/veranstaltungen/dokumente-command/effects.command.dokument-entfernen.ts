// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DokumenteCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_DOKUMENT_ENTFERNEN,
  type PostDokumentEntfernenAction,
  PostDokumentEntfernenErfolgreichAction,
  PostDokumentEntfernenFehlerAction,
} from './actions.command.dokument-entfernen';

@Injectable()
export class VeranstaltungenDokumentEntfernenEffects {
  readonly DokumentEntfernen$ = createEffect(() =>
    storeOperation(
      POST_DOKUMENT_ENTFERNEN,
      DokumenteCommandService,
      ({ dokumentEntfernenRequest, optPayload }: PostDokumentEntfernenAction) => ({
        request: (service) => service.postDokumentEntfernen(dokumentEntfernenRequest),
        success: (payload) => new PostDokumentEntfernenErfolgreichAction(payload, dokumentEntfernenRequest, optPayload),
        failure: (error) => new PostDokumentEntfernenFehlerAction(error, dokumentEntfernenRequest, optPayload),
      }),
    ),
  );
}
