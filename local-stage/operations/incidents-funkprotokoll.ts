/*
 * Turns a case of the radio log into an open incident for the control room, after checking that
 * event and case exist, and then reports it as changed.
 */
import { type Operation, Refused, veranstaltungOf } from '../operation.ts';

/** Incident management takes over a case of the radio log, with what was said last. */
export const postIncidentAnlegenAusFunkprotokoll: Operation = (call) => {
  const { world, user, body, changed } = call;
  const { incident_id, fall_id, zeitpunkt_utc } = body;
  const { veranstaltung_id, mandant_id } = veranstaltungOf(call, body.veranstaltung_id);
  const fall = world.funkprotokollFaelle.find((each) => each.fall_id === fall_id);
  if (!fall) {
    throw new Refused('Diesen Fall gibt es im Funkprotokoll nicht mehr.');
  }
  // The description is the text of the last matching entry in the list, or undefined if the case
  // has none. The control room is set directly, so the history starts empty and no notification
  // goes out.
  world.incidents.push({
    incident_id,
    mandant_id,
    veranstaltung_id,
    titel: fall.titel,
    beschreibung: world.funkprotokollEintraege.findLast((each) => each.fall_id === fall_id)?.text,
    status: 'OFFEN',
    ist_abgeschlossen: false,
    ist_veranstaltungsrelevant: true,
    ist_verantwortlichkeit_zentrale: true,
    ist_verantwortlichkeit_abteilung: false,
    angelegt: { benutzer_id: user.benutzer_id, zeitpunkt_utc },
    bilder_ids: [],
    verlauf: [],
  });
  changed('INC.INCIDENT', 'DETAIL', { incident_id, veranstaltung_id });
};
