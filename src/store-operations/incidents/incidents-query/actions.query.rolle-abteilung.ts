// Generated from api/incidents.yaml by "npm run generate".

import type { RolleAbteilung } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the RolleAbteilung of one role. The
 * request names the role by rolle_id, and success and failure repeat it behind their payload. The
 * optPayload given by the sender is the last argument throughout and is null when omitted.
 */
export const GET_ROLLE_ABTEILUNG = '[IncidentsModul] GetRolleAbteilung laden';
export const GET_ROLLE_ABTEILUNG_AUSFUEHREN = '[IncidentsModul] GetRolleAbteilung ausführen';
/**
 * Reducers and effects match on the string value at run time, so it must stay distinct from the
 * other action types in the store.
 */
export const GET_ROLLE_ABTEILUNG_ERFOLGREICH = '[IncidentsModul] GetRolleAbteilung laden erfolgreich';
export const GET_ROLLE_ABTEILUNG_FEHLER = '[IncidentsModul] GetRolleAbteilung Ladefehler';
export const GET_ROLLE_ABTEILUNG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetRolleAbteilung nicht ausgeführt (evtl. Offline)';

export class GetRolleAbteilungAction {
  readonly type = GET_ROLLE_ABTEILUNG;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleAbteilungAusfuehrenAction {
  readonly type = GET_ROLLE_ABTEILUNG_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * For a request with '7' this holds the result, '7' and the optPayload, so a reducer can file the
 * result under its role.
 */
export class GetRolleAbteilungErfolgreichAction {
  readonly type = GET_ROLLE_ABTEILUNG_ERFOLGREICH;

  constructor(
    readonly payload: RolleAbteilung,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleAbteilungFehlerAction {
  readonly type = GET_ROLLE_ABTEILUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without rolle_id, this action alone does not tell which role was left unloaded.
 */
export class GetRolleAbteilungNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_ABTEILUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleAbteilungActions =
  GetRolleAbteilungAction | GetRolleAbteilungErfolgreichAction | GetRolleAbteilungFehlerAction;
