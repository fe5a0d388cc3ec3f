// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the loading of a Veranstaltung's logo as store actions, with no size given. Success
 * carries just the veranstaltung_id and optPayload, so the store learns that the logo was loaded
 * without receiving its content. Failure adds a RequestError, and the union at the end offers
 * reducers the start and these two outcomes.
 */
export const GET_VERANSTALTUNG_LOGO = '[VeranstaltungenModul] GetVeranstaltungLogo laden';
export const GET_VERANSTALTUNG_LOGO_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungLogo ausführen';
export const GET_VERANSTALTUNG_LOGO_ERFOLGREICH = '[VeranstaltungenModul] GetVeranstaltungLogo laden erfolgreich';
export const GET_VERANSTALTUNG_LOGO_FEHLER = '[VeranstaltungenModul] GetVeranstaltungLogo Ladefehler';
export const GET_VERANSTALTUNG_LOGO_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungLogo nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungLogoAction {
  readonly type = GET_VERANSTALTUNG_LOGO;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungLogoAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_LOGO_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action; since TypeScript compares classes by structure, the
 * literal type is what keeps the two from being interchangeable.
 */
export class GetVeranstaltungLogoErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_LOGO_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungLogoFehlerAction {
  readonly type = GET_VERANSTALTUNG_LOGO_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Says neither which Veranstaltung was meant nor why nothing ran; optPayload is the one value it
 * can pass on.
 */
export class GetVeranstaltungLogoNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_LOGO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungLogoActions =
  GetVeranstaltungLogoAction | GetVeranstaltungLogoErfolgreichAction | GetVeranstaltungLogoFehlerAction;
