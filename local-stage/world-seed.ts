/** Makes the world: anew at each start, with the same ids every time and all times relative to now. */
import { addMitteilungen, addTickets } from './world-nachrichten.ts';
import { addFunkprotokoll } from './world-funkprotokoll.ts';
import { addPruefplaene, pruefe } from './world-qschecks.ts';
import { createIncidents } from './world-incidents.ts';
import { faelle, funktionsbereiche, nachnamen, phasen, vornamen } from './world-texts.ts';
import { type Mandant, type Person, type User, type World, idOf } from './world.ts';

/**
 * In milliseconds, whereas day below is in minutes, the unit that fromNow and addVeranstaltung
 * take.
 */
const quarter = 15 * 60_000;
const day = 24 * 60;

/**
 * Rounds to the nearest quarter of an hour: 45 minutes from 14:07 is 14:52 and gives 14:45, from
 * 14:08 it gives 15:00. Times a few minutes apart can therefore come out equal.
 */
const fromNow = (minutes: number) =>
  new Date(Math.round((Date.now() + minutes * 60_000) / quarter) * quarter).toISOString();

/** A number from 0 to 99 that belongs to an id. */
const chance = (id: string) => parseInt(id.slice(-6), 16) % 100;

const bildId = (...names: (string | number)[]) => `${idOf('bild', ...names)}.jpeg`;

/**
 * The steps depend on each other. The staff must exist before anything refers to them, and today's
 * event must have its tasks and check plans before workOn and pruefe change or answer them. The
 * two later events stay untouched, with all tasks open.
 */
export function createWorld(): World {
  const mandanten = [
    mandant('SV Ostwind', '#0b5d7a', 'SV Ostwind Stadionbetriebs GmbH', '18119 Hafenstadt'),
    mandant('Seeblick Arena', '#6a3d7c', 'Seeblick Arena GmbH & Co. KG', '88131 Uferstadt'),
  ];
  const users = createUsers();
  // First and last names are paired by index. 16 names over 8 areas put two people in each, eight
  // places apart; as both indexes are even or both odd, the two share the same function. Together
  // they ensure that workOn finds someone in every area.
  const team = vornamen.map((vorname, i) =>
    person(vorname, nachnamen[i], i % 2 ? 'Team' : 'Schichtleitung', funktionsbereiche[i % 8].titel),
  );
  // The staff list holds the very same objects as the list of users, so a change to a user shows
  // in both.
  const world: World = {
    mandanten,
    users,
    personal: [...users, ...team],
    veranstaltungen: [],
    funktionsbereiche: [],
    checklisten: [],
    aufgaben: [],
    dokumente: [],
    anzeigebereiche: [],
    mitteilungen: [],
    tickets: [],
    incidents: [],
    funkprotokollFaelle: [],
    funkprotokollEintraege: [],
    pruefplaene: [],
    prueflaeufe: [],
    freigaben: new Set(),
    uploads: new Map(),
  };
  const [ostwind, seeblick] = mandanten;
  // Starting in 45 minutes means that the gates opened about 45 minutes ago, since admission is
  // set 90 minutes before the start.
  const heute = addVeranstaltung(world, ostwind, 'SV Ostwind – TSG Hafenstadt', 'Heimspiel', 45, 8);
  workOn(world, heute);
  addMitteilungen(world, heute);
  addFunkprotokoll(world, heute);
  pruefe(world, heute);
  addVeranstaltung(world, ostwind, 'Sommerkonzert am Wasser', 'Konzert', 3 * day, 4);
  addVeranstaltung(world, seeblick, 'Nacht der Chöre', 'Konzert', day, 3);
  mandanten.forEach((each) => addAnzeigebereiche(world, each));
  addTickets(world, ostwind, 3);
  addTickets(world, seeblick, 1);
  createIncidents(world);
  return world;
}

/**
 * The mail domain keeps only ASCII letters, digits and underscores of the lowercased name, so "SV
 * Ostwind" becomes "svostwind"; umlauts would be dropped, not spelled out as in person.
 */
