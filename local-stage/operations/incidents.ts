/*
 * Answers what the screens ask about incidents and passes on the commands from the two
 * neighbouring modules. The lists start from `incidentsOf`, which settles tenant, events and
 * order; each query then narrows them by workplace or person and maps them through `kopf`. Detail
 * and report fetch a single incident instead. `gemeinsam` holds the fields that the list and the
 * detail view share, so a change there shows in both.
 */
import { pdf, picture } from '../files.ts';
import { benutzerInfo, type Call, type Operation, Refused } from '../operation.ts';
import {
  abteilungenOf,
  arbeitsplatzOf,
  type Incident,
  incidentVeranstaltungen,
  type Meldung,
  rollenZentraleOf,
} from '../world-incidents.ts';

export * from './incidents-commands.ts';
export * from './incidents-funkprotokoll.ts';

/**
 * The departments at the top are those where the user works. Those under `anlegen` are all of the
 * tenant's, because an incident may be reported to any of them.
 */
export const getIncidentsBenutzerZugriff: Operation = ({ user, mandant }) => {
  const { zentrale, abteilungen } = arbeitsplatzOf(user, mandant);
  return {
    ist_aktiv: user.zugriff.includes('incidents'),
    hat_zentrale_leitstand: zentrale,
    hat_abteilung_leitstand: abteilungen.length > 0,
    leitstand_abteilungen: abteilungen.map(({ abteilung }) => abteilung),
    anlegen: {
      rollen_zentrale: rollenZentraleOf(mandant),
      abteilungen: abteilungenOf(mandant).map(({ abteilung: { funktionsbereich_id, bezeichnung }, rollen }) => ({
        funktionsbereich_id,
        bezeichnung,
        rollen,
      })),
    },
  };
};

/**
 * Only open incidents count for `nur_mit_incidents`. An ended event that still has one is listed
 * unless `nur_aktive` is set as well.
 */
export const getVeranstaltungen: Operation = ({ world, mandant, params }) =>
  incidentVeranstaltungen(world, mandant).filter(
    ({ veranstaltung_id, ist_beendet }) =>
      !(params.nur_aktive && ist_beendet) &&
      (!params.nur_mit_incidents ||
        world.incidents.some((each) => each.veranstaltung_id === veranstaltung_id && !each.ist_abgeschlossen)),
  );

/** The incidents of the events asked for, the newest first; without any, those of every event that is not over. */
function incidentsOf({ world, mandant, params }: Call): Incident[] {
  // A missing parameter and an empty list mean the same: no particular event was asked for.
  const gefragt: string[] = params.veranstaltung_id ?? [];
  const ids = gefragt.length
    ? gefragt
    : incidentVeranstaltungen(world, mandant)
        .filter((each) => !each.ist_beendet)
        .map((each) => each.veranstaltung_id);
  // `filter` returns a new array, so sorting does not reorder `world.incidents`. Comparing the
  // times as text is right only while they share one format.
  return world.incidents
    .filter((each) => each.mandant_id === mandant.mandant_id && ids.includes(each.veranstaltung_id))
    .sort((a, b) => b.angelegt.zeitpunkt_utc.localeCompare(a.angelegt.zeitpunkt_utc));
}

/**
 * An id that matches nobody gives null, which is also what a system message shows as its author.
 */
const person = ({ world }: Call, benutzer_id?: string) => {
  const found = world.personal.find((each) => each.benutzer_id === benutzer_id);
  return found ? benutzerInfo(found) : null;
};

/**
 * Takes the author and the time out of the message and returns them under the names the screens
 * use. No author means that the system wrote it.
 */
const meldungView = (call: Call, { benutzer_id, zeitpunkt_utc, ...meldung }: Meldung) => ({
  ...meldung,
  angelegt_benutzer: person(call, benutzer_id),
  angelegt_zeitpunkt_utc: zeitpunkt_utc,
  ist_system_meldung: !benutzer_id,
});

