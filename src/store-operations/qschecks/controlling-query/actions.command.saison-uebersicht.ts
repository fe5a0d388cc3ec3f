// Generated from api/qschecks.yaml by "npm run generate".

import type { SaisonUebersicht, SaisonUebersichtRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * This text is the beginning of the success text too, so match types by equality and not by
 * prefix.
 */
export const GET_SAISON_UEBERSICHT = '[QschecksModul] GetSaisonUebersicht laden';
export const GET_SAISON_UEBERSICHT_AUSFUEHREN = '[QschecksModul] GetSaisonUebersicht ausführen';
export const GET_SAISON_UEBERSICHT_ERFOLGREICH = '[QschecksModul] GetSaisonUebersicht laden erfolgreich';
export const GET_SAISON_UEBERSICHT_FEHLER = '[QschecksModul] GetSaisonUebersicht Ladefehler';
export const GET_SAISON_UEBERSICHT_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetSaisonUebersicht nicht ausgeführt (evtl. Offline)';

/**
 * Holds the request object that the success and failure actions repeat. Without a second argument
 * optPayload is null, not undefined.
 */
export class GetSaisonUebersichtAction {
  readonly type = GET_SAISON_UEBERSICHT;

  constructor(
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its type is a literal of its own, which lets TypeScript keep it apart from the action above
 * despite equal fields.
 */
export class GetSaisonUebersichtAusfuehrenAction {
  readonly type = GET_SAISON_UEBERSICHT_AUSFUEHREN;

  constructor(
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is typed as SaisonUebersicht, so a reducer can use it without a cast once type has
 * been checked. The type is a compile-time statement; nothing here validates the response.
 */
export class GetSaisonUebersichtErfolgreichAction {
  readonly type = GET_SAISON_UEBERSICHT_ERFOLGREICH;

  constructor(
    readonly payload: SaisonUebersicht,
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares the field name payload with the success action, but with RequestError as its type.
 */
export class GetSaisonUebersichtFehlerAction {
  readonly type = GET_SAISON_UEBERSICHT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the reducer union, so a reducer typed with it gets no signal that the load did not
 * run.
 */
export class GetSaisonUebersichtNichtAusgefuehrtAction {
  readonly type = GET_SAISON_UEBERSICHT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetSaisonUebersichtActions =
  GetSaisonUebersichtAction | GetSaisonUebersichtErfolgreichAction | GetSaisonUebersichtFehlerAction;
