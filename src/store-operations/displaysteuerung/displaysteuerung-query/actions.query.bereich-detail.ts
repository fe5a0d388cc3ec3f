// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichDetail } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages through which a single Bereich is loaded by its id. The plain action starts
 * the load, and the matching effect answers with the success or failure action, both repeating the
 * id. Each class fixes its type to one of these constants, which lets TypeScript narrow the union
 * at the bottom by that field.
 */
export const GET_BEREICH_DETAIL = '[DisplaysteuerungModul] GetBereichDetail laden';
export const GET_BEREICH_DETAIL_AUSFUEHREN = '[DisplaysteuerungModul] GetBereichDetail ausführen';
export const GET_BEREICH_DETAIL_ERFOLGREICH = '[DisplaysteuerungModul] GetBereichDetail laden erfolgreich';
export const GET_BEREICH_DETAIL_FEHLER = '[DisplaysteuerungModul] GetBereichDetail Ladefehler';
export const GET_BEREICH_DETAIL_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetBereichDetail nicht ausgeführt (evtl. Offline)';

export class GetBereichDetailAction {
  readonly type = GET_BEREICH_DETAIL;

  constructor(
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereichDetailAusfuehrenAction {
  readonly type = GET_BEREICH_DETAIL_AUSFUEHREN;

  constructor(
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id is kept beside the loaded detail, so answers for different ids that arrive out of order
 * can still be assigned correctly.
 */
export class GetBereichDetailErfolgreichAction {
  readonly type = GET_BEREICH_DETAIL_ERFOLGREICH;

  constructor(
    readonly payload: BereichDetail,
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereichDetailFehlerAction {
  readonly type = GET_BEREICH_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no bereich_id, unlike its siblings; a handler that needs the id has to get it through
 * optPayload.
 */
export class GetBereichDetailNichtAusgefuehrtAction {
  readonly type = GET_BEREICH_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBereichDetailActions =
  GetBereichDetailAction | GetBereichDetailErfolgreichAction | GetBereichDetailFehlerAction;
