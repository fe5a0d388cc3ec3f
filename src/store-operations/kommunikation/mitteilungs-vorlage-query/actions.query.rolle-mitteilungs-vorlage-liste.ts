// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungsVorlage } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Describes loading the MitteilungsVorlage list of one rolle_id as a set of store actions. The
 * start action names the rolle_id, and the success and failure actions repeat it next to their
 * payload, so lists for different ids can be kept apart when answers arrive out of order. The
 * strings share a prefix and differ in their ending, which is what identifies each step.
 */
export const GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE = '[KommunikationModul] GetRolleMitteilungsVorlageListe laden';
export const GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_AUSFUEHREN =
  '[KommunikationModul] GetRolleMitteilungsVorlageListe ausführen';
export const GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_ERFOLGREICH =
  '[KommunikationModul] GetRolleMitteilungsVorlageListe laden erfolgreich';
export const GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_FEHLER =
  '[KommunikationModul] GetRolleMitteilungsVorlageListe Ladefehler';
export const GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetRolleMitteilungsVorlageListe nicht ausgeführt (evtl. Offline)';

export class GetRolleMitteilungsVorlageListeAction {
  readonly type = GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE;

  /**
   * The effect destructures the action by this exact property name, underscore included, so
   * renaming it means changing both places.
   */
  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungsVorlageListeAusfuehrenAction {
  readonly type = GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungsVorlageListeErfolgreichAction {
  readonly type = GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_ERFOLGREICH;

  /**
   * For rolle_id '3' the arguments are the list, '3' and optPayload: the id is in second place
   * here, not in first.
   */
  constructor(
    readonly payload: MitteilungsVorlage[],
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungsVorlageListeFehlerAction {
  readonly type = GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleMitteilungsVorlageListeNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleMitteilungsVorlageListeActions =
  | GetRolleMitteilungsVorlageListeAction
  | GetRolleMitteilungsVorlageListeErfolgreichAction
  | GetRolleMitteilungsVorlageListeFehlerAction;
