/*
 * Defines the actions by which the control room's detail screen tells the store what the user did.
 * Each class fixes its type to one of the constants, so a check of the type also narrows the
 * payload for TypeScript. Some actions carry a choice or an id, while the commands to save, close
 * and reopen carry nothing. The ui effects listen for the constants and turn loading, commands,
 * messages and pictures into requests.
 */
import type { Rolle, VerlaufEintrag } from '@lumra-app/clients/incidents';
import type { MeldungZiel } from '../incident-detail/incident-handler';
import type { Entscheidung } from '../zustaendigkeit/verantwortung';

/**
 * The store hands an action to all registered reducers and effects. The prefix in brackets keeps
 * these types apart from those of other screens, such as the report form, which has a
 * SetzeIncidentDetailIdAction of its own.
 */
export const PAGE_STATE_RESET = '[LeitstelleDetailPage] Page State reset';
export const SETZE_INCIDENT_DETAIL_ID = '[LeitstelleDetailPage] Setze Incident Detail Id';
export const SETZE_VERANSTALTUNGSRELEVANT = '[LeitstelleDetailPage] Setze Veranstaltungsrelevant';
export const SETZE_VERANTWORTUNG_ZENTRAL = '[LeitstelleDetailPage] Setze Verantwortung Zentral';
export const SETZE_VERANTWORTUNG_ABTEILUNG = '[LeitstelleDetailPage] Setze Verantwortung Abteilung';
export const SETZE_DELEGATION_ROLLE = '[LeitstelleDetailPage] Setze Delegation Rolle';
export const ENTSCHEIDUNG_UEBERGEBEN = '[LeitstelleDetailPage] Entscheidung übergeben';
export const MELDUNG_AUSGEWAEHLT = '[LeitstelleDetailPage] Meldung ausgewählt';
export const BILD_ID_HINZUFUEGEN = '[LeitstelleDetailPage] Bild Id hinzufügen';
export const BILD_ID_ENTFERNEN = '[LeitstelleDetailPage] Bild Id entfernen';
export const POST_INCIDENT_ABSCHLIESSEN_UI = '[LeitstelleDetailPage] Incident abschließen';
export const POST_INCIDENT_REAKTIVIEREN_UI = '[LeitstelleDetailPage] Incident reaktivieren';
export const POST_INCIDENT_SPEICHERN_UI = '[LeitstelleDetailPage] Incident speichern';
export const POST_MELDUNG_ERFASSEN_UI = '[LeitstelleDetailPage] Meldung erfassen';

/**
 * Starts the same two requests as a new id does, but brings no id along.
 */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class SetzeIncidentDetailIdAction {
  readonly type = SETZE_INCIDENT_DETAIL_ID;
  constructor(readonly payload: string) {}
}

export class SetzeVeranstaltungsrelevantAction {
  readonly type = SETZE_VERANSTALTUNGSRELEVANT;
  constructor(readonly payload: boolean) {}
}

export class SetzeVerantwortungZentralAction {
  readonly type = SETZE_VERANTWORTUNG_ZENTRAL;
  constructor(readonly payload: boolean) {}
}

export class SetzeVerantwortungAbteilungAction {
  readonly type = SETZE_VERANTWORTUNG_ABTEILUNG;
  constructor(readonly payload: string) {}
}

export class SetzeDelegationRolleAction {
  readonly type = SETZE_DELEGATION_ROLLE;
  constructor(readonly payload: Rolle) {}
}

/** What the user has decided so far lies in the screen's form: the slice needs it for the next choice, and to save. */
export class EntscheidungUebergebenAction {
  readonly type = ENTSCHEIDUNG_UEBERGEBEN;
  constructor(readonly payload: Entscheidung) {}
}

/**
 * Null means that no message is selected any more.
 */
export class MeldungAusgewaehltAction {
  readonly type = MELDUNG_AUSGEWAEHLT;
  constructor(readonly payload: VerlaufEintrag | null) {}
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
 * Needs no payload: the incident to close is the one in the slice, which the effects reach through
 * the selectors. The same holds for reopening and saving.
 */
export class PostIncidentAbschliessenUiAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN_UI;
}

export class PostIncidentReaktivierenUiAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN_UI;
}

export class PostIncidentSpeichernUiAction {
  readonly type = POST_INCIDENT_SPEICHERN_UI;
}

/**
 * Two effects listen for this one type, one that records a new message and one that changes an
 * existing one. The text is always present, whereas ziel may be left out.
 */
export class PostMeldungErfassenUiAction {
  readonly type = POST_MELDUNG_ERFASSEN_UI;
  constructor(
    readonly payload: string,
    readonly ziel?: MeldungZiel,
  ) {}
}