function mandant(beschreibung: string, farbe: string, firma: string, ort: string): Mandant {
  return {
    mandant_id: idOf('mandant', beschreibung),
    beschreibung,
    farbe,
    stamm: {
      firma,
      anschrift: `Am Stadion 1\n${ort}`,
      vertreten_durch: 'Doris Engelhardt (Geschäftsführung)',
      rufnummer: '030 23125 100',
      mail: `leitstelle@${beschreibung.toLowerCase().replace(/\W/g, '')}.example`,
      impressum_text:
        'Amtsgericht Hafenstadt, HRB 47110\nUmsatzsteuer-ID: DE000000000\n\nVerantwortlich für den Inhalt ist die Geschäftsführung.',
    },
  };
}

/**
 * The id comes from the name alone, so two people of the same name would be one person to
 * everything that looks up ids. The phone number's last two digits follow from that id and may
 * repeat between people.
 */
function person(vorname: string, nachname: string, funktion: string, bereich: string): Person {
  const benutzer_id = idOf('benutzer', vorname, nachname);
  const umlauts: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss' };
  // Lowercasing comes first, so the table needs no capitals: "Özdemir" becomes "oezdemir". A
  // letter added to the pattern also needs an entry in the table, or "undefined" lands in the
  // address.
  const address = `${vorname}.${nachname}`.toLowerCase().replace(/[äöüß]/g, (letter) => umlauts[letter]);
  return {
    benutzer_id,
    vorname,
    nachname,
    funktion,
    bereich,
    nummer: `0171 39200 ${String(chance(benutzer_id)).padStart(2, '0')}`,
    mail: `${address}@ostwind.example`,
  };
}

/**
 * The order is part of the contract, because addMitteilungen picks its senders by position. Areas
 * are named by title and have to match funktionsbereiche exactly.
 */
function createUsers(): User[] {
  const alle = funktionsbereiche.map((bereich) => bereich.titel);
  return [
    {
      ...person('Petra', 'Lindner', 'Veranstaltungsleitung', 'Sicherheit'),
      veranstaltungsleiter: true,
      bearbeitet: alle,
      gibtFrei: alle,
      zugriff: ['funkprotokoll', 'incidents', 'troubletickets', 'einlasskontrolle', 'displays', 'qschecks'],
    },
    {
      ...person('Jonas', 'Brandt', 'Bereichsleitung Sicherheit und Einlass', 'Sicherheit'),
      bearbeitet: ['Sicherheit', 'Einlass'],
      gibtFrei: ['Sicherheit', 'Einlass'],
      zugriff: ['troubletickets', 'einlasskontrolle', 'qschecks'],
    },
    {
      ...person('Aylin', 'Kaya', 'Helferin am Einlass', 'Einlass'),
      bearbeitet: ['Einlass'],
      gibtFrei: [],
      zugriff: ['einlasskontrolle'],
    },
    {
      ...person('Martin', 'Osterloh', 'Leitstelle', 'Haustechnik'),
      bearbeitet: ['Haustechnik'],
      gibtFrei: [],
      zugriff: ['funkprotokoll', 'incidents', 'troubletickets', 'displays'],
    },
    {
      ...person('Tarek', 'Yildiz', 'Technischer Bereitschaftsdienst', 'Haustechnik'),
      bearbeitet: ['Haustechnik'],
      gibtFrei: [],
      zugriff: ['incidents'],
    },
  ];
}

