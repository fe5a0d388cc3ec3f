// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentIdentifier } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that start one parameterless query for an IncidentIdentifier and report how
 * it ended. The load action is the trigger that the matching effect listens for. That effect
 * answers with the success or the error action and hands over the trigger's optPayload, so a
 * caller can match an answer to its request. The exported union covers load, success and error,
 * and the literal type field lets a switch narrow between them.
 */
export const GET_INCIDENT_IDENTIFIER_TEMPLATE = '[IncidentsModul] GetIncidentIdentifierTemplate laden';
export const GET_INCIDENT_IDENTIFIER_TEMPLATE_AUSFUEHREN = '[IncidentsModul] GetIncidentIdentifierTemplate ausführen';
export const GET_INCIDENT_IDENTIFIER_TEMPLATE_ERFOLGREICH =
  '[IncidentsModul] GetIncidentIdentifierTemplate laden erfolgreich';
export const GET_INCIDENT_IDENTIFIER_TEMPLATE_FEHLER = '[IncidentsModul] GetIncidentIdentifierTemplate Ladefehler';
export const GET_INCIDENT_IDENTIFIER_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentIdentifierTemplate nicht ausgeführt (evtl. Offline)';

export class GetIncidentIdentifierTemplateAction {
  readonly type = GET_INCIDENT_IDENTIFIER_TEMPLATE;

  /**
   * Leaving optPayload out or passing undefined stores null, so "not given" has a single form for
   * readers.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentIdentifierTemplateAusfuehrenAction {
  readonly type = GET_INCIDENT_IDENTIFIER_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentIdentifierTemplateErfolgreichAction {
  readonly type = GET_INCIDENT_IDENTIFIER_TEMPLATE_ERFOLGREICH;

  constructor(
    readonly payload: IncidentIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a RequestError here but an IncidentIdentifier in the success action, so narrow on
 * type before reading it.
 */
export class GetIncidentIdentifierTemplateFehlerAction {
  readonly type = GET_INCIDENT_IDENTIFIER_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentIdentifierTemplateNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_IDENTIFIER_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentIdentifierTemplateActions =
  | GetIncidentIdentifierTemplateAction
  | GetIncidentIdentifierTemplateErfolgreichAction
  | GetIncidentIdentifierTemplateFehlerAction;
