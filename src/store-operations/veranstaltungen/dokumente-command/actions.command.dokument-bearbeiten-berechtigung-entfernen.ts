// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of removing an edit permission with the single request. The multi variant has
 * its own set of strings, so a reducer that should react to both has to list both.
 */
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernen laden';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernen ausführen';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernen laden erfolgreich';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernen Ladefehler';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. Its fields match those of the action that removes a permission without
 * "Bearbeiten" in its name, so a mix-up of the two shows up in the type literal and not in the
 * body.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the constructor of the starting action under its own type, so handlers for the two can
 * be registered apart from each other.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenAusfuehrenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Argument order matters: the answer comes first and the request second. As payload is unknown,
 * the compiler would accept any value in the first place.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenErfolgreichAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a RequestError here and unknown in the success action. Narrowing on type gives a
 * reducer the right one of the two.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenFehlerAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Tells that the operation was not carried out, without the request. A caller who wants to retry
 * from this action has to place the needed data in optPayload beforehand.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBearbeitenBerechtigungEntfernenActions =
  | PostDokumentBearbeitenBerechtigungEntfernenAction
  | PostDokumentBearbeitenBerechtigungEntfernenErfolgreichAction
  | PostDokumentBearbeitenBerechtigungEntfernenFehlerAction;
