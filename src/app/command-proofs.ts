import { Action } from '@ngrx/store';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { holdsRecord } from 'vrek/json';

type Answer = Action & { payload?: unknown };
type Look = (answer: Answer) => boolean;

/**
 * By what the server shows that it has taken a command: a record with these fields, or whatever such a look at an answer
 * finds. That a record has changed is no proof, a colleague may have done that.
 */
export type Proof = object | Look;

export const proves = (answer: Answer, proof: Proof): boolean =>
  typeof proof === 'function' ? (proof as Look)(answer) : holdsRecord(answer.payload, proof);

/** Of a command that has one. Its body is the first record in it. */
export const proofOf = (command: Action, benutzerId?: string): Proof | undefined =>
  proofs[command.type]?.(Object.values(command).find((part) => part === Object(part)) as never, benutzerId);

/** The list that has held it no longer does. One that is null proves nothing. */
const lacks =
  (id: string | null | undefined, list: string, question: string, args: object): Look =>
  (answer) => {
    const entries = (answer.payload as Record<string, unknown> | null)?.[list];
    return (
      answer.type === question &&
      holdsRecord({ ...answer, payload: null }, args) &&
      Array.isArray(entries) &&
      !entries.some((entry) => entry === id || Object.values(Object(entry)).includes(id))
    );
  };

const fall = (fields: object) => (body: op.FunkprotokollFallRequest) => ({ fall_id: body.fall_id, ...fields });
const incident = (fields: object) => (body: incidents.IncidentRequest) => ({
  incident_id: body.incident_id,
  ...fields,
});
const phase = (fields: object) => (body: op.VeranstaltungPhaseRequest) => ({
  phase: { phase_id: body.phase_id },
  veranstaltung_status: { veranstaltung_id: body.veranstaltung_id, ...fields },
});

/** Of the commands of one tap, made from their bodies. */
const proofs: Partial<Record<string, (body: never, benutzerId?: string) => Proof>> = {
  [op.POST_AUFGABE_BILD_ENTFERNEN]: ({ aufgabe_id, bild_id }: op.AufgabeBildRequest) =>
    lacks(bild_id, 'bild_ids', op.GET_AUFGABE_BILD_IDS_ERFOLGREICH, { aufgabe_id }),
  [op.POST_FEHLERBILD_ENTFERNEN]: ({ aufgabe_id, bild_id }: op.AufgabeBildRequest) =>
    lacks(bild_id, 'bild_ids', op.GET_AUFGABE_FEHLER_BILD_IDS_ERFOLGREICH, { aufgabe_id }),
  [op.POST_CHECKLISTE_FREIGEBEN]: ({ checkliste_id, phase_id }: op.ChecklisteFreigebenRequest) => ({
    checkliste: { checkliste_id },
    phase: { phase_id },
    checkliste_status: { status: 'FREIGEGEBEN' },
  }),
  [op.POST_FUNKTIONSBEREICH_FREIGEBEN]: ({ funktionsbereich_id, phase_id }: op.FunktionsbereichFreigebenRequest) => ({
    funktionsbereich_id,
    phase_id,
    status: 'FREIGEGEBEN',
  }),
  [op.POST_VERANSTALTUNG_FREIGEBEN]: phase({ status: 'FREIGEGEBEN' }),
  [op.POST_VERANSTALTUNG_PHASE_BEENDEN]: phase({ ist_beendet: true }),

  [op.POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN]: fall({ ist_abgeschlossen: true }),
  [op.POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN]: fall({ ist_abgeschlossen: false }),
  [op.POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN]: (body: op.FunkprotokollFallRequest) =>
    fall({ erinnerung_zeitpunkt_utc: body.erinnerung_zeitpunkt_utc })(body),
  /** The list no longer has it, or its own screen finds nothing. */
  [op.POST_FUNKPROTOKOLL_FALL_ENTFERNEN]: ({ fall_id, veranstaltung_id }: op.FunkprotokollFallRequest) => {
    const inList = lacks(fall_id, 'faelle', op.GET_FUNKPROTOKOLL_ERFOLGREICH, { veranstaltung_id });
    const onScreen = { type: op.GET_FUNKPROTOKOLL_FALL_FEHLER, fall_id, payload: { status: 404 } };
    return (answer: Answer) => inList(answer) || holdsRecord(answer, onScreen);
  },
  [op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN]: ({ fall_id, eintrag_id }: op.FunkprotokollEintragRequest) =>
    lacks(eintrag_id, 'eintraege', op.GET_FUNKPROTOKOLL_FALL_ERFOLGREICH, { fall_id }),

  [incidents.POST_INCIDENT_UEBERNEHMEN]: (body: incidents.IncidentRequest, benutzer_id) =>
    incident({ aktueller_benutzer: { benutzer_id } })(body),
  [incidents.POST_INCIDENT_ABGEBEN]: incident({ status: 'OFFEN' }),
  [incidents.POST_INCIDENT_OK_ERFASSEN]: incident({ status: 'OK' }),
  [incidents.POST_INCIDENT_NICHT_OK_ERFASSEN]: incident({ status: 'NICHT_OK' }),
  [incidents.POST_INCIDENT_ABSCHLIESSEN]: incident({ ist_abgeschlossen: true }),
  [incidents.POST_INCIDENT_REAKTIVIEREN]: incident({ ist_abgeschlossen: false }),
  [incidents.POST_INCIDENT_AKTUALISIEREN2]: (body: incidents.IncidentAktualisieren2Request) => {
    const { aktualisieren_request: an, delegation_request } = body;
    return incident({
      ist_veranstaltungsrelevant: an.ist_veranstaltungsrelevant,
      ist_verantwortlichkeit_zentrale: an.ist_verantwortlichkeit_zentrale,
      verantwortlichkeit_funktionsbereich_id: an.verantwortlichkeit_funktionsbereich_id,
      delegation_rolle_id: delegation_request?.delegation_rolle_id,
    })(body);
  },
  /** The control room loads the photos by themselves, who works on an incident all of it. */
  [incidents.POST_INCIDENT_BILD_ENTFERNEN]: ({ incident_id, upload_id }: incidents.IncidentBildRequest) => {
    const ofControlRoom = lacks(upload_id, 'bild_ids', incidents.GET_INCIDENT_BILD_IDS_ERFOLGREICH, { incident_id });
    const ofWorker = lacks(upload_id, 'bilder_ids', incidents.GET_INCIDENT_DETAIL_ERFOLGREICH, { incident_id });
    return (answer: Answer) => ofControlRoom(answer) || ofWorker(answer);
  },
};
