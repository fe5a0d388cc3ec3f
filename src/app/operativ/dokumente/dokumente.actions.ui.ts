/**
 * Defines the actions of the documents page. Reset, search and group toggle change the page's
 * state in its reducer; the load action passes the reducer unchanged and is picked up by an effect
 * that requests the documents.
 */
export const PAGE_STATE_RESET = '[DokumentePage] Page State reset';
export const PAGE_DATEN_LADEN = '[DokumentePage] Page Daten Laden';
export const DOKUMENT_SUCHEN = '[DokumentePage] Dokument suchen';
export const TOGGEL_DOKUMENTE_GROUP_ACTION = '[DokumentePage] Toggle Dokumente-Group';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}

export class DokumentSuchenAction {
  readonly type = DOKUMENT_SUCHEN;
  constructor(public filterString: string) {}
}

export class ToggleDokumenteGroupAction {
  readonly type = TOGGEL_DOKUMENTE_GROUP_ACTION;
  constructor(public dokumenteGroupKey: string) {}
}
