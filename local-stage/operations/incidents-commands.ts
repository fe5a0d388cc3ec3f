/** What is done with incidents. Each change is written into the history of the incident and told to everyone. */
import { type Call, type Operation, Refused } from '../operation.ts';
import {
  abteilungenOf,
  aendere,
  arbeitsplatzOf,
  gemeldet,
  type Incident,
  incidentVeranstaltungen,
  rollenZentraleOf,
  uebernommen,
} from '../world-incidents.ts';
import type { User } from '../world.ts';

/** The incident that the body names. A closed one changes no more, unless the command says otherwise. */
function incidentOf({ world, user, mandant, body }: Call, darfAbgeschlossenSein = false): Incident {
  // Matching the tenant too makes an incident of another tenant look like one that does not exist.
  const incident = world.incidents.find(
    (each) => each.incident_id === body.incident_id && each.mandant_id === mandant.mandant_id,
  );
  // The order decides which message the user sees: unknown incident, then missing right, then
  // closed incident. Nothing has been changed when one of them is thrown.
  if (!incident) {
    throw new Refused('Diesen Incident gibt es nicht.');
  } else if (!user.zugriff.includes('incidents')) {
    throw new Refused('Du darfst keine Incidents bearbeiten.');
  } else if (incident.ist_abgeschlossen && !darfAbgeschlossenSein) {
    throw new Refused(`„${incident.titel}“ ist abgeschlossen. Hier lässt sich nichts mehr ändern.`);
  }
  return incident;
}

/**
 * Both ids go along, so that screens can compare by incident or by event.
 */
const melde = ({ changed }: Call, { incident_id, veranstaltung_id }: Incident, part = 'DETAIL') =>
  changed('INC.INCIDENT', part, { incident_id, veranstaltung_id });

/** A command that takes the incident one step further. */
const schritt =
  (next: (call: Call, incident: Incident) => [Partial<Incident>, string], darfAbgeschlossenSein?: boolean): Operation =>
  (call) => {
    // `next` runs only after `incidentOf` has let the command through. It returns the changed
    // fields and the text for the history, which are spread into `aendere` as two arguments,
    // followed by the time the command carries.
    const incident = incidentOf(call, darfAbgeschlossenSein);
    aendere(incident, ...next(call, incident), call.body.zeitpunkt_utc);
    melde(call, incident);
  };

/**
 * Who holds the incident at the moment is not asked, so a later command takes it over from an
 * earlier one.
 */
export const postIncidentUebernehmen = schritt(({ user }) => [
  { aktueller_benutzer_id: user.benutzer_id, status: 'IN_BEARBEITUNG' },
  uebernommen(user),
]);

export const postIncidentAbgeben = schritt(({ user }) => [
  { aktueller_benutzer_id: undefined, status: 'OFFEN' },
  `<b>${user.vorname} ${user.nachname}</b> hat abgegeben.`,
]);

export const postIncidentOkErfassen = schritt(({ user }) => [{ status: 'OK' }, gemeldet(user, 'OK')]);

export const postIncidentNichtOkErfassen = schritt(({ user }) => [{ status: 'NICHT_OK' }, gemeldet(user, 'NICHT_OK')]);

/**
 * Names only the flag, not the status. From then on `incidentOf` refuses the other steps until the
 * incident is reopened.
 */
export const postIncidentAbschliessen = schritt(() => [
  { ist_abgeschlossen: true },
  'Der Incident wurde abgeschlossen.',
]);

/**
 * The `true` lets this step past the check for closed incidents; without it none could ever be
 * reopened.
 */
export const postIncidentReaktivieren = schritt(
  () => [{ ist_abgeschlossen: false }, 'Der Incident wurde wieder geöffnet.'],
  true,
);

/** Tells those who now have to act, but not the one who sends the command. */
function benachrichtige(call: Call, type: string, incident: Incident, text: string, darf: (user: User) => boolean) {
  // The sender is left out by comparing objects, not ids, which works as long as `call.user` is
  // the very record in `world.users`.
  const users = call.world.users.filter((each) => each !== call.user && darf(each)).map((each) => each.benutzer_id);
  call.notify({ notification_type: type, content: { titel: incident.titel, text }, users });
}

interface Zustaendigkeit {
  ist_verantwortlichkeit_zentrale: boolean;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  delegation_rolle_id?: string | null;
}

