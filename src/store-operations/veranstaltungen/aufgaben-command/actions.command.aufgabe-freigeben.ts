// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeFreigebenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes the life of one Freigeben command as store actions. The request is an
 * AufgabeFreigebenRequest, which travels from the start action into the success or failure action
 * unchanged in type. The exported union covers these three stages and leaves out the Ausfuehren
 * and NichtAusgefuehrt classes.
 */
export const POST_AUFGABE_FREIGEBEN = '[VeranstaltungenModul] PostAufgabeFreigeben laden';
export const POST_AUFGABE_FREIGEBEN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeFreigeben ausführen';
export const POST_AUFGABE_FREIGEBEN_ERFOLGREICH = '[VeranstaltungenModul] PostAufgabeFreigeben laden erfolgreich';
export const POST_AUFGABE_FREIGEBEN_FEHLER = '[VeranstaltungenModul] PostAufgabeFreigeben Ladefehler';
export const POST_AUFGABE_FREIGEBEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeFreigeben nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this is what the matching effect reacts to; optPayload is caller context that the
 * effect copies into the outcome.
 */
export class PostAufgabeFreigebenAction {
  readonly type = POST_AUFGABE_FREIGEBEN;

  constructor(
    readonly aufgabeFreigebenRequest: AufgabeFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeFreigebenAusfuehrenAction {
  readonly type = POST_AUFGABE_FREIGEBEN_AUSFUEHREN;

  constructor(
    readonly aufgabeFreigebenRequest: AufgabeFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The arguments are positional with payload first, and since payload is unknown the compiler
 * accepts a request passed there by mistake.
 */
export class PostAufgabeFreigebenErfolgreichAction {
  readonly type = POST_AUFGABE_FREIGEBEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeFreigebenRequest: AufgabeFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeFreigebenFehlerAction {
  readonly type = POST_AUFGABE_FREIGEBEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeFreigebenRequest: AufgabeFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lies outside the union, so code that must react to it has to name this class or its constant
 * directly.
 */
export class PostAufgabeFreigebenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_FREIGEBEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeFreigebenActions =
  PostAufgabeFreigebenAction | PostAufgabeFreigebenErfolgreichAction | PostAufgabeFreigebenFehlerAction;
