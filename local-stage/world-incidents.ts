/** Incident management in the world: who works where, and what has happened so far. */
import type { Mandant, Person, Status, User, World } from './world.ts';
import { idOf } from './world.ts';

export interface Meldung {
  meldung_id: string;
  /** Simple markup counts in what the system itself writes. */
  text: string;
  /** Missing: the system wrote it. */
  benutzer_id?: string;
  zeitpunkt_utc: string;
}

export interface Incident {
  incident_id: string;
  mandant_id: string;
  veranstaltung_id: string;
  titel: string;
  beschreibung?: string | null;
  ort?: string | null;
  /**
   * Starts as OFFEN and moves independently of ist_abgeschlossen, so an incident can be closed
   * while its status is still OFFEN.
   */
  status: Exclude<Status, 'FREIGEGEBEN'>;
  ist_abgeschlossen: boolean;
  ist_veranstaltungsrelevant: boolean;
  ist_verantwortlichkeit_zentrale: boolean;
  ist_verantwortlichkeit_abteilung: boolean;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  delegation_rolle_id?: string | null;
  angelegt: { benutzer_id: string; zeitpunkt_utc: string };
  aktueller_benutzer_id?: string;
  bilder_ids: string[];
  /** The newest first. */
  verlauf: Meldung[];
}

/**
 * Every tenant shares this id, so it takes the mandant_id as well to tell whose incidents without
 * an event these are.
 */
const ohneVeranstaltung = '00000000-0000-0000-0000-000000000000';

/**
 * The order counts: addIncidents delegates central incidents to the first role.
 */
const zentraleRollen = ['Einsatzleitung', 'Verbindung zur Polizei'];

/**
 * The keys must match the last column of vorfaelle and the bereich of the staff, as addIncidents
 * looks both up by this name. The order counts too: a department's position sets its phone number,
 * and its first role is the one that incidents are delegated to.
 */
const abteilungen: Record<string, string[]> = {
  Haustechnik: ['Elektrik', 'Türen und Schlösser'],
  Sanitätsdienst: ['Sanitätsteam West', 'Sanitätsteam Ost'],
  Sicherheit: ['Ordnungsdienst Tribünen', 'Streife Außengelände'],
  Reinigung: ['Zwischenreinigung'],
};

/** The control rooms and roles of the users who handle incidents. */
const arbeitsplaetze: Record<string, { zentrale?: boolean; leitstaende?: string[]; rollen?: string[] }> = {
  Lindner: { zentrale: true, leitstaende: ['Sicherheit', 'Sanitätsdienst'], rollen: ['Einsatzleitung'] },
  Osterloh: { leitstaende: ['Haustechnik', 'Reinigung'] },
  Yildiz: { rollen: ['Elektrik', 'Türen und Schlösser'] },
};

/**
 * The role id is made from tenant and title without the department, so a title may appear only
 * once among all the roles of a tenant.
 */
const rolle = (mandant_id: string, bereich: string, titel: string) => ({
  rolle_id: idOf(mandant_id, 'incidentrolle', titel),
  funktionsbereich_id: idOf(mandant_id, 'abteilung', bereich),
  titel,
});

export const rollenZentraleOf = ({ mandant_id }: Pick<Mandant, 'mandant_id'>) =>
  zentraleRollen.map((titel) => rolle(mandant_id, 'zentrale', titel));

export const abteilungenOf = ({ mandant_id }: Pick<Mandant, 'mandant_id'>) =>
  Object.entries(abteilungen).map(([bezeichnung, rollen], i) => ({
    abteilung: {
      funktionsbereich_id: idOf(mandant_id, 'abteilung', bezeichnung),
      bezeichnung,
      mandant_id,
      rufnummer: `030 23125 ${110 + i}`,
      zentrale_darf_delegieren: true,
    },
    rollen: rollen.map((titel) => rolle(mandant_id, bezeichnung, titel)),
  }));

/** What the user may do with the incidents of a tenant, by the ids of control rooms and roles. */
export function arbeitsplatzOf({ nachname }: User, mandant: Pick<Mandant, 'mandant_id'>) {
  // A user who is not listed gets no control room and no role, rather than an error. Users are
  // matched by surname alone.
  const { zentrale = false, leitstaende = [], rollen = [] } = arbeitsplaetze[nachname] ?? {};
  return {
    zentrale,
    abteilungen: abteilungenOf(mandant).filter(({ abteilung }) => leitstaende.includes(abteilung.bezeichnung)),
    rolle_ids: [...rollenZentraleOf(mandant), ...abteilungenOf(mandant).flatMap((each) => each.rollen)]
      .filter(({ titel }) => rollen.includes(titel))
      .map(({ rolle_id }) => rolle_id),
  };
}

