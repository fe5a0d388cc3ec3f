// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungPhaseRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Groups the actions for ending a phase of a Veranstaltung. The trigger carries the
 * VeranstaltungPhaseRequest, success and failure repeat it next to their payload, and optPayload
 * accompanies the operation for the dispatcher's own use. The classes hold data without logic, so
 * the type string decides how reducers and effects treat an instance.
 */
export const POST_VERANSTALTUNG_PHASE_BEENDEN = '[VeranstaltungenModul] PostVeranstaltungPhaseBeenden laden';
export const POST_VERANSTALTUNG_PHASE_BEENDEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungPhaseBeenden ausführen';
export const POST_VERANSTALTUNG_PHASE_BEENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungPhaseBeenden laden erfolgreich';
export const POST_VERANSTALTUNG_PHASE_BEENDEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungPhaseBeenden Ladefehler';
export const POST_VERANSTALTUNG_PHASE_BEENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungPhaseBeenden nicht ausgeführt (evtl. Offline)';

/**
 * optPayload is typed unknown, so whoever reads it back later must check or cast it to the shape
 * that was put in.
 */
export class PostVeranstaltungPhaseBeendenAction {
  readonly type = POST_VERANSTALTUNG_PHASE_BEENDEN;

  constructor(
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same data as the trigger under another type, so a listener for one does not receive the other.
 */
export class PostVeranstaltungPhaseBeendenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_PHASE_BEENDEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is kept because payload, being unknown, gives a reducer no typed way to learn which
 * phase was ended.
 */
export class PostVeranstaltungPhaseBeendenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_PHASE_BEENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that changed state on the trigger can use the repeated request to find and restore
 * that entry.
 */
export class PostVeranstaltungPhaseBeendenFehlerAction {
  readonly type = POST_VERANSTALTUNG_PHASE_BEENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungPhaseRequest: VeranstaltungPhaseRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Is missing from the union below, so it has to be handled outside a reducer that is typed with
 * that union.
 */
export class PostVeranstaltungPhaseBeendenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_PHASE_BEENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungPhaseBeendenActions =
  | PostVeranstaltungPhaseBeendenAction
  | PostVeranstaltungPhaseBeendenErfolgreichAction
  | PostVeranstaltungPhaseBeendenFehlerAction;