/** An event that begins in so many minutes, with the first function areas of the list and all their tasks open. */
function addVeranstaltung(
  world: World,
  { mandant_id }: Mandant,
  titel: string,
  typ_bezeichnung: string,
  startsIn: number,
  anzahlBereiche: number,
): string {
  // The tenant is not part of the id, so event titles must be unique across tenants.
  const veranstaltung_id = idOf('veranstaltung', titel);
  const today = new Date();
  // Months count from 0, so January to June belong to the season that began the year before: May
  // 2025 gives "2024/25", July 2025 gives "2025/26".
  const year = today.getFullYear() - (today.getMonth() < 6 ? 1 : 0); // a season begins in July
  world.veranstaltungen.push({
    veranstaltung_id,
    mandant_id,
    titel,
    typ_bezeichnung,
    saison: `${year}/${(year + 1) % 100}`,
    einlass_utc: fromNow(startsIn - 90),
    beginn_utc: fromNow(startsIn),
    zuschauer: { heim: 18_400, gast: 1_850 },
    beendetePhasen: new Set(),
  });
  for (const { titel, orte, checklisten } of funktionsbereiche.slice(0, anzahlBereiche)) {
    const funktionsbereich_id = idOf(veranstaltung_id, titel);
    world.funktionsbereiche.push({ funktionsbereich_id, veranstaltung_id, titel });
    // The order in which the checklists are written becomes their position, counted from 1. The
    // title here hides the area's title, which in turn hides the event's.
    for (const [index, [titel, arbeiten]] of Object.entries(checklisten).entries()) {
      const checkliste_id = idOf(funktionsbereich_id, titel);
      // These three ids are spread into the checklist and each of its tasks, which is how tasks
      // can later be found by event, area or checklist.
      const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id };
      world.checklisten.push({ ...ids, titel, reihenfolge: index + 1 });
      addAufgaben(world, ids, arbeiten, orte, startsIn);
    }
  }
  addDokumente(world, veranstaltung_id);
  addPruefplaene(world, veranstaltung_id);
  return veranstaltung_id;
}

function addAufgaben(
  world: World,
  ids: { veranstaltung_id: string; funktionsbereich_id: string; checkliste_id: string },
  arbeiten: string,
  orte: string[],
  startsIn: number,
) {
  // The position between the ">" signs is the index into phasen. "> > Block ist geräumt" yields
  // two blank phases without tasks and puts the job in the third; a third ">" with jobs after it
  // would run past the list and throw.
  for (const [phase, text] of arbeiten.split('>').entries()) {
    const jobs = text.split('|').map((job) => job.trim());
    // Jobs vary slowest: four jobs at three places give 12 tasks, first the three places of the
    // first job. Numbering starts again at 1 in each phase.
    const tasks = jobs.filter(Boolean).flatMap((job) => orte.map((ort) => [job, ort]));
    for (const [i, [job, ort]] of tasks.entries()) {
      // The phase is not part of the id, so a job must not appear in two phases of the same
      // checklist.
      const aufgabe_id = idOf(ids.checkliste_id, job, ort);
      // Only the values 97, 98 and 99 lead to template pictures, namely 1, 2 and 3 of them; all
      // lower ones give none.
      const vorlagen = Math.max(0, chance(aufgabe_id) - 96);
      // Deadlines for the first phase begin 70 minutes before the start, for the second 30 and for
      // the third 130 minutes after it, with 5 more minutes per task before rounding. For today's
      // event the first is thus already about 25 minutes past.
      world.aufgaben.push({
        aufgabe_id,
        ...ids,
        phase_id: phasen[phase].phase_id,
        titel: `${job} (${ort})`,
        beschreibung: `**${job}** – geprüft wird: ${ort}.\n\n- Sieh selbst nach, verlass dich nicht auf Zuruf.\n- Stimmt etwas nicht, melde **nicht OK** und mach ein Foto.`,
        reihenfolge: i + 1,
        status: 'OFFEN',
        eskalation_zeitpunkt_utc: fromNow(startsIn + (phase - 1) * 100 + i * 5 + 30),
        vorlage_bilder_ids: Array.from({ length: vorlagen }, (_, n) => bildId('vorlage', aufgabe_id, n)),
        bilder_ids: [],
      });
    }
  }
}