/** The events that incidents may belong to: the tenant's own, one long past, and none at all. */
export const incidentVeranstaltungen = (world: World, { mandant_id }: Pick<Mandant, 'mandant_id'>) => [
  { veranstaltung_id: ohneVeranstaltung, titel: 'Ohne Veranstaltung', ist_beendet: false },
  ...world.veranstaltungen
    .filter((each) => each.mandant_id === mandant_id)
    .map(({ veranstaltung_id, titel }) => ({ veranstaltung_id, titel, ist_beendet: false })),
  { veranstaltung_id: idOf(mandant_id, 'archiv'), titel: 'Tag der offenen Tür', ist_beendet: true },
];

/** Changes an incident and writes into its history what the system says about it. */
export function aendere(incident: Incident, felder: Partial<Incident>, text: string, zeitpunkt_utc: string): void {
  // Entries go to the front, so calls for one incident must come in the order of time. The id uses
  // the length of the history before the new entry, staff messages included: three system entries
  // get 0, 1 and 2, and after one staff message the next gets 4. Removing entries could therefore
  // make an id come up twice.
  Object.assign(incident, felder);
  const meldung_id = idOf(incident.incident_id, 'system', incident.verlauf.length);
  incident.verlauf.unshift({ meldung_id, text, zeitpunkt_utc });
}

/**
 * Title, description, place and responsible department.
 */
const vorfaelle = [
  ['Person auf der Treppe gestürzt', 'Ansprechbar, klagt über den Knöchel.', 'Tribüne Süd, Block C', 'Sanitätsdienst'],
  ['Fluchttür lässt sich nicht öffnen', 'Der Griff dreht durch.', 'Tribüne Nord, Tür 12', 'Haustechnik'],
  ['Licht im Treppenhaus ist aus', null, 'Haupttribüne, Aufgang 4', 'Haustechnik'],
  ['Streit zwischen zwei Gruppen', 'Etwa acht Personen, bisher nur laut.', 'Vorplatz Marathontor', 'Sicherheit'],
  ['Scherben vor dem Kiosk', 'Notdürftig abgesperrt.', 'Ebene 1, Kiosk 7', 'Reinigung'],
  [
    'Kind sucht seine Eltern',
    'Fünf Jahre, rote Jacke, heißt Emil. Wartet bei der Auskunft.',
    'Eingang West',
    'Sicherheit',
  ],
  [
    'Aufzug steht zwischen zwei Ebenen',
    'Zwei Personen in der Kabine, der Notruf antwortet.',
    'Aufzug 3',
    'Haustechnik',
  ],
  ['Kreislaufprobleme in der Warteschlange', null, 'Eingang Ost, Spur 5', 'Sanitätsdienst'],
  ['Wasser läuft aus der Decke', 'Es tropft auf die Verteilung des Kiosks.', 'Ebene 2, Lager 9', 'Haustechnik'],
  ['Gegenstand ohne Besitzer', 'Schwarzer Rucksack unter der Bank.', 'Shuttle-Haltestelle', 'Sicherheit'],
  ['Toilette ist verstopft', null, 'Ebene 1, Block F', 'Reinigung'],
] as const;

/** What the staff write while they work on it. */
const zurufe = ['Bin auf dem Weg.', 'Brauche noch jemanden dazu.', 'Sieht schlimmer aus, als es ist.'];

