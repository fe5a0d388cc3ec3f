// Generated from api/api.yaml by "npm run generate".

import type { UploadRequest } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Store actions for sending an UploadRequest as a command. The effect passes the request object
 * from PostUploadRawAction to the service and then places that same object in the success or
 * failure action, next to the response or error. A reducer can thus relate an outcome to its
 * upload.
 */
export const POST_UPLOAD_RAW = '[ApiModul] PostUploadRaw laden';
export const POST_UPLOAD_RAW_AUSFUEHREN = '[ApiModul] PostUploadRaw ausführen';
export const POST_UPLOAD_RAW_ERFOLGREICH = '[ApiModul] PostUploadRaw laden erfolgreich';
export const POST_UPLOAD_RAW_FEHLER = '[ApiModul] PostUploadRaw Ladefehler';
export const POST_UPLOAD_RAW_NICHT_AUSGEFUEHRT = '[ApiModul] PostUploadRaw nicht ausgeführt (evtl. Offline)';

export class PostUploadRawAction {
  readonly type = POST_UPLOAD_RAW;

  /**
   * The field is readonly, but the object behind it is shared by reference; changing it after
   * dispatch would also alter what the outcome actions show.
   */
  constructor(
    readonly uploadRequest: UploadRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadRawAusfuehrenAction {
  readonly type = POST_UPLOAD_RAW_AUSFUEHREN;

  constructor(
    readonly uploadRequest: UploadRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadRawErfolgreichAction {
  readonly type = POST_UPLOAD_RAW_ERFOLGREICH;

  /**
   * The response is unknown and must be narrowed, unlike the typed uploadRequest beside it.
   */
  constructor(
    readonly payload: unknown,
    readonly uploadRequest: UploadRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadRawFehlerAction {
  readonly type = POST_UPLOAD_RAW_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly uploadRequest: UploadRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostUploadRawNichtAusgefuehrtAction {
  readonly type = POST_UPLOAD_RAW_NICHT_AUSGEFUEHRT;

  /**
   * Does not hold the uploadRequest, so a retry needs it from elsewhere, for instance from
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostUploadRawActions = PostUploadRawAction | PostUploadRawErfolgreichAction | PostUploadRawFehlerAction;
