// Generated from api/api.yaml by "npm run generate".

import type { UploadResponse } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Store actions for uploading a Blob with an optional folder and upload id. PostUploadAction feeds
 * all three values to the service call, while the outcome actions keep only the file and
 * optPayload alongside the UploadResponse or RequestError.
 */
export const POST_UPLOAD = '[ApiModul] PostUpload laden';
export const POST_UPLOAD_AUSFUEHREN = '[ApiModul] PostUpload ausführen';
export const POST_UPLOAD_ERFOLGREICH = '[ApiModul] PostUpload laden erfolgreich';
export const POST_UPLOAD_FEHLER = '[ApiModul] PostUpload Ladefehler';
export const POST_UPLOAD_NICHT_AUSGEFUEHRT = '[ApiModul] PostUpload nicht ausgeführt (evtl. Offline)';

export class PostUploadAction {
  readonly type = POST_UPLOAD;

  /**
   * Every argument is optional, so an action without a file is valid to the type checker.
   */
  constructor(
    readonly file?: Blob | null,
    readonly folder?: string | null,
    readonly uploadId?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadAusfuehrenAction {
  readonly type = POST_UPLOAD_AUSFUEHREN;

  constructor(
    readonly file?: Blob | null,
    readonly folder?: string | null,
    readonly uploadId?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadErfolgreichAction {
  readonly type = POST_UPLOAD_ERFOLGREICH;

  /**
   * Folder and uploadId are not repeated here; code that needs them after the upload can send them
   * along in optPayload.
   */
  constructor(
    readonly payload: UploadResponse,
    readonly file?: Blob | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadFehlerAction {
  readonly type = POST_UPLOAD_FEHLER;

  /**
   * The file stays available after a failure, as the same Blob reference the request held.
   */
  constructor(
    readonly payload: RequestError,
    readonly file?: Blob | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadNichtAusgefuehrtAction {
  readonly type = POST_UPLOAD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostUploadActions = PostUploadAction | PostUploadErfolgreichAction | PostUploadFehlerAction;
