// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichListItem } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the list of Bereiche, an operation without parameters. A load
 * starts with the plain action and ends in the success or failure action, which the matching
 * effect builds with the optPayload of the start action.
 */
export const GET_BEREICHE_LISTE = '[DisplaysteuerungModul] GetBereicheListe laden';
export const GET_BEREICHE_LISTE_AUSFUEHREN = '[DisplaysteuerungModul] GetBereicheListe ausführen';
export const GET_BEREICHE_LISTE_ERFOLGREICH = '[DisplaysteuerungModul] GetBereicheListe laden erfolgreich';
export const GET_BEREICHE_LISTE_FEHLER = '[DisplaysteuerungModul] GetBereicheListe Ladefehler';
export const GET_BEREICHE_LISTE_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetBereicheListe nicht ausgeführt (evtl. Offline)';

export class GetBereicheListeAction {
  readonly type = GET_BEREICHE_LISTE;

  /**
   * The default applies when the argument is omitted or undefined, so readers of optPayload meet
   * null rather than undefined.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetBereicheListeAusfuehrenAction {
  readonly type = GET_BEREICHE_LISTE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBereicheListeErfolgreichAction {
  readonly type = GET_BEREICHE_LISTE_ERFOLGREICH;

  constructor(
    readonly payload: BereichListItem[],
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload holds the error, while in the success action it holds the array; check type before
 * reading it.
 */
export class GetBereicheListeFehlerAction {
  readonly type = GET_BEREICHE_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer typed with that union has no case for it.
 */
export class GetBereicheListeNichtAusgefuehrtAction {
  readonly type = GET_BEREICHE_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBereicheListeActions =
  GetBereicheListeAction | GetBereicheListeErfolgreichAction | GetBereicheListeFehlerAction;
