// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungPhaseRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Supplies the actions for the Freigeben command of a Veranstaltung. The trigger carries a
 * VeranstaltungPhaseRequest, and the success and failure actions have room for the result, that
 * request and optPayload, so a reducer can relate an outcome to its cause. The union at the end is
 * discriminated by type, which works because the constants are inferred as literal types;
 * annotating them as string would end the narrowing.
 */
export const POST_VERANSTALTUNG_FREIGEBEN = '[VeranstaltungenModul] PostVeranstaltungFreigeben laden';
export const POST_VERANSTALTUNG_FREIGEBEN_AUSFUEHREN = '[VeranstaltungenModul] PostVeranstaltungFreigeben ausführen';
export const POST_VERANSTALTUNG_FREIGEBEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungFreigeben laden erfolgreich';
export const POST_VERANSTALTUNG_FREIGEBEN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungFreigeben Ladefehler';
export const POST_VERANSTALTUNG_FREIGEBEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungFreigeben nicht ausgeführt (evtl. Offline)';

/**
 * Shares its request type with PostVeranstaltungPhaseBeendenAction, so the type literal is the
 * difference the compiler sees.
 */
export class PostVeranstaltungFreigebenAction {
  readonly type = POST_VERANSTALTUNG_FREIGEBEN;

  constructor(
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so reducers typed with it do not account for this action.
 */
export class PostVeranstaltungFreigebenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_FREIGEBEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown; the request shows which Veranstaltung and phase the command was about.
 */
export class PostVeranstaltungFreigebenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_FREIGEBEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload changes meaning with type: a RequestError here, the server's answer in the success
 * action.
 */
export class PostVeranstaltungFreigebenFehlerAction {
  readonly type = POST_VERANSTALTUNG_FREIGEBEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a request field, optPayload is the place for any data that ties it to a call.
 */
export class PostVeranstaltungFreigebenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_FREIGEBEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungFreigebenActions =
  | PostVeranstaltungFreigebenAction
  | PostVeranstaltungFreigebenErfolgreichAction
  | PostVeranstaltungFreigebenFehlerAction;
