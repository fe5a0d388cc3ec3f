// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import type { DienstplanFunktionsbereich2 } from 'clients/veranstaltungen-dienstplan';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the duty roster of one event. The start action gives the
 * veranstaltung_id, and the matching effect replies with a success action holding a list or an
 * error action holding a RequestError. Both replies repeat the id, so state kept per event can be
 * updated without remembering the request.
 */
export const GET_VERANSTALTUNG_DIENSTPLAN2 = '[VeranstaltungenDienstplanModul] GetVeranstaltungDienstplan2 laden';
export const GET_VERANSTALTUNG_DIENSTPLAN2_AUSFUEHREN =
  '[VeranstaltungenDienstplanModul] GetVeranstaltungDienstplan2 ausführen';
export const GET_VERANSTALTUNG_DIENSTPLAN2_ERFOLGREICH =
  '[VeranstaltungenDienstplanModul] GetVeranstaltungDienstplan2 laden erfolgreich';
export const GET_VERANSTALTUNG_DIENSTPLAN2_FEHLER =
  '[VeranstaltungenDienstplanModul] GetVeranstaltungDienstplan2 Ladefehler';
export const GET_VERANSTALTUNG_DIENSTPLAN2_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenDienstplanModul] GetVeranstaltungDienstplan2 nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDienstplan2Action {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN2;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDienstplan2AusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is an array of DienstplanFunktionsbereich2. An empty array is still a success and
 * differs from the error action, whose payload is a RequestError.
 */
export class GetVeranstaltungDienstplan2ErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN2_ERFOLGREICH;

  constructor(
    readonly payload: DienstplanFunktionsbereich2[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDienstplan2FehlerAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks the veranstaltung_id and is left out of the union below, so reducers typed with it receive
 * no case for this state.
 */
export class GetVeranstaltungDienstplan2NichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDienstplan2Actions =
  | GetVeranstaltungDienstplan2Action
  | GetVeranstaltungDienstplan2ErfolgreichAction
  | GetVeranstaltungDienstplan2FehlerAction;