/** Gives the incident to a control room and a role. Whoever worked on it for another one has it no longer. */
function uebergebe(call: Call, incident: Incident, an: Zustaendigkeit) {
  const { mandant, body } = call;
  const zentrale = an.ist_verantwortlichkeit_zentrale;
  // Without a department id nothing is found, and `abteilung` stays undefined.
  const abteilung = abteilungenOf(mandant).find(
    (each) => each.abteilung.funktionsbereich_id === an.verantwortlichkeit_funktionsbereich_id,
  );
  // Only roles of the chosen department and of the control room are eligible. A role of some other
  // department is therefore not found and is refused below.
  const rolle = [...(abteilung?.rollen ?? []), ...rollenZentraleOf(mandant)].find(
    (each) => each.rolle_id === an.delegation_rolle_id,
  );
  // Both refusals come before the first write, so a refused handover leaves the incident as it
  // was. An id that was not given is no error; only one that leads nowhere is.
  if (an.verantwortlichkeit_funktionsbereich_id && !abteilung) {
    throw new Refused('Diese Abteilung gibt es nicht mehr.');
  } else if (an.delegation_rolle_id && !rolle) {
    throw new Refused('Diese Rolle gibt es in der Abteilung nicht mehr.');
  }
  // The old values are needed after the first `aendere`, which is already given all of `felder`.
  // Comparing with the incident itself could then miss a new delegation.
  const vorher = { ...incident };
  // The control room wins: if its flag is set, the department flag is false, though the
  // department's id is still kept. Missing ids become null, so that undefined and null count as
  // equal in the comparisons below.
  const felder = {
    ist_verantwortlichkeit_zentrale: zentrale,
    ist_verantwortlichkeit_abteilung: !zentrale && !!abteilung,
    verantwortlichkeit_funktionsbereich_id: abteilung?.abteilung.funktionsbereich_id ?? null,
    delegation_rolle_id: rolle?.rolle_id ?? null,
  };
  // Stays undefined if neither the control room nor a department is chosen. Then no change of
  // responsibility is recorded or announced.
  const stelle = zentrale ? 'Leitzentrale' : abteilung?.abteilung.bezeichnung;
  // An incident that has the control room flag and an undefined department id, handed over with
  // the flag true and the id null, counts as unchanged: both ids compare as null.
  const anderswo =
    vorher.ist_verantwortlichkeit_zentrale !== zentrale ||
    (vorher.verantwortlichkeit_funktionsbereich_id ?? null) !== felder.verantwortlichkeit_funktionsbereich_id;
  if (anderswo && stelle) {
    aendere(incident, felder, `Verantwortlich ist jetzt <b>${stelle}</b>.`, body.zeitpunkt_utc);
    const type = zentrale ? 'INCMAN.ZENTRALE' : 'INCMAN.ABTEILUNG';
    // Recipients are the users whose workplace is the control room or, for a department, those
    // with a workplace in a department of that name.
    benachrichtige(call, type, incident, `Verantwortlich ist jetzt: ${stelle}`, (user) => {
      const arbeitsplatz = arbeitsplatzOf(user, mandant);
      return zentrale
        ? arbeitsplatz.zentrale
        : arbeitsplatz.abteilungen.some((each) => each.abteilung.bezeichnung === stelle);
    });
  }
  // Taking a role away also counts as a change. It writes no line and notifies nobody, but it
  // resets the incident below.
  const neuDelegiert = (vorher.delegation_rolle_id ?? null) !== felder.delegation_rolle_id;
  if (rolle && neuDelegiert) {
    aendere(incident, felder, `Delegiert an <b>${rolle.titel}</b>.`, body.zeitpunkt_utc);
    benachrichtige(call, 'INCMAN.DELEGATION', incident, `Delegiert an: ${rolle.titel}`, (user) =>
      arbeitsplatzOf(user, mandant).rolle_ids.includes(rolle.rolle_id),
    );
  }
  // The fields are written in any case, because both branches above may have been skipped. If
  // nothing moved, the last argument is false, which `Object.assign` ignores, so the current user
  // and the status survive a mere edit.
  Object.assign(incident, felder, (anderswo || neuDelegiert) && { aktueller_benutzer_id: undefined, status: 'OFFEN' });
}

function veranstaltungIdOf({ world, mandant }: Call, veranstaltung_id?: string | null): string {
  const veranstaltungen = incidentVeranstaltungen(world, mandant);
  // Without an id the first event of the list is taken. If the list is empty, that too ends in the
  // refusal.
  const gewaehlt = veranstaltung_id
    ? veranstaltungen.find((each) => each.veranstaltung_id === veranstaltung_id)
    : veranstaltungen[0];
  if (!gewaehlt) {
    throw new Refused('Diese Veranstaltung gibt es nicht.');
  }
  return gewaehlt.veranstaltung_id;
}

function refuseMissingUpload({ world }: Call, upload_ids: string[]) {
  // An empty list passes, so a report needs no photo.
  if (!upload_ids.every((id) => world.uploads.has(id))) {
    throw new Refused('Das Foto ist nicht angekommen. Bitte nimm es noch einmal auf.');
  }
}

