// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXsdTemplate laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXsdTemplate ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXsdTemplate laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXsdTemplate Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXsdTemplate nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtXsdTemplateAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXsdTemplateAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXsdTemplateErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungPruefberichtXsdTemplateFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtXsdTemplateNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtXsdTemplateActions =
  | GetVeranstaltungPruefberichtXsdTemplateAction
  | GetVeranstaltungPruefberichtXsdTemplateErfolgreichAction
  | GetVeranstaltungPruefberichtXsdTemplateFehlerAction;