/** The event is under way: most of the preparation is done, some of it is late, a few things are wrong. */
function workOn(world: World, veranstaltung_id: string) {
  for (const aufgabe of world.aufgaben.filter((each) => each.veranstaltung_id === veranstaltung_id)) {
    const { aufgabe_id, funktionsbereich_id } = aufgabe;
    // The draw hangs on the task's id, so the same tasks go wrong in every run. Of the values 0 to
    // 99, 0 and 1 mean not OK, 2 to 4 released, 5 to 84 OK, and from 85 on the task stays open.
    const luck = chance(aufgabe_id);
    if (aufgabe.phase_id !== 'VORBEREITUNG' || luck >= 85) {
      continue;
    }
    // Staff carry the area's title and not its id, so the area has to be looked up before its
    // people can be found.
    const bereich = world.funktionsbereiche.find((each) => each.funktionsbereich_id === funktionsbereich_id);
    const team = world.personal.filter((each) => each.bereich === bereich?.titel);
    // Lies 30 to 114 minutes back before rounding, so it never falls in the future.
    aufgabe.bearbeitet = { benutzer_id: team[luck % team.length].benutzer_id, zeitpunkt_utc: fromNow(-30 - luck) };
    if (luck < 2) {
      aufgabe.status = 'NICHT_OK';
      aufgabe.fehler = {
        beschreibung: faelle[aufgabe.reihenfolge % faelle.length],
        bilder_ids: [bildId('fehler', aufgabe_id, 1), bildId('fehler', aufgabe_id, 2)],
      };
    } else if (luck < 5) {
      aufgabe.status = 'FREIGEGEBEN';
      aufgabe.freigabe_text = 'Ist heute nicht nötig, mit der Leitung abgesprochen.';
    } else {
      aufgabe.status = 'OK';
      if (luck < 10) {
        aufgabe.bemerkung = 'Erledigt, musste aber zweimal hin.';
        aufgabe.bilder_ids = [bildId('bemerkung', aufgabe_id)];
      }
    }
  }
}

function addDokumente(world: World, veranstaltung_id: string) {
  // The constant assertion keeps each row a tuple, so that the three parts have their own types
  // instead of one mixed type.
  for (const [titel, gruppierung, ist_allgemeines_dokument] of [
    ['Lageplan', 'Pläne', false],
    ['Sitzplan', 'Pläne', false],
    ['Minutenplan', 'Ablauf', false],
    ['Durchsagen', 'Ablauf', false],
    ['Telefonliste', null, false],
    ['Rettungswege', 'Pläne', true],
    ['Hausordnung', null, true],
  ] as const) {
    const dokument_id = idOf(veranstaltung_id, 'dokument', titel);
    const dokument_upload_id = idOf(dokument_id, 'upload');
    world.dokumente.push({
      dokument_id,
      dokument_upload_id,
      veranstaltung_id,
      titel,
      gruppierung,
      ist_allgemeines_dokument,
    });
  }
}

function addAnzeigebereiche(world: World, { mandant_id }: Mandant) {
  // The first entry of a row is the area's title, the rest are its triggers. A trigger's id
  // includes the area's, so the same name may occur in several areas.
  for (const [titel, ...trigger] of [
    ['Videowürfel', 'Willkommen', 'Aufstellung', 'Halbzeit', 'Danke und gute Heimfahrt'],
    ['Banden', 'Werbung an', 'Werbung aus', 'Bitte Ruhe bewahren'],
    ['Eingänge', 'Einlass in Kürze', 'Einlass geöffnet', 'Bitte anderen Eingang nutzen'],
  ]) {
    const bereich_id = idOf(mandant_id, 'anzeige', titel);
    const triggers = trigger.map((name) => ({ trigger_id: idOf(bereich_id, name), titel: name }));
    world.anzeigebereiche.push({ bereich_id, mandant_id, titel, trigger: triggers });
  }
  // These areas share the id scheme of the ones above, so their titles must differ from those
  // within the same tenant.
  for (const [titel, externe_url] of [
    ['Wetterradar', 'https://wetter.example'],
    ['Logen', ''], // nobody has entered its address yet
  ]) {
    const bereich_id = idOf(mandant_id, 'anzeige', titel);
    world.anzeigebereiche.push({ bereich_id, mandant_id, titel, externe_url, trigger: [] });
  }
}
