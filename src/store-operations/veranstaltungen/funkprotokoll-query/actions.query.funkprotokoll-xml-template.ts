// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for fetching the XML template, a request without parameters. Success
 * has no payload, so the template does not reach a reducer through these actions; only the failure
 * class carries data of its own, the RequestError. A caller that needs to recognise its request
 * has to put a marker into optPayload.
 */
export const GET_FUNKPROTOKOLL_XML_TEMPLATE = '[VeranstaltungenModul] GetFunkprotokollXmlTemplate laden';
export const GET_FUNKPROTOKOLL_XML_TEMPLATE_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollXmlTemplate ausführen';
export const GET_FUNKPROTOKOLL_XML_TEMPLATE_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollXmlTemplate laden erfolgreich';
export const GET_FUNKPROTOKOLL_XML_TEMPLATE_FEHLER = '[VeranstaltungenModul] GetFunkprotokollXmlTemplate Ladefehler';
export const GET_FUNKPROTOKOLL_XML_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollXmlTemplate nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollXmlTemplateAction {
  readonly type = GET_FUNKPROTOKOLL_XML_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollXmlTemplateAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_XML_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Identical in shape to the trigger, so the type string is the one thing that marks completion.
 */
export class GetFunkprotokollXmlTemplateErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_XML_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollXmlTemplateFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_XML_TEMPLATE_FEHLER;

  /**
   * The error is required and comes first; a single argument here is the error, whereas in the
   * sibling classes it is optPayload.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollXmlTemplateNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_XML_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollXmlTemplateActions =
  | GetFunkprotokollXmlTemplateAction
  | GetFunkprotokollXmlTemplateErfolgreichAction
  | GetFunkprotokollXmlTemplateFehlerAction;
