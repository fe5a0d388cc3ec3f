/*
 * The messages between the report form, its slice and its effects. For a change the form first
 * hands over its content with BerichtUebergebenAction, then dispatches the matching `Setze…`
 * action and reads the result back from the slice. Loading the events, setting the detail id and
 * saving also start requests in the effects.
 */
import type { AbteilungBerechtigung, Rolle } from '@lumra-app/clients/incidents';
import type { Bericht, IncidentEingabe } from './incident.reducer';

export const LADE_AKTUELLE_VERANSTALTUNGEN = '[IncidentPage] Lade aktuelle Verantaltungen';
export const SETZE_VERANSTALTUNGS_ID = '[IncidentPage] Setze ausgewählte Veranstaltungs-Id';
export const SETZE_INCIDENT_DETAIL_ID = '[IncidentPage] Setze Incident Detail Id';
export const SETZE_INCIDENT_TITEL = '[IncidentPage] Setze Incident Titel';
export const SETZE_INCIDENT_BESCHREIBUNG = '[IncidentPage] Setze Incident Beschreibung';
export const SETZE_INCIDENT_ORT = '[IncidentPage] Setze Incident Abteilung Ort';
export const SETZE_INCIDENT_ABTEILUNG = '[IncidentPage] Setze Incident Abteilung Verantwortlichkeit';
export const SETZE_INCIDENT_ZENTRALE = '[IncidentPage] Setze Incident Zentrale Verantwortlichkeit';
export const SETZE_INCIDENT_DELEGATION_ROLLE = '[IncidentPage] Setze Incident Delegation Rolle';
export const BERICHT_UEBERGEBEN = '[IncidentPage] Bericht übergeben';
export const INCIDENT_SPEICHERN = '[IncidentPage] Incident speichern';

export class LadeAktuelleVeranstaltungenAction {
  readonly type = LADE_AKTUELLE_VERANSTALTUNGEN;
}

export class SetzeVeranstaltungsIdAction {
  readonly type = SETZE_VERANSTALTUNGS_ID;
  constructor(readonly payload: string) {}
}

/**
 * An id makes the effects load that incident. The form dispatches it on opening, and once more
 * with an empty id when it is destroyed.
 */
export class SetzeIncidentDetailIdAction {
  readonly type = SETZE_INCIDENT_DETAIL_ID;
  /** Empty for a new incident. */
  constructor(readonly payload: string) {}
}

export class SetzeIncidentTitelAction {
  readonly type = SETZE_INCIDENT_TITEL;
  constructor(readonly payload: string) {}
}

export class SetzeIncidentBeschreibungAction {
  readonly type = SETZE_INCIDENT_BESCHREIBUNG;
  constructor(readonly payload: string) {}
}

export class SetzeIncidentOrtAction {
  readonly type = SETZE_INCIDENT_ORT;
  constructor(readonly payload: string) {}
}

/**
 * Null if the chosen id is not among the departments that the user may report to.
 */
export class SetzeIncidentAbteilungAction {
  readonly type = SETZE_INCIDENT_ABTEILUNG;
  constructor(readonly payload: AbteilungBerechtigung | null) {}
}

export class SetzeIncidentZentraleAction {
  readonly type = SETZE_INCIDENT_ZENTRALE;
}

/**
 * Both `rolle_id` and `funktionsbereich_id` of the role go into the request for a new incident.
 */
export class SetzeIncidentDelegationRolleAction {
  readonly type = SETZE_INCIDENT_DELEGATION_ROLLE;
  constructor(readonly payload: Rolle) {}
}

/** Hands over what is in the form, on which the other actions then work. */
export class BerichtUebergebenAction {
  readonly type = BERICHT_UEBERGEBEN;
  constructor(readonly payload: Bericht) {}
}

/**
 * Without `incident` the effect takes what the slice holds at that moment, and without `neueId` it
 * makes up an id. The photo ids in `payload` count for a new incident only; for an existing one
 * they are taken from `bilder_ids` of `incident`.
 */
export class IncidentSpeichernAction {
  readonly type = INCIDENT_SPEICHERN;
  constructor(
    /** The ids of the uploaded photos. */
    readonly payload: string[],
    /** As it was sent: by now the form, and so the slice, may hold the next one. */
    readonly incident?: IncidentEingabe,
    /** That of a new incident. */
    readonly neueId?: string,
  ) {}
}