/** As many incidents of an event, each a few steps further or less far than the one before. */
export function addIncidents(world: World, mandant: Mandant, veranstaltung_id: string, anzahl: number): void {
  const melder = world.personal;
  const { mandant_id } = mandant;
  // Fixed before the loop, because each round makes world.incidents longer. Numbering carries on
  // from the incidents already there, which keeps the ids different from one event to the next.
  const ende = world.incidents.length + anzahl;
  for (let i = world.incidents.length; i < ende; i++) {
    const [titel, beschreibung, ort, bereich] = vorfaelle[i % vorfaelle.length];
    const incident_id = idOf('incident', i);
    // How far the incident has come: 0 new, 1 given to a department, 2 delegated, 3 taken over, 4
    // reported back, 5 closed. Each level includes the steps below it, so i = 5 runs through all
    // of them, while i = 9 starts again at 0.
    const schritte = [0, 2, 1, 3, 3, 5, 4, 1, 3][i % 9];
    // These reach level 3 but stay with the central control room: they skip the department and are
    // delegated to a central role.
    const zentral = i % 9 === 4;
    // Each incident is seven minutes older than the one before, starting at four. The latest step
    // lies four minutes after the report, so even for i = 0 nothing happens in the future.
    const minuten = 4 + i * 7;
    const nach = (weitere: number) => new Date(Date.now() - (minuten - weitere) * 60_000).toISOString();
    const incident: Incident = {
      incident_id,
      mandant_id,
      veranstaltung_id,
      titel,
      beschreibung,
      ort,
      status: 'OFFEN',
      ist_abgeschlossen: false,
      ist_veranstaltungsrelevant: i % 5 === 3,
      ist_verantwortlichkeit_zentrale: schritte === 0 || zentral,
      ist_verantwortlichkeit_abteilung: false,
      angelegt: { benutzer_id: melder[(i * 5) % melder.length].benutzer_id, zeitpunkt_utc: nach(0) },
      bilder_ids: i % 3 === 1 ? [`${idOf('bild', incident_id)}.jpeg`] : [],
      verlauf: [],
    };
    // The steps below change this same object, so the world sees them although it is added first.
    world.incidents.push(incident);
    const { abteilung, rollen } = abteilungenOf(mandant).find((each) => each.abteilung.bezeichnung === bereich)!;
    // Every department needs someone in world.personal. With an empty team helfer is undefined,
    // and the incident fails once it reaches level 3.
    const team = world.personal.filter((each) => each.bereich === bereich);
    const helfer = team[i % team.length];
    // With this, exactly one of the two responsibility flags ends up true: the central one at
    // level 0 and for central incidents, the department's for all others.
    if (schritte >= 1 && !zentral) {
      const { funktionsbereich_id } = abteilung;
      const felder = {
        ist_verantwortlichkeit_abteilung: true,
        verantwortlichkeit_funktionsbereich_id: funktionsbereich_id,
      };
      aendere(incident, felder, `Verantwortlich ist jetzt <b>${bereich}</b>.`, nach(1));
    }
    if (schritte >= 2) {
      const { rolle_id, titel } = (zentral ? rollenZentraleOf(mandant) : rollen)[0];
      aendere(incident, { delegation_rolle_id: rolle_id }, `Delegiert an <b>${titel}</b>.`, nach(1));
    }
    if (schritte >= 3) {
      const { benutzer_id } = helfer;
      aendere(incident, { aktueller_benutzer_id: benutzer_id, status: 'IN_BEARBEITUNG' }, uebernommen(helfer), nach(2));
      const text = zurufe[i % zurufe.length];
      // Written directly instead of through aendere, because a message with a benutzer_id comes
      // from a person and changes no field.
      incident.verlauf.unshift({ meldung_id: idOf(incident_id, text), text, benutzer_id, zeitpunkt_utc: nach(3) });
    }
    if (schritte >= 4) {
      const status = i % 2 ? 'OK' : 'NICHT_OK';
      aendere(incident, { status }, gemeldet(helfer, status), nach(4));
    }
    // Everything belonging to the past event is closed, whatever its level.
    if (schritte >= 5 || veranstaltung_id === idOf(mandant_id, 'archiv')) {
      aendere(incident, { ist_abgeschlossen: true }, 'Der Incident wurde abgeschlossen.', nach(4));
    }
  }
}

/**
 * The bold tags work because aendere stores the text without a benutzer_id, which marks it as
 * written by the system.
 */
export const uebernommen = ({ vorname, nachname }: Person) => `<b>${vorname} ${nachname}</b> hat übernommen.`;

export const gemeldet = ({ vorname, nachname }: Person, status: 'OK' | 'NICHT_OK') =>
  `<b>${vorname} ${nachname}</b> meldet ${status === 'OK' ? 'OK' : 'nicht OK'}.`;

/**
 * Tenants, events and staff must be in the world before this runs. The numbers follow the order of
 * incidentVeranstaltungen: one incident without an event, 30 for the tenant's first event, then 3
 * and 4. With two events of its own, a tenant's past event gets the 4; with one, it gets the 3. A
 * fifth event would find no number, and the loop in addIncidents would then add nothing.
 */
export function createIncidents(world: World): void {
  for (const mandant of world.mandanten) {
    incidentVeranstaltungen(world, mandant).forEach(({ veranstaltung_id }, i) =>
      addIncidents(world, mandant, veranstaltung_id, [1, 30, 3, 4][i]),
    );
  }
}
