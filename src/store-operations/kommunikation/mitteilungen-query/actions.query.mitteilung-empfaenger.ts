// Generated from api/kommunikation.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_MITTEILUNG_EMPFAENGER = '[KommunikationModul] GetMitteilungEmpfaenger laden';
export const GET_MITTEILUNG_EMPFAENGER_AUSFUEHREN = '[KommunikationModul] GetMitteilungEmpfaenger ausführen';
export const GET_MITTEILUNG_EMPFAENGER_ERFOLGREICH = '[KommunikationModul] GetMitteilungEmpfaenger laden erfolgreich';
export const GET_MITTEILUNG_EMPFAENGER_FEHLER = '[KommunikationModul] GetMitteilungEmpfaenger Ladefehler';
export const GET_MITTEILUNG_EMPFAENGER_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungEmpfaenger nicht ausgeführt (evtl. Offline)';

export class GetMitteilungEmpfaengerAction {
  readonly type = GET_MITTEILUNG_EMPFAENGER;

  constructor(
    readonly mitteilung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungEmpfaengerAusfuehrenAction {
  readonly type = GET_MITTEILUNG_EMPFAENGER_AUSFUEHREN;

  constructor(
    readonly mitteilung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungEmpfaengerErfolgreichAction {
  readonly type = GET_MITTEILUNG_EMPFAENGER_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly mitteilung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungEmpfaengerFehlerAction {
  readonly type = GET_MITTEILUNG_EMPFAENGER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungEmpfaengerNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNG_EMPFAENGER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungEmpfaengerActions =
  GetMitteilungEmpfaengerAction | GetMitteilungEmpfaengerErfolgreichAction | GetMitteilungEmpfaengerFehlerAction;
