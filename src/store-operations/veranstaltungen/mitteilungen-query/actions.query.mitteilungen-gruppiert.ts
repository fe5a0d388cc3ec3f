// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DatumGruppeMitteilungen } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the grouped Mitteilungen of a veranstaltung_id. The start
 * action names the id, success brings an array of DatumGruppeMitteilungen and failure a
 * RequestError, each with the id and optPayload repeated. The executing and not-executed actions
 * are not part of the reducer union.
 */
export const GET_MITTEILUNGEN_GRUPPIERT = '[VeranstaltungenModul] GetMitteilungenGruppiert laden';
export const GET_MITTEILUNGEN_GRUPPIERT_AUSFUEHREN = '[VeranstaltungenModul] GetMitteilungenGruppiert ausführen';
export const GET_MITTEILUNGEN_GRUPPIERT_ERFOLGREICH =
  '[VeranstaltungenModul] GetMitteilungenGruppiert laden erfolgreich';
export const GET_MITTEILUNGEN_GRUPPIERT_FEHLER = '[VeranstaltungenModul] GetMitteilungenGruppiert Ladefehler';
export const GET_MITTEILUNGEN_GRUPPIERT_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetMitteilungenGruppiert nicht ausgeführt (evtl. Offline)';

export class GetMitteilungenGruppiertAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT;

  /**
   * For example, new GetMitteilungenGruppiertAction('42') yields veranstaltung_id '42' and
   * optPayload null.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the same data as the start action; the type string is the one thing that distinguishes
 * the two in the store.
 */
export class GetMitteilungenGruppiertAusfuehrenAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertErfolgreichAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_ERFOLGREICH;

  /**
   * Payload holds groups, not single messages, so an array length of 3 means three groups.
   */
  constructor(
    readonly payload: DatumGruppeMitteilungen[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertFehlerAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_FEHLER;

  /**
   * Shares the field name payload with the success action; without checking type first, an error
   * could be taken for the groups.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungenGruppiertNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNGEN_GRUPPIERT_NICHT_AUSGEFUEHRT;

  /**
   * Has no veranstaltung_id, so a reaction specific to one id depends on what optPayload contains.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungenGruppiertActions =
  GetMitteilungenGruppiertAction | GetMitteilungenGruppiertErfolgreichAction | GetMitteilungenGruppiertFehlerAction;
