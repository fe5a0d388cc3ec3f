// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentUploadAktualisierenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_DOKUMENT_UPLOAD_AKTUALISIEREN = '[VeranstaltungenModul] PostDokumentUploadAktualisieren laden';
export const POST_DOKUMENT_UPLOAD_AKTUALISIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentUploadAktualisieren ausführen';
export const POST_DOKUMENT_UPLOAD_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentUploadAktualisieren laden erfolgreich';
export const POST_DOKUMENT_UPLOAD_AKTUALISIEREN_FEHLER =
  '[VeranstaltungenModul] PostDokumentUploadAktualisieren Ladefehler';
export const POST_DOKUMENT_UPLOAD_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentUploadAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostDokumentUploadAktualisierenAction {
  readonly type = POST_DOKUMENT_UPLOAD_AKTUALISIEREN;

  constructor(
    readonly dokumentUploadAktualisierenRequest: DokumentUploadAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostDokumentUploadAktualisierenAusfuehrenAction {
  readonly type = POST_DOKUMENT_UPLOAD_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly dokumentUploadAktualisierenRequest: DokumentUploadAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostDokumentUploadAktualisierenErfolgreichAction {
  readonly type = POST_DOKUMENT_UPLOAD_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentUploadAktualisierenRequest: DokumentUploadAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostDokumentUploadAktualisierenFehlerAction {
  readonly type = POST_DOKUMENT_UPLOAD_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentUploadAktualisierenRequest: DokumentUploadAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostDokumentUploadAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_UPLOAD_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentUploadAktualisierenActions =
  | PostDokumentUploadAktualisierenAction
  | PostDokumentUploadAktualisierenErfolgreichAction
  | PostDokumentUploadAktualisierenFehlerAction;
