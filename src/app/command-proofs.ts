import { Action } from '@ngrx/store';
import * as incidents from '@lumra-app/clients/incidents';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import { holdsRecord } from 'vrek/json';

/** Whether an answer of the server shows that it has taken a command. */
export type Proof = (answer: Action & { payload?: unknown }) => boolean;

/** A record with these fields. That a record has changed is no proof: a colleague may have done that. */
const shows =
  (fields: object): Proof =>
  ({ payload }) =>
    holdsRecord(payload, fields);

/** The list that has held it no longer does. One that is null proves nothing. */
const lacks =
  (id: string | null | undefined, list: string, question: string, args: object): Proof =>
  (answer) => {
    const entries = (answer.payload as Record<string, unknown> | null)?.[list];
    return (
      answer.type === question &&
      holdsRecord({ ...answer, payload: null }, args) &&
      Array.isArray(entries) &&
      !entries.some((entry) => entry === id || Object.values(Object(entry)).includes(id))
    );
  };

const incident = (fields: object) => (body: incidents.IncidentRequest) =>
  shows({ incident_id: body.incident_id, ...fields });
const fall = (fields: object) => (body: veranstaltungen.FunkprotokollFallRequest) =>
  shows({ fall_id: body.fall_id, ...fields });
const phase =
  (fields: object) =>
  ({ phase_id, veranstaltung_id }: veranstaltungen.VeranstaltungPhaseRequest) =>
    shows({ phase: { phase_id }, veranstaltung_status: { veranstaltung_id, ...fields } });

/** By what the server shows that it has taken a command of one tap, made from the command's body. */
export const commandProofs: Partial<Record<string, (body: never, benutzerId?: string) => Proof>> = {
  [veranstaltungen.POST_AUFGABE_OK_ERFASSEN]: ({ aufgabe_id }: veranstaltungen.AufgabeRequest) =>
    shows({ aufgabe_id, status: 'OK' }),
  [veranstaltungen.POST_AUFGABE_BILD_ENTFERNEN]: ({ aufgabe_id, bild_id }: veranstaltungen.AufgabeBildRequest) =>
    lacks(bild_id, 'bild_ids', veranstaltungen.GET_AUFGABE_BILD_IDS_ERFOLGREICH, { aufgabe_id }),
  [veranstaltungen.POST_FEHLERBILD_ENTFERNEN]: ({ aufgabe_id, bild_id }: veranstaltungen.AufgabeBildRequest) =>
    lacks(bild_id, 'bild_ids', veranstaltungen.GET_AUFGABE_FEHLER_BILD_IDS_ERFOLGREICH, { aufgabe_id }),
  [veranstaltungen.POST_VERANSTALTUNG_FREIGEBEN]: phase({ status: 'FREIGEGEBEN' }),
  [veranstaltungen.POST_VERANSTALTUNG_PHASE_BEENDEN]: phase({ ist_beendet: true }),

  [veranstaltungen.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN]: fall({ ist_abgeschlossen: true }),
  [veranstaltungen.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN]: fall({ ist_abgeschlossen: false }),
  [veranstaltungen.POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN]: ({
    fall_id,
    erinnerung_zeitpunkt_utc,
  }: veranstaltungen.FunkprotokollFallRequest) => shows({ fall_id, erinnerung_zeitpunkt_utc }),
  [veranstaltungen.POST_FUNKPROTOKOLL_FALL_ENTFERNEN]: ({
    fall_id,
    veranstaltung_id,
  }: veranstaltungen.FunkprotokollFallRequest) =>
    lacks(fall_id, 'faelle', veranstaltungen.GET_FUNKPROTOKOLL_ERFOLGREICH, { veranstaltung_id }),
  [veranstaltungen.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN]: ({
    fall_id,
    eintrag_id,
  }: veranstaltungen.FunkprotokollEintragRequest) =>
    lacks(eintrag_id, 'eintraege', veranstaltungen.GET_FUNKPROTOKOLL_FALL_ERFOLGREICH, { fall_id }),

  [incidents.POST_INCIDENT_UEBERNEHMEN]: (body: incidents.IncidentRequest, benutzer_id) =>
    incident({ aktueller_benutzer: { benutzer_id } })(body),
  [incidents.POST_INCIDENT_ABGEBEN]: incident({ status: 'OFFEN' }),
  [incidents.POST_INCIDENT_OK_ERFASSEN]: incident({ status: 'OK' }),
  [incidents.POST_INCIDENT_NICHT_OK_ERFASSEN]: incident({ status: 'NICHT_OK' }),
  [incidents.POST_INCIDENT_ABSCHLIESSEN]: incident({ ist_abgeschlossen: true }),
  [incidents.POST_INCIDENT_REAKTIVIEREN]: incident({ ist_abgeschlossen: false }),
  /** The control room loads the photos by themselves, who works on an incident all of it. */
  [incidents.POST_INCIDENT_BILD_ENTFERNEN]: ({ incident_id, upload_id }: incidents.IncidentBildRequest) => {
    const ofControlRoom = lacks(upload_id, 'bild_ids', incidents.GET_INCIDENT_BILD_IDS_ERFOLGREICH, { incident_id });
    const ofWorker = lacks(upload_id, 'bilder_ids', incidents.GET_INCIDENT_DETAIL_ERFOLGREICH, { incident_id });
    return (answer) => ofControlRoom(answer) || ofWorker(answer);
  },
};
