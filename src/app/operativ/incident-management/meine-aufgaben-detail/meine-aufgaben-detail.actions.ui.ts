/*
 * Defines the actions by which the page for the user's own tasks reports what the user does. Each
 * class fixes its `type` to one of the constants, which lets TypeScript tell the actions and their
 * payloads apart. Some set the page state or a choice of responsibility, others ask for a command.
 * The page's UI effects listen for the loading, command, message and picture types and turn them
 * into requests.
 */
import type { Rolle, VerlaufEintrag } from '@lumra-app/clients/incidents';
import type { MeldungZiel } from '../incident-detail/incident-handler';

/**
 * Action types are compared as plain strings throughout the store. The page name in brackets keeps
 * these apart from equally named actions of other pages, so each string has to stay unique.
 */
export const PAGE_STATE_RESET = '[MeineAufgabenDetailPage] Page State reset';
export const SETZE_INCIDENT_DETAIL_ID = '[MeineAufgabenDetailPage] Setze Incident Detail Id';
export const SETZE_VERANTWORTUNG_ZENTRAL = '[MeineAufgabenDetailPage] Setze Verantwortung Zentral';
export const SETZE_VERANTWORTUNG_ABTEILUNG = '[MeineAufgabenDetailPage] Setze Verantwortung Abteilung';
export const SETZE_DELEGATION_ROLLE = '[MeineAufgabenDetailPage] Setze Delegation Rolle';
export const MELDUNG_AUSGEWAEHLT = '[MeineAufgabenDetailPage] Meldung ausgewählt';
export const POST_INCIDENT_MELDUNG_SETZEN_UI = '[MeineAufgabenDetailPage] Setze Incident Meldung setzen';
export const BILD_ID_HINZUFUEGEN = '[MeineAufgabenDetailPage] Bild Id hinzufügen';
export const BILD_ID_ENTFERNEN = '[MeineAufgabenDetailPage] Bild Id entfernen';
export const POST_INCIDENT_OK_SETZEN_UI = '[MeineAufgabenDetailPage] Setze Incident OK';
export const POST_INCIDENT_NICHT_OK_SETZEN_UI = '[MeineAufgabenDetailPage] Setze Incident Nicht OK';
export const POST_INCIDENT_UEBERNEHMEN_UI = '[MeineAufgabenDetailPage] Setze Incident übernehmen';
export const POST_INCIDENT_ABGEBEN_UI = '[MeineAufgabenDetailPage] Setze Incident abgeben';

/**
 * Has no payload; the effects answer it by loading the incident again.
 */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

/**
 * Carries the incident's id. Its effect loads the incident just as a reset does.
 */
export class SetzeIncidentDetailIdAction {
  readonly type = SETZE_INCIDENT_DETAIL_ID;
  constructor(readonly payload: string) {}
}

export class SetzeVerantwortungZentralAction {
  readonly type = SETZE_VERANTWORTUNG_ZENTRAL;
  constructor(readonly payload: boolean) {}
}

export class SetzeVerantwortungAbteilungAction {
  readonly type = SETZE_VERANTWORTUNG_ABTEILUNG;
  constructor(readonly payload: string) {}
}

/**
 * Takes the whole role and not just its id, unlike the action for the department.
 */
export class SetzeDelegationRolleAction {
  readonly type = SETZE_DELEGATION_ROLLE;
  constructor(readonly payload: Rolle) {}
}

/**
 * Null means that no entry is selected.
 */
export class MeldungAusgewaehltAction {
  readonly type = MELDUNG_AUSGEWAEHLT;
  constructor(readonly payload: VerlaufEintrag | null) {}
}

/**
 * Two effects listen for this one type, one for entering a message and one for changing it. `ziel`
 * is optional, so callers may give the text alone.
 */
export class PostIncidentMeldungSetzenUiAction {
  readonly type = POST_INCIDENT_MELDUNG_SETZEN_UI;
  constructor(
    readonly payload: string,
    readonly ziel?: MeldungZiel,
  ) {}
}

export class BildIdHinzufuegenAction {
  readonly type = BILD_ID_HINZUFUEGEN;
  constructor(readonly payload: string) {}
}

export class BildIdEntfernenAction {
  readonly type = BILD_ID_ENTFERNEN;
  constructor(readonly payload: string) {}
}

/**
 * Like the other commands below, it names no incident: the effect is handed a finished request by
 * `IncidentHandler`.
 */
export class PostIncidentOkSetzenUiAction {
  readonly type = POST_INCIDENT_OK_SETZEN_UI;
}

export class PostIncidentNichtOkSetzenUiAction {
  readonly type = POST_INCIDENT_NICHT_OK_SETZEN_UI;
}

export class PostIncidentUebernehmenUiAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN_UI;
}

export class PostIncidentAbgebenUiAction {
  readonly type = POST_INCIDENT_ABGEBEN_UI;
}
