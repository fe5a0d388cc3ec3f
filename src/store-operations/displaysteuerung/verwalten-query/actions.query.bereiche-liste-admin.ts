// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The list effect listens for this value and answers with the success or failure action, so
 * changing the string here moves the trigger and the listener together.
 */
export const GET_BEREICHE_LISTE_ADMIN = '[DisplaysteuerungModul] GetBereicheListeAdmin laden';
export const GET_BEREICHE_LISTE_ADMIN_AUSFUEHREN = '[DisplaysteuerungModul] GetBereicheListeAdmin ausführen';
export const GET_BEREICHE_LISTE_ADMIN_ERFOLGREICH = '[DisplaysteuerungModul] GetBereicheListeAdmin laden erfolgreich';
export const GET_BEREICHE_LISTE_ADMIN_FEHLER = '[DisplaysteuerungModul] GetBereicheListeAdmin Ladefehler';
export const GET_BEREICHE_LISTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetBereicheListeAdmin nicht ausgeführt (evtl. Offline)';

export class GetBereicheListeAdminAction {
  readonly type = GET_BEREICHE_LISTE_ADMIN;

  /**
   * The request takes no parameters, so optPayload is what tells two loads apart: for new
   * GetBereicheListeAdminAction('x') the 'x' comes back on the result action. Left out or
   * undefined, it becomes null.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetBereicheListeAdminAusfuehrenAction {
  readonly type = GET_BEREICHE_LISTE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBereicheListeAdminErfolgreichAction {
  readonly type = GET_BEREICHE_LISTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereicheListeAdminFehlerAction {
  /**
   * readonly keeps the literal type of the constant. Without it type would widen to string, and a
   * check on type could no longer narrow payload to RequestError here and to unknown in the
   * success case.
   */
  readonly type = GET_BEREICHE_LISTE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBereicheListeAdminNichtAusgefuehrtAction {
  readonly type = GET_BEREICHE_LISTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBereicheListeAdminActions =
  GetBereicheListeAdminAction | GetBereicheListeAdminErfolgreichAction | GetBereicheListeAdminFehlerAction;
