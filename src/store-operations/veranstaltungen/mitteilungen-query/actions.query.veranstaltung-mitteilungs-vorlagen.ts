// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungMitteilungsVorlage } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that carry one read of a Veranstaltung's Mitteilungsvorlagen through the
 * store. The trigger holds the id, the effect in effects.query.veranstaltung-mitteilungs-vorlagen
 * is bound to its type string, and the success and failure actions repeat the id and optPayload so
 * a reducer can tell which request they answer. Because the constants keep their literal types, a
 * switch on type narrows the union at the end to the matching class.
 */
export const GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungsVorlagen laden';
export const GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungsVorlagen ausführen';
export const GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungsVorlagen laden erfolgreich';
export const GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungsVorlagen Ladefehler';
export const GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungMitteilungsVorlagen nicht ausgeführt (evtl. Offline)';

/**
 * An omitted or undefined optPayload becomes null, and the effect passes it on unchanged to the
 * outcome action.
 */
export class GetVeranstaltungMitteilungsVorlagenAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the trigger, so the type literal alone separates the two for the
 * compiler.
 */
export class GetVeranstaltungMitteilungsVorlagenAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id is the one the request was made with, not one read from the payload, so it is known even
 * when the list is empty.
 */
export class GetVeranstaltungMitteilungsVorlagenErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungMitteilungsVorlage[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungMitteilungsVorlagenFehlerAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no id field, so a link to a particular Veranstaltung has to travel in optPayload.
 */
export class GetVeranstaltungMitteilungsVorlagenNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_MITTEILUNGS_VORLAGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungMitteilungsVorlagenActions =
  | GetVeranstaltungMitteilungsVorlagenAction
  | GetVeranstaltungMitteilungsVorlagenErfolgreichAction
  | GetVeranstaltungMitteilungsVorlagenFehlerAction;
