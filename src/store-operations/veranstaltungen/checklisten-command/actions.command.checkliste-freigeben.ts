// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { ChecklisteFreigebenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_CHECKLISTE_FREIGEBEN = '[VeranstaltungenModul] PostChecklisteFreigeben laden';
export const POST_CHECKLISTE_FREIGEBEN_AUSFUEHREN = '[VeranstaltungenModul] PostChecklisteFreigeben ausführen';
export const POST_CHECKLISTE_FREIGEBEN_ERFOLGREICH = '[VeranstaltungenModul] PostChecklisteFreigeben laden erfolgreich';
export const POST_CHECKLISTE_FREIGEBEN_FEHLER = '[VeranstaltungenModul] PostChecklisteFreigeben Ladefehler';
export const POST_CHECKLISTE_FREIGEBEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostChecklisteFreigeben nicht ausgeführt (evtl. Offline)';

export class PostChecklisteFreigebenAction {
  readonly type = POST_CHECKLISTE_FREIGEBEN;

  constructor(
    readonly checklisteFreigebenRequest: ChecklisteFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteFreigebenAusfuehrenAction {
  readonly type = POST_CHECKLISTE_FREIGEBEN_AUSFUEHREN;

  constructor(
    readonly checklisteFreigebenRequest: ChecklisteFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteFreigebenErfolgreichAction {
  readonly type = POST_CHECKLISTE_FREIGEBEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly checklisteFreigebenRequest: ChecklisteFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteFreigebenFehlerAction {
  readonly type = POST_CHECKLISTE_FREIGEBEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checklisteFreigebenRequest: ChecklisteFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteFreigebenNichtAusgefuehrtAction {
  readonly type = POST_CHECKLISTE_FREIGEBEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostChecklisteFreigebenActions =
  PostChecklisteFreigebenAction | PostChecklisteFreigebenErfolgreichAction | PostChecklisteFreigebenFehlerAction;
