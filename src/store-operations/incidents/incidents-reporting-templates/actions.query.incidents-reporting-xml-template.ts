// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for loading the XML reporting template. The load
 * action triggers the request in the matching effect, which answers with the Erfolgreich or the
 * Fehler action. These strings are the run-time identity of the actions, so each must stay unique
 * in the store.
 */
export const GET_INCIDENTS_REPORTING_XML_TEMPLATE = '[IncidentsModul] GetIncidentsReportingXmlTemplate laden';
export const GET_INCIDENTS_REPORTING_XML_TEMPLATE_AUSFUEHREN =
  '[IncidentsModul] GetIncidentsReportingXmlTemplate ausführen';
export const GET_INCIDENTS_REPORTING_XML_TEMPLATE_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsReportingXmlTemplate laden erfolgreich';
export const GET_INCIDENTS_REPORTING_XML_TEMPLATE_FEHLER =
  '[IncidentsModul] GetIncidentsReportingXmlTemplate Ladefehler';
export const GET_INCIDENTS_REPORTING_XML_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsReportingXmlTemplate nicht ausgeführt (evtl. Offline)';

export class GetIncidentsReportingXmlTemplateAction {
  /**
   * A readonly field set from a const keeps its literal type, which lets a switch on type narrow
   * the union at the end.
   */
  readonly type = GET_INCIDENTS_REPORTING_XML_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Not a member of the union below, so a reducer typed with that union has no case for it.
 */
export class GetIncidentsReportingXmlTemplateAusfuehrenAction {
  readonly type = GET_INCIDENTS_REPORTING_XML_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Carries no template content: the effect drops the response and passes on only optPayload.
 */
export class GetIncidentsReportingXmlTemplateErfolgreichAction {
  readonly type = GET_INCIDENTS_REPORTING_XML_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsReportingXmlTemplateFehlerAction {
  readonly type = GET_INCIDENTS_REPORTING_XML_TEMPLATE_FEHLER;

  /**
   * The error comes first because it is required, while optPayload falls back to null.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsReportingXmlTemplateNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_REPORTING_XML_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsReportingXmlTemplateActions =
  | GetIncidentsReportingXmlTemplateAction
  | GetIncidentsReportingXmlTemplateErfolgreichAction
  | GetIncidentsReportingXmlTemplateFehlerAction;
