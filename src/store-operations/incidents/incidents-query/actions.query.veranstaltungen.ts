// Generated from api/incidents.yaml by "npm run generate".

import type { VeranstaltungMinimal } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading a list of VeranstaltungMinimal entries,
 * narrowed by two optional flags. Request, success and failure carry nur_aktive and
 * nur_mit_incidents in that order, followed by optPayload. The answers put the list or the
 * RequestError in front.
 */
export const GET_VERANSTALTUNGEN = '[IncidentsModul] GetVeranstaltungen laden';
export const GET_VERANSTALTUNGEN_AUSFUEHREN = '[IncidentsModul] GetVeranstaltungen ausführen';
export const GET_VERANSTALTUNGEN_ERFOLGREICH = '[IncidentsModul] GetVeranstaltungen laden erfolgreich';
export const GET_VERANSTALTUNGEN_FEHLER = '[IncidentsModul] GetVeranstaltungen Ladefehler';
export const GET_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetVeranstaltungen nicht ausgeführt (evtl. Offline)';

/**
 * Both flags are boolean, so swapping them compiles unnoticed. An omitted flag stays undefined and
 * is distinct from false. To pass optPayload alone, fill both places: new
 * GetVeranstaltungenAction(null, null, info).
 */
export class GetVeranstaltungenAction {
  readonly type = GET_VERANSTALTUNGEN;

  constructor(
    readonly nur_aktive?: boolean | null,
    readonly nur_mit_incidents?: boolean | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_AUSFUEHREN;

  constructor(
    readonly nur_aktive?: boolean | null,
    readonly nur_mit_incidents?: boolean | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * An empty array is still a success. The flags tell which selection the list stands for, so a
 * filtered list is not mistaken for the full one.
 */
export class GetVeranstaltungenErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungMinimal[],
    readonly nur_aktive?: boolean | null,
    readonly nur_mit_incidents?: boolean | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly nur_aktive?: boolean | null,
    readonly nur_mit_incidents?: boolean | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds neither flag, so the selection that was asked for cannot be read from it.
 */
export class GetVeranstaltungenNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenActions =
  GetVeranstaltungenAction | GetVeranstaltungenErfolgreichAction | GetVeranstaltungenFehlerAction;
