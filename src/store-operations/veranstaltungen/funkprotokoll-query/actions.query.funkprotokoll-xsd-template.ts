// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for fetching the XSD template. The request has no parameters and its
 * success action no content, so the actions report progress and outcome but do not deliver the
 * template. Trigger, success and failure form the union for reducers; the execute and not-executed
 * messages stand apart from it.
 */
export const GET_FUNKPROTOKOLL_XSD_TEMPLATE = '[VeranstaltungenModul] GetFunkprotokollXsdTemplate laden';
export const GET_FUNKPROTOKOLL_XSD_TEMPLATE_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollXsdTemplate ausführen';
export const GET_FUNKPROTOKOLL_XSD_TEMPLATE_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollXsdTemplate laden erfolgreich';
export const GET_FUNKPROTOKOLL_XSD_TEMPLATE_FEHLER = '[VeranstaltungenModul] GetFunkprotokollXsdTemplate Ladefehler';
export const GET_FUNKPROTOKOLL_XSD_TEMPLATE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollXsdTemplate nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollXsdTemplateAction {
  /**
   * A reducer compares this whole text, so the trigger's "laden" does not also match the longer
   * "laden erfolgreich".
   */
  readonly type = GET_FUNKPROTOKOLL_XSD_TEMPLATE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollXsdTemplateAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_XSD_TEMPLATE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollXsdTemplateErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_XSD_TEMPLATE_ERFOLGREICH;

  /**
   * A value passed here is the caller's optPayload and not the fetched template.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollXsdTemplateFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_XSD_TEMPLATE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure class, since there is no RequestError to hand over.
 */
export class GetFunkprotokollXsdTemplateNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_XSD_TEMPLATE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollXsdTemplateActions =
  | GetFunkprotokollXsdTemplateAction
  | GetFunkprotokollXsdTemplateErfolgreichAction
  | GetFunkprotokollXsdTemplateFehlerAction;
