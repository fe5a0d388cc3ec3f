// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for loading the XSD reporting template. The effect
 * listens for the load type and replies with the Erfolgreich or the Fehler type, handing
 * optPayload through. Reducers and effects match on these strings, so a duplicate would make two
 * actions indistinguishable.
 */
export const GET_INCIDENTS_REPORTING_XSD_TEMPLATE = '[IncidentsModul] GetIncidentsReportingXsdTemplate laden';
export const GET_INCIDENTS_REPORTING_XSD_TEMPLATE_AUSFUEHREN =
  '[IncidentsModul] GetIncidentsReportingXsdTemplate ausführen';
export const GET_INCIDENTS_REPORTING_XSD_TEMPLATE_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsReportingXsdTemplate laden erfolgreich';
export const GET_INCIDENTS_REPORTING_XSD_TEMPLATE_FEHLER =
  '[IncidentsModul] GetIncidentsReportingXsdTemplate Ladefehler';
export const GET_INCIDENTS_REPORTING_XSD_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsReportingXsdTemplate nicht ausgeführt (evtl. Offline)';

export class GetIncidentsReportingXsdTemplateAction {
  readonly type = GET_INCIDENTS_REPORTING_XSD_TEMPLATE;

  /**
   * The default applies to a missing or undefined argument, so optPayload reads as null and not as
   * undefined when nothing was given.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsReportingXsdTemplateAusfuehrenAction {
  readonly type = GET_INCIDENTS_REPORTING_XSD_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Signals completion only. The effect does not put the response in here, so a reducer cannot take
 * the template from this action.
 */
export class GetIncidentsReportingXsdTemplateErfolgreichAction {
  readonly type = GET_INCIDENTS_REPORTING_XSD_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsReportingXsdTemplateFehlerAction {
  readonly type = GET_INCIDENTS_REPORTING_XSD_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stays outside the union below; its type text names being offline as a possible reason.
 */
export class GetIncidentsReportingXsdTemplateNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_REPORTING_XSD_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsReportingXsdTemplateActions =
  | GetIncidentsReportingXsdTemplateAction
  | GetIncidentsReportingXsdTemplateErfolgreichAction
  | GetIncidentsReportingXsdTemplateFehlerAction;
