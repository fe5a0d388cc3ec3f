// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXmlTemplate laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXmlTemplate ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXmlTemplate laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXmlTemplate Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXmlTemplate nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtXmlTemplateAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXmlTemplateAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXmlTemplateErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXmlTemplateFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtXmlTemplateNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtXmlTemplateActions =
  | GetVeranstaltungPruefberichtXmlTemplateAction
  | GetVeranstaltungPruefberichtXmlTemplateErfolgreichAction
  | GetVeranstaltungPruefberichtXmlTemplateFehlerAction;
