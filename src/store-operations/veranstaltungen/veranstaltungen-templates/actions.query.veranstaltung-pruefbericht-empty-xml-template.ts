// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtEmptyXmlTemplate laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtEmptyXmlTemplate ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtEmptyXmlTemplate laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtEmptyXmlTemplate Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtEmptyXmlTemplate nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtEmptyXmlTemplateAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtEmptyXmlTemplateAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtEmptyXmlTemplateErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtEmptyXmlTemplateFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtEmptyXmlTemplateNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtEmptyXmlTemplateActions =
  | GetVeranstaltungPruefberichtEmptyXmlTemplateAction
  | GetVeranstaltungPruefberichtEmptyXmlTemplateErfolgreichAction
  | GetVeranstaltungPruefberichtEmptyXmlTemplateFehlerAction;
