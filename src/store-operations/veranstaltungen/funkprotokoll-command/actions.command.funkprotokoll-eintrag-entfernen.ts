// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollEintragRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN = '[VeranstaltungenModul] PostFunkprotokollEintragEntfernen laden';
export const POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollEintragEntfernen ausführen';
export const POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollEintragEntfernen laden erfolgreich';
export const POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollEintragEntfernen Ladefehler';
export const POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollEintragEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollEintragEntfernenAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN;

  constructor(
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragEntfernenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragEntfernenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragEntfernenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollEintragEntfernenActions =
  | PostFunkprotokollEintragEntfernenAction
  | PostFunkprotokollEintragEntfernenErfolgreichAction
  | PostFunkprotokollEintragEntfernenFehlerAction;
