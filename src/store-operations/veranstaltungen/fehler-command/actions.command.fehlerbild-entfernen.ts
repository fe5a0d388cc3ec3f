// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBildRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_FEHLERBILD_ENTFERNEN = '[VeranstaltungenModul] PostFehlerbildEntfernen laden';
export const POST_FEHLERBILD_ENTFERNEN_AUSFUEHREN = '[VeranstaltungenModul] PostFehlerbildEntfernen ausführen';
export const POST_FEHLERBILD_ENTFERNEN_ERFOLGREICH = '[VeranstaltungenModul] PostFehlerbildEntfernen laden erfolgreich';
export const POST_FEHLERBILD_ENTFERNEN_FEHLER = '[VeranstaltungenModul] PostFehlerbildEntfernen Ladefehler';
export const POST_FEHLERBILD_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFehlerbildEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFehlerbildEntfernenAction {
  readonly type = POST_FEHLERBILD_ENTFERNEN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildEntfernenAusfuehrenAction {
  readonly type = POST_FEHLERBILD_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildEntfernenErfolgreichAction {
  readonly type = POST_FEHLERBILD_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildEntfernenFehlerAction {
  readonly type = POST_FEHLERBILD_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FEHLERBILD_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFehlerbildEntfernenActions =
  PostFehlerbildEntfernenAction | PostFehlerbildEntfernenErfolgreichAction | PostFehlerbildEntfernenFehlerAction;
