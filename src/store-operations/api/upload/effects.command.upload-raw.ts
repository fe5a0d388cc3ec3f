// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { UploadService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  POST_UPLOAD_RAW,
  type PostUploadRawAction,
  PostUploadRawErfolgreichAction,
  PostUploadRawFehlerAction,
} from './actions.command.upload-raw';

/**
 * Sends the UploadRequest of an arriving PostUploadRawAction to the upload service. The request
 * object and optPayload go on into the success or failure action, so the outcome stays tied to its
 * upload.
 */
@Injectable()
export class ApiUploadRawEffects {
  readonly UploadRaw$ = createEffect(() =>
    storeOperation(POST_UPLOAD_RAW, UploadService, ({ uploadRequest, optPayload }: PostUploadRawAction) => ({
      request: (service) => service.postUploadRaw(uploadRequest),
      // Holds the same uploadRequest object that was sent, not a copy.
      success: (payload) => new PostUploadRawErfolgreichAction(payload, uploadRequest, optPayload),
      failure: (error) => new PostUploadRawFehlerAction(error, uploadRequest, optPayload),
    })),
  );
}
