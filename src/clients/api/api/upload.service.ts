// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { UploadRequest } from '../model/uploadRequest';
import type { UploadResponse } from '../model/uploadResponse';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class UploadService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postUpload<O extends Observe = 'body'>(
    folder?: string | null,
    uploadId?: string | null,
    file?: Blob | null,
    ...call: CallArguments<O>
  ): Answer<UploadResponse, O> {
    return this.request(
      'postUpload',
      'POST',
      '/api/upload',
      { query: { folder, uploadId }, consumes: ['multipart/form-data'], body: { file } },
      call,
    );
  }

  postUploadRaw<O extends Observe = 'body'>(body: UploadRequest, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('postUploadRaw', 'POST', '/api/upload/raw', { body }, call);
  }
}