/** What every view of an incident tells. */
const gemeinsam = (call: Call, incident: Incident) => ({
  incident_id: incident.incident_id,
  titel: incident.titel,
  beschreibung: incident.beschreibung,
  ort: incident.ort,
  status: incident.status,
  ist_abgeschlossen: incident.ist_abgeschlossen,
  ist_verantwortlichkeit_zentrale: incident.ist_verantwortlichkeit_zentrale,
  verantwortlichkeit_funktionsbereich_id: incident.verantwortlichkeit_funktionsbereich_id,
  delegation_rolle_id: incident.delegation_rolle_id,
  veranstaltung_titel: incidentVeranstaltungen(call.world, call.mandant).find(
    (each) => each.veranstaltung_id === incident.veranstaltung_id,
  )?.titel,
  angelegt_benutzer: person(call, incident.angelegt.benutzer_id),
  angelegt_zeitpunkt_utc: incident.angelegt.zeitpunkt_utc,
  aktueller_benutzer: person(call, incident.aktueller_benutzer_id),
  bilder_ids: incident.bilder_ids,
});

const istMeins = ({ user }: Call, incident: Incident) => incident.aktueller_benutzer_id === user.benutzer_id;
/**
 * An incident without a role is nobody's delegation, whatever roles the user has.
 */
const istMeineDelegation = ({ user, mandant }: Call, { delegation_rolle_id }: Incident) =>
  !!delegation_rolle_id && arbeitsplatzOf(user, mandant).rolle_ids.includes(delegation_rolle_id);

/**
 * Takes the call first and returns a function of the incident, so that it can be handed straight
 * to `map`.
 */
const kopf = (call: Call) => (incident: Incident) => {
  const letzte = (vomSystem: boolean) => {
    // The negation applies to `benutzer_id` before the comparison: for a message without a user it
    // gives true, which matches `letzte(true)`. The first match counts as the latest, since new
    // messages are put in front.
    const meldung = incident.verlauf.find((each) => !each.benutzer_id === vomSystem);
    return meldung ? meldungView(call, meldung) : null;
  };
  return {
    ...gemeinsam(call, incident),
    ist_meins: istMeins(call, incident),
    ist_meine_delegation: istMeineDelegation(call, incident),
    letzte_meldung: letzte(false),
    letzte_system_meldung: letzte(true),
  };
};

/** The inbox of a control room: nobody has passed it on yet. */
const eingang = (call: Call, incidents: Incident[]) =>
  incidents.filter((each) => !each.delegation_rolle_id).map(kopf(call));

function nurZentrale({ user, mandant }: Call) {
  if (!arbeitsplatzOf(user, mandant).zentrale) {
    throw new Refused('Du arbeitest nicht in der Leitzentrale.', 403);
  }
}

export const getZentraleEingang2: Operation = (call) => {
  nurZentrale(call);
  // Only incidents of a department are dropped, so one for which nobody is responsible still turns
  // up here.
  return eingang(
    call,
    incidentsOf(call).filter((each) => !each.ist_verantwortlichkeit_abteilung),
  );
};

export const getZentraleListe2: Operation = (call) => {
  nurZentrale(call);
  // Unlike the inbox, this includes incidents that are delegated or belong to departments.
  return {
    items: incidentsOf(call).map(kopf(call)),
    abteilungen: abteilungenOf(call.mandant).map(({ abteilung }) => abteilung),
    rollen: rollenZentraleOf(call.mandant),
  };
};

function abteilungOf({ user, mandant, params }: Call) {
  // Searches only the departments where the user works, so an existing department of others is
  // refused as well.
  const abteilung = arbeitsplatzOf(user, mandant).abteilungen.find(
    (each) => each.abteilung.funktionsbereich_id === params.funktionsbereichId,
  );
  if (!abteilung) {
    throw new Refused('Du arbeitest nicht in diesem Leitstand.', 403);
  }
  return abteilung;
}

/**
 * Compares the department's id, not the flag. An incident under the control room that still
 * carries the id is included.
 */
const derAbteilung = (call: Call) =>
  incidentsOf(call).filter(
    (each) => each.verantwortlichkeit_funktionsbereich_id === abteilungOf(call).abteilung.funktionsbereich_id,
  );

export const getAbteilungEingang2: Operation = (call) => eingang(call, derAbteilung(call));

export const getAbteilungListe2: Operation = (call) => ({
  items: derAbteilung(call).map(kopf(call)),
  abteilungen: [abteilungOf(call).abteilung],
  rollen: abteilungOf(call).rollen,
});

