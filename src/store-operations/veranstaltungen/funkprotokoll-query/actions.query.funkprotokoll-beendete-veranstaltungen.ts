// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the life of a load that needs no parameters, from the trigger to success, failure or
 * not executed. The effect for this operation reacts to the first constant only and builds the
 * success or failure action from the service result. The optPayload given to the trigger reappears
 * in that outcome, which lets a caller recognise its own request although no id is involved.
 */
export const GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN =
  '[VeranstaltungenModul] GetFunkprotokollBeendeteVeranstaltungen laden';
export const GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunkprotokollBeendeteVeranstaltungen ausführen';
export const GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollBeendeteVeranstaltungen laden erfolgreich';
export const GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_FEHLER =
  '[VeranstaltungenModul] GetFunkprotokollBeendeteVeranstaltungen Ladefehler';
export const GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollBeendeteVeranstaltungen nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollBeendeteVeranstaltungenAction {
  readonly type = GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN;

  /**
   * Leaving the argument out, or passing undefined, stores null, so readers need to test for null
   * only.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollBeendeteVeranstaltungenAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollBeendeteVeranstaltungenErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the error, while in the success class it is the response; check type before
 * reading it.
 */
export class GetFunkprotokollBeendeteVeranstaltungenFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no error field: its text gives being offline as a possible cause, and it stays outside the
 * reducer union below.
 */
export class GetFunkprotokollBeendeteVeranstaltungenNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollBeendeteVeranstaltungenActions =
  | GetFunkprotokollBeendeteVeranstaltungenAction
  | GetFunkprotokollBeendeteVeranstaltungenErfolgreichAction
  | GetFunkprotokollBeendeteVeranstaltungenFehlerAction;