export const postIncidentAnlegen2: Operation = (call) => {
  const { world, user, mandant, body } = call;
  const { incident_id, zeitpunkt_utc, anlegen_request, verantwortlichkeit_request, delegation_request } = body;
  const { titel, beschreibung, ort, veranstaltung_id, bilder_upload_ids } = anlegen_request;
  if (!user.zugriff.includes('incidents')) {
    // `incidentOf` cannot be used before the incident exists, so the right is checked here. An id
    // already in use is refused, which keeps a command sent twice from creating two incidents.
    throw new Refused('Du darfst keine Incidents melden.');
  } else if (world.incidents.some((each) => each.incident_id === incident_id)) {
    throw new Refused(`„${titel}“ ist schon gemeldet.`);
  }
  refuseMissingUpload(call, bilder_upload_ids);
  // Both responsibility flags start as false on purpose: `uebergebe` then sees a change, writes
  // the first line of the history and notifies those responsible.
  const incident: Incident = {
    incident_id,
    mandant_id: mandant.mandant_id,
    veranstaltung_id: veranstaltungIdOf(call, veranstaltung_id),
    titel,
    beschreibung,
    ort,
    status: 'OFFEN',
    ist_abgeschlossen: false,
    ist_veranstaltungsrelevant: false,
    ist_verantwortlichkeit_zentrale: false,
    ist_verantwortlichkeit_abteilung: false,
    angelegt: { benutzer_id: user.benutzer_id, zeitpunkt_utc },
    bilder_ids: bilder_upload_ids,
    verlauf: [],
  };
  // The order of the fields matters: a flag in the request replaces the computed one, and the role
  // comes from the delegation request alone. With no request at all, the flag is true and the
  // control room is responsible.
  uebergebe(call, incident, {
    // What nobody is given lands in the control room.
    ist_verantwortlichkeit_zentrale: !verantwortlichkeit_request?.verantwortlichkeit_funktionsbereich_id,
    ...verantwortlichkeit_request,
    delegation_rolle_id: delegation_request?.delegation_rolle_id,
  });
  // Added only after everything that can refuse has run, so a refused report leaves no incident
  // behind.
  world.incidents.push(incident);
  melde(call, incident);
};

export const postIncidentAktualisieren2: Operation = (call) => {
  const incident = incidentOf(call);
  const { aktualisieren_request, delegation_request } = call.body;
  const { ist_veranstaltungsrelevant, veranstaltung_id } = aktualisieren_request;
  // Without a `delegation_request` the role is undefined. An incident that was delegated loses its
  // role and goes back to "OFFEN".
  uebergebe(call, incident, {
    ...aktualisieren_request,
    delegation_rolle_id: delegation_request?.delegation_rolle_id,
  });
  Object.assign(incident, {
    ist_veranstaltungsrelevant,
    veranstaltung_id: veranstaltungIdOf(call, veranstaltung_id),
  });
  melde(call, incident);
};

export const postIncidentTitelUndBeschreibungSetzen: Operation = (call) => {
  // Users in the control room may correct these fields even after closing; for others a closed
  // incident stays refused.
  const incident = incidentOf(call, arbeitsplatzOf(call.user, call.mandant).zentrale);
  const { titel, beschreibung, ort, veranstaltung_id } = call.body;
  // All four fields are replaced together, so a text missing from the body is cleared, and a
  // missing event id selects the first event. No line is added to the history.
  Object.assign(incident, { titel, beschreibung, ort, veranstaltung_id: veranstaltungIdOf(call, veranstaltung_id) });
  melde(call, incident);
};

export const postIncidentMeldungErfassen: Operation = (call) => {
  const incident = incidentOf(call);
  const { meldung_id, text, zeitpunkt_utc } = call.body;
  // New messages go to the front, because the views take the first match in `verlauf` as the
  // latest one.
  incident.verlauf.unshift({ meldung_id, text, zeitpunkt_utc, benutzer_id: call.user.benutzer_id });
  melde(call, incident);
};

export const postIncidentMeldungAktualisieren: Operation = (call) => {
  const incident = incidentOf(call);
  const meldung = incident.verlauf.find((each) => each.meldung_id === call.body.meldung_id);
  // Entries without a user come from the system and cannot be edited. An unknown id gets the same
  // refusal.
  if (!meldung?.benutzer_id) {
    throw new Refused('Diese Meldung lässt sich nicht ändern.');
  }
  meldung.text = call.body.text;
  melde(call, incident);
};

export const postIncidentBildHinzufuegen: Operation = (call) => {
  const incident = incidentOf(call);
  refuseMissingUpload(call, [call.body.upload_id]);
  // Builds a new array, because the present one may still be the list from the body that created
  // the incident.
  incident.bilder_ids = [...incident.bilder_ids, call.body.upload_id];
  melde(call, incident, 'BILD');
};

export const postIncidentBildEntfernen: Operation = (call) => {
  const incident = incidentOf(call);
  // An id that is not in the list changes nothing, yet the change is still reported.
  incident.bilder_ids = incident.bilder_ids.filter((id) => id !== call.body.upload_id);
  melde(call, incident, 'BILD');
};