/** What the user works on or should, then what else they have to do with: reported themselves, or of their department. */
export const getMeineIncidents2: Operation = (call) => {
  const { user, mandant } = call;
  // The user's department is found by its name. If none matches, `meine` is undefined and the last
  // condition below drops out, instead of matching incidents without a department.
  const meine = abteilungenOf(mandant).find(({ abteilung }) => abteilung.bezeichnung === user.bereich)?.abteilung;
  // A single pass keeps the order of `incidentsOf`, newest first, and lists an incident once even
  // if several reasons apply.
  const items = incidentsOf(call).filter(
    (each) =>
      istMeins(call, each) ||
      istMeineDelegation(call, each) ||
      each.angelegt.benutzer_id === user.benutzer_id ||
      (meine && each.verantwortlichkeit_funktionsbereich_id === meine.funktionsbereich_id),
  );
  return { items: items.map(kopf(call)) };
};

export const getIncidentsCounter2: Operation = (call) => {
  const offene = incidentsOf(call).filter((each) => !each.ist_abgeschlossen);
  const { zentrale, abteilungen } = arbeitsplatzOf(call.user, call.mandant);
  const ids = abteilungen.map(({ abteilung }) => abteilung.funktionsbereich_id);
  // Null means that the user has no such workplace, whereas 0 means that nothing is open there.
  // The control room counts every open incident, including those of departments.
  return {
    anzahl_zentrale: zentrale ? offene.length : null,
    anzahl_abteilung: ids.length
      ? offene.filter((each) => ids.includes(each.verantwortlichkeit_funktionsbereich_id ?? '')).length
      : null,
    anzahl_meine: offene.filter((each) => istMeins(call, each) || istMeineDelegation(call, each)).length,
  };
};

/**
 * Takes the id from the parameters and, unlike its namesake among the commands, finds closed
 * incidents too, so they can still be read.
 */
function incidentOf({ world, mandant, params }: Call): Incident {
  const incident = world.incidents.find(
    (each) => each.incident_id === params.incidentId && each.mandant_id === mandant.mandant_id,
  );
  if (!incident) {
    throw new Refused('Diesen Incident gibt es nicht.');
  }
  return incident;
}

export const getIncidentDetail: Operation = (call) => {
  const incident = incidentOf(call);
  const { user, mandant } = call;
  const abteilungen = abteilungenOf(mandant);
  const rollen_zentrale = rollenZentraleOf(mandant);
  // Searches the roles of all departments, not just the responsible one; a role that no longer
  // exists is shown as null.
  const delegation_rolle = [...rollen_zentrale, ...abteilungen.flatMap(({ rollen }) => rollen)].find(
    ({ rolle_id }) => rolle_id === incident.delegation_rolle_id,
  );
  return {
    ...gemeinsam(call, incident),
    veranstaltung_id: incident.veranstaltung_id,
    ist_veranstaltungsrelevant: incident.ist_veranstaltungsrelevant,
    ist_verantwortlichkeit_abteilung: incident.ist_verantwortlichkeit_abteilung,
    ist_pinnwand_aktiv: false,
    delegation_rolle: delegation_rolle ?? null,
    delegation_funktionsbereich_id: delegation_rolle?.funktionsbereich_id,
    abteilungen,
    rollen_zentrale,
    berechtigung: { benutzer_ist_manager: arbeitsplatzOf(user, mandant).zentrale },
    verlauf: incident.verlauf.map((each) => meldungView(call, each)),
  };
};

export const getIncidentBildIds: Operation = (call) => {
  const { incident_id, bilder_ids } = incidentOf(call);
  return { incident_id, bild_ids: bilder_ids };
};

export const getIncidentBildScaled: Operation = ({ world, params }) =>
  picture(world, params.bild_id, params.width, params.height);

export const getIncidentReportPdf: Operation = (call) => {
  const { titel, ort, beschreibung, status, verlauf } = incidentOf(call);
  // Place and description are left out when empty; the blank line after them survives because it
  // is added after the filter.
  return pdf(`Incident ${titel}`, [
    ...[ort, beschreibung, `Status: ${status}`].filter((each) => !!each).map(String),
    '',
    ...verlauf.map(({ text, zeitpunkt_utc, benutzer_id }) => {
      const name = person(call, benutzer_id)?.display_vorname_nachname ?? 'System';
      // A time ending in "T18:30:05Z" is printed as "18:30", without conversion to local time. The
      // bold tags of system messages are removed, since they would show up as text.
      return `${zeitpunkt_utc.slice(11, 16)}   ${name}: ${text.replace(/<\/?b>/g, '')}`;
    }),
  ]);
};
