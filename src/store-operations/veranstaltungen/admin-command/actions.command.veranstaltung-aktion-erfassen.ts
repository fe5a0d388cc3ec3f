// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungAktionErfassenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Holds the action vocabulary for PostVeranstaltungAktionErfassen: five type strings and the five
 * classes that use them. Handlers select a class by its type and then read the request, the result
 * or the error from its fields. Constructors do nothing but assign those fields, so creating an
 * action has no effect until something dispatches it. Start, success and failure form the exported
 * union for reducers.
 */
export const POST_VERANSTALTUNG_AKTION_ERFASSEN = '[VeranstaltungenModul] PostVeranstaltungAktionErfassen laden';
export const POST_VERANSTALTUNG_AKTION_ERFASSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungAktionErfassen ausführen';
export const POST_VERANSTALTUNG_AKTION_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAktionErfassen laden erfolgreich';
export const POST_VERANSTALTUNG_AKTION_ERFASSEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungAktionErfassen Ladefehler';
/**
 * The text says "evtl. Offline", so being offline is given as a possible cause and not as a
 * certain one.
 */
export const POST_VERANSTALTUNG_AKTION_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAktionErfassen nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungAktionErfassenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ERFASSEN;

  constructor(
    readonly veranstaltungAktionErfassenRequest: VeranstaltungAktionErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Distinct from the start action despite identical constructor arguments: the literal type
 * differs, so the compiler rejects one where the other is required.
 */
export class PostVeranstaltungAktionErfassenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungAktionErfassenRequest: VeranstaltungAktionErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionErfassenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ERFASSEN_ERFOLGREICH;

  /**
   * Both payload and the request are required; only optPayload may be left out, in which case it
   * becomes null.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltungAktionErfassenRequest: VeranstaltungAktionErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionErfassenFehlerAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungAktionErfassenRequest: VeranstaltungAktionErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the union below, so a reducer typed with it gets no notice that the call was
 * skipped.
 */
export class PostVeranstaltungAktionErfassenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAktionErfassenActions =
  | PostVeranstaltungAktionErfassenAction
  | PostVeranstaltungAktionErfassenErfolgreichAction
  | PostVeranstaltungAktionErfassenFehlerAction;
