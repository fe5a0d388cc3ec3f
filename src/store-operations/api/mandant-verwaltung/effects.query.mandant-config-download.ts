// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantVerwaltungService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_CONFIG_DOWNLOAD,
  type GetMandantConfigDownloadAction,
  GetMandantConfigDownloadErfolgreichAction,
  GetMandantConfigDownloadFehlerAction,
} from './actions.query.mandant-config-download';

/**
 * Links the GET_MANDANT_CONFIG_DOWNLOAD action to the download call on MandantVerwaltungService.
 * The response or the error is put into the matching outcome action together with the optPayload
 * of the start action.
 */
@Injectable()
export class ApiMandantConfigDownloadEffects {
  readonly MandantConfigDownload$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_CONFIG_DOWNLOAD,
      MandantVerwaltungService,
      ({ optPayload }: GetMandantConfigDownloadAction) => ({
        // Being a function, this makes no call while the object is built, only when storeOperation
        // invokes it.
        request: (service) => service.getMandantConfigDownload(),
        success: (payload) => new GetMandantConfigDownloadErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantConfigDownloadFehlerAction(error, optPayload),
      }),
    ),
  );
}
