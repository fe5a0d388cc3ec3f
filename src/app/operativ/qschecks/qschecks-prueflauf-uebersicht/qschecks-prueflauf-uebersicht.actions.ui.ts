import type { PrueflaufAntwort, PrueflaufAufgabe } from '@lumra-app/clients/qschecks';

export const PAGE_STATE_RESET = '[QsChecksPrueflaufUebersichtPage] Page State reset';
export const PAGE_DATEN_LADEN = '[QsChecksPrueflaufUebersichtPage] Page Daten Laden';
export const AUFGABE_PRUEFEN = '[QsChecksPrueflaufUebersichtPage] Aufgabe prüfen';
export const AKTUELLE_AUFGABE_SETZEN = '[QsChecksPrueflaufUebersichtPage] Aktuelle Aufgabe setzen';
export const PRUEFLAUF_GELOESCHT = '[QsChecksPrueflaufUebersichtPage] Prüflauf gelöscht';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}

export class AufgabePruefenAction {
  readonly type = AUFGABE_PRUEFEN;
  constructor(
    readonly prueflaufAufgabe: PrueflaufAufgabe,
    readonly prueflaufAntwort: PrueflaufAntwort,
  ) {}
}

/** Somebody has deleted a run: whoever asked the server for it would begin it anew. */
export class PrueflaufGeloeschtAction {
  readonly type = PRUEFLAUF_GELOESCHT;
  constructor(readonly prueflaufId: string) {}
}

/** Names the check item whose remark is opened next. */
export class AktuelleAufgabeSetzenAction {
  readonly type = AKTUELLE_AUFGABE_SETZEN;
  constructor(readonly payload: PrueflaufAufgabe) {}
}
