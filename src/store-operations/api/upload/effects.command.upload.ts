// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { UploadService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  POST_UPLOAD,
  type PostUploadAction,
  PostUploadErfolgreichAction,
  PostUploadFehlerAction,
} from './actions.command.upload';

/**
 * Sends the file of an arriving PostUploadAction to the upload service and reports the outcome to
 * the store with that file attached.
 */
@Injectable()
export class ApiUploadEffects {
  readonly Upload$ = createEffect(() =>
    storeOperation(POST_UPLOAD, UploadService, ({ file, folder, uploadId, optPayload }: PostUploadAction) => ({
      // The service expects folder, uploadId, file, whereas the action lists file first; swapping
      // the two strings would still compile.
      request: (service) => service.postUpload(folder, uploadId, file),
      success: (payload) => new PostUploadErfolgreichAction(payload, file, optPayload),
      failure: (error) => new PostUploadFehlerAction(error, file, optPayload),
    })),
  );
}
