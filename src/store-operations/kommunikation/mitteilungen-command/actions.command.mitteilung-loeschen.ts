// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungLoeschenRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const POST_MITTEILUNG_LOESCHEN = '[KommunikationModul] PostMitteilungLoeschen laden';
export const POST_MITTEILUNG_LOESCHEN_AUSFUEHREN = '[KommunikationModul] PostMitteilungLoeschen ausführen';
export const POST_MITTEILUNG_LOESCHEN_ERFOLGREICH = '[KommunikationModul] PostMitteilungLoeschen laden erfolgreich';
export const POST_MITTEILUNG_LOESCHEN_FEHLER = '[KommunikationModul] PostMitteilungLoeschen Ladefehler';
export const POST_MITTEILUNG_LOESCHEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostMitteilungLoeschen nicht ausgeführt (evtl. Offline)';

export class PostMitteilungLoeschenAction {
  readonly type = POST_MITTEILUNG_LOESCHEN;

  constructor(
    readonly mitteilungLoeschenRequest: MitteilungLoeschenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungLoeschenAusfuehrenAction {
  readonly type = POST_MITTEILUNG_LOESCHEN_AUSFUEHREN;

  constructor(
    readonly mitteilungLoeschenRequest: MitteilungLoeschenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungLoeschenErfolgreichAction {
  readonly type = POST_MITTEILUNG_LOESCHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly mitteilungLoeschenRequest: MitteilungLoeschenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungLoeschenFehlerAction {
  readonly type = POST_MITTEILUNG_LOESCHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly mitteilungLoeschenRequest: MitteilungLoeschenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungLoeschenNichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNG_LOESCHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungLoeschenActions =
  PostMitteilungLoeschenAction | PostMitteilungLoeschenErfolgreichAction | PostMitteilungLoeschenFehlerAction;
