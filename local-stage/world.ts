/** The small world that the stage serves: made anew at each start, the same ids every time, all times relative to now. */
import { createHash } from 'node:crypto';
import { faelle, funktionsbereiche, nachnamen, phasen, vornamen } from './world-texts.ts';

export type Status = 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN';

export interface Mandant {
  mandant_id: string;
  beschreibung: string;
  /** Colour of the tenant's theme, logo and pictures. */
  farbe: string;
  stamm: Record<string, string>;
  /** The tenant's own address of the REST side, where it has one. */
  api_url?: string;
}

export interface Person {
  benutzer_id: string;
  vorname: string;
  nachname: string;
  funktion: string;
  nummer: string;
  mail: string;
  /** Title of the function area the person works in. */
  bereich: string;
}

/** Someone who can sign in. */
export interface User extends Person {
  veranstaltungsleiter?: boolean;
  /** Titles of the function areas whose tasks the user may work on, and of those whose release is the user's. */
  bearbeitet: string[];
  gibtFrei: string[];
  /** What the side menu offers beyond the event. */
  zugriff: ('funkprotokoll' | 'incidents' | 'troubletickets' | 'einlasskontrolle' | 'displays' | 'qschecks')[];
  nutzungsbedingungen?: { ist_akzeptiert: boolean; zeitpunkt_utc: string };
  push?: { registration_id: string; zeitpunkt_utc: string };
}

export interface Veranstaltung {
  veranstaltung_id: string;
  mandant_id: string;
  titel: string;
  typ_bezeichnung: string;
  saison: string;
  einlass_utc: string;
  beginn_utc: string;
  zuschauer: { heim: number; gast: number };
  beendetePhasen: Set<string>;
}

export interface Funktionsbereich {
  funktionsbereich_id: string;
  veranstaltung_id: string;
  titel: string;
}

export interface Checkliste {
  checkliste_id: string;
  veranstaltung_id: string;
  funktionsbereich_id: string;
  titel: string;
  reihenfolge: number;
}

export interface Aufgabe {
  aufgabe_id: string;
  veranstaltung_id: string;
  funktionsbereich_id: string;
  checkliste_id: string;
  phase_id: string;
  titel: string;
  beschreibung: string;
  reihenfolge: number;
  status: Status;
  eskalation_zeitpunkt_utc: string;
  vorlage_bilder_ids: string[];
  bilder_ids: string[];
  bemerkung?: string;
  freigabe_text?: string;
  bearbeitet?: { benutzer_id: string; zeitpunkt_utc: string };
  fehler?: { beschreibung: string; bilder_ids: string[] };
}

export interface Dokument {
  dokument_id: string;
  dokument_upload_id: string;
  veranstaltung_id: string;
  titel: string;
  ist_allgemeines_dokument: boolean;
  gruppierung: string | null;
}

export interface Anzeigebereich {
  bereich_id: string;
  mandant_id: string;
  titel: string;
  ist_externe_url: boolean;
  externe_url: string | null;
  trigger: { trigger_id: string; titel: string }[];
}

export interface World {
  mandanten: Mandant[];
  personal: Person[];
  users: User[];
  veranstaltungen: Veranstaltung[];
  funktionsbereiche: Funktionsbereich[];
  checklisten: Checkliste[];
  aufgaben: Aufgabe[];
  dokumente: Dokument[];
  anzeigebereiche: Anzeigebereich[];
  /** Ids of checklists, function areas and events that were released as a whole, each followed by the phase's id. */
  freigaben: Set<string>;
  uploads: Map<string, Uint8Array>;
}

/** The same name gives the same id in every run, so a stored choice survives a restart of the stage. */
export function idOf(...names: (string | number)[]): string {
  const hash = createHash('sha256').update(names.join('/')).digest('hex');
  return `${hash.slice(0, 8)}-${hash.slice(8, 12)}-4${hash.slice(13, 16)}-a${hash.slice(17, 20)}-${hash.slice(20, 32)}`;
}

/** A number from 0 to 99 that belongs to an id. */
function chance(id: string): number {
  return parseInt(id.slice(-6), 16) % 100;
}

const bildId = (...names: (string | number)[]) => `${idOf('bild', ...names)}.jpeg`;

export function createWorld(now = new Date()): World {
  const quarter = 15 * 60_000;
  const fromNow = (minutes: number) =>
    new Date(Math.round((now.getTime() + minutes * 60_000) / quarter) * quarter).toISOString();

  const mandanten: Mandant[] = [
    { beschreibung: 'SV Ostwind', farbe: '#0b5d7a', firma: 'SV Ostwind Stadionbetriebs GmbH', ort: '18119 Hafenstadt' },
    { beschreibung: 'Seeblick Arena', farbe: '#6a3d7c', firma: 'Seeblick Arena GmbH & Co. KG', ort: '88131 Uferstadt' },
  ].map(({ beschreibung, farbe, firma, ort }, i) => ({
    mandant_id: idOf('mandant', beschreibung),
    beschreibung,
    farbe,
    stamm: {
      firma,
      anschrift: `Am Stadion ${i + 1}\n${ort}`,
      vertreten_durch: `${vornamen[i]} ${nachnamen[i + 3]} (Geschäftsführung)`,
      rufnummer: `030 23125 10${i}`,
      mail: `leitstelle@${beschreibung.toLowerCase().replace(/\W/g, '')}.example`,
      impressum_text: `Amtsgericht Hafenstadt, HRB 4711${i}\nUmsatzsteuer-ID: DE00000000${i}\n\nVerantwortlich für den Inhalt ist die Geschäftsführung.`,
    },
  }));

  const person = (vorname: string, nachname: string, funktion: string, bereich: string): Person => ({
    benutzer_id: idOf('benutzer', vorname, nachname),
    vorname,
    nachname,
    funktion,
    bereich,
    nummer: `0171 39200 ${String(chance(idOf(vorname, nachname))).padStart(2, '0')}`,
    mail: `${vorname}.${nachname}`
      .toLowerCase()
      .replace(/[äöüß]/g, (c) => ({ ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss' })[c] ?? c)
      .concat('@ostwind.example'),
  });
  const alleBereiche = funktionsbereiche.map((bereich) => bereich.titel);
  const users: User[] = [
    {
      ...person('Petra', 'Lindner', 'Veranstaltungsleitung', 'Sicherheit'),
      veranstaltungsleiter: true,
      bearbeitet: alleBereiche,
      gibtFrei: alleBereiche,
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
  ];
  const personal = [
    ...users,
    ...vornamen.map((vorname, i) =>
      person(vorname, nachnamen[i], i % 2 ? 'Team' : 'Schichtleitung', alleBereiche[i % alleBereiche.length]),
    ),
  ];

  const world: World = {
    mandanten,
    personal,
    users,
    veranstaltungen: [],
    funktionsbereiche: [],
    checklisten: [],
    aufgaben: [],
    dokumente: [],
    anzeigebereiche: [],
    freigaben: new Set(),
    uploads: new Map(),
  };

  const day = 24 * 60;
  const events: [Mandant, string, string, number, number][] = [
    [mandanten[0], 'SV Ostwind – TSG Hafenstadt', 'Heimspiel', 45, funktionsbereiche.length],
    [mandanten[0], 'Sommerkonzert am Wasser', 'Konzert', 3 * day, 4],
    [mandanten[1], 'Nacht der Chöre', 'Konzert', day, 3],
  ];
  for (const [mandant, titel, typ_bezeichnung, startsIn, anzahlBereiche] of events) {
    const veranstaltung_id = idOf('veranstaltung', titel);
    const running = startsIn < day;
    world.veranstaltungen.push({
      veranstaltung_id,
      mandant_id: mandant.mandant_id,
      titel,
      typ_bezeichnung,
      saison: `${now.getFullYear()}/${String(now.getFullYear() + 1).slice(2)}`,
      einlass_utc: fromNow(startsIn - 90),
      beginn_utc: fromNow(startsIn),
      zuschauer: { heim: 18_400, gast: 1_850 },
      beendetePhasen: new Set(),
    });

    for (const { titel: bereich, orte, checklisten } of funktionsbereiche.slice(0, anzahlBereiche)) {
      const funktionsbereich_id = idOf(veranstaltung_id, bereich);
      world.funktionsbereiche.push({ funktionsbereich_id, veranstaltung_id, titel: bereich });
      Object.entries(checklisten).forEach(([checkliste, arbeiten], index) => {
        const checkliste_id = idOf(funktionsbereich_id, checkliste);
        const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id };
        world.checklisten.push({ ...ids, titel: checkliste, reihenfolge: index + 1 });
        arbeiten.split('>').forEach((jobs, phase) => {
          const titles = jobs.split('|').map((job) => job.trim());
          for (const [i, job] of titles.filter(Boolean).entries()) {
            for (const [j, ort] of orte.entries()) {
              const aufgabe_id = idOf(checkliste_id, job, ort);
              world.aufgaben.push({
                aufgabe_id,
                ...ids,
                phase_id: phasen[phase].phase_id,
                titel: `${job} (${ort})`,
                beschreibung: `**${job}** – geprüft wird: ${ort}.\n\n- Sieh selbst nach, verlass dich nicht auf Zuruf.\n- Stimmt etwas nicht, melde **nicht OK** und mach ein Foto.`,
                reihenfolge: i * orte.length + j + 1,
                status: 'OFFEN',
                eskalation_zeitpunkt_utc: fromNow(startsIn + (phase - 1) * 100 + i * 15 + 30),
                vorlage_bilder_ids: Array.from({ length: Math.max(0, chance(aufgabe_id) - 96) }, (_, n) =>
                  bildId('vorlage', aufgabe_id, n),
                ),
                bilder_ids: [],
              });
            }
          }
        });
      });
    }
    if (running) {
      workOn(world, veranstaltung_id, fromNow);
    }

    for (const [gruppierung, ...titles] of [
      ['Pläne', 'Lageplan', 'Rettungswege', 'Sitzplan'],
      ['Ablauf', 'Minutenplan', 'Durchsagen'],
      ['', 'Telefonliste'],
    ]) {
      for (const dokument of titles) {
        for (const ist_allgemeines_dokument of gruppierung === 'Pläne' ? [false, true] : [false]) {
          const dokument_id = idOf(veranstaltung_id, 'dokument', dokument, String(ist_allgemeines_dokument));
          world.dokumente.push({
            dokument_id,
            dokument_upload_id: idOf(dokument_id, 'upload'),
            veranstaltung_id,
            titel: ist_allgemeines_dokument ? `${dokument} (Stadion)` : dokument,
            ist_allgemeines_dokument,
            gruppierung: gruppierung || null,
          });
        }
      }
    }
  }

  for (const { mandant_id } of mandanten) {
    for (const [titel, ...trigger] of [
      ['Videowürfel', 'Willkommen', 'Aufstellung', 'Halbzeit', 'Danke und gute Heimfahrt'],
      ['Banden', 'Werbung an', 'Werbung aus', 'Bitte Ruhe bewahren'],
      ['Eingänge', 'Einlass in Kürze', 'Einlass geöffnet', 'Bitte anderen Eingang nutzen'],
    ]) {
      const bereich_id = idOf(mandant_id, 'anzeige', titel);
      world.anzeigebereiche.push({
        bereich_id,
        mandant_id,
        titel,
        ist_externe_url: false,
        externe_url: null,
        trigger: trigger.map((name) => ({ trigger_id: idOf(bereich_id, name), titel: name })),
      });
    }
    const extern = { mandant_id, ist_externe_url: true, trigger: [] };
    world.anzeigebereiche.push(
      {
        ...extern,
        bereich_id: idOf(mandant_id, 'wetter'),
        titel: 'Wetterradar',
        externe_url: 'https://wetter.example',
      },
      { ...extern, bereich_id: idOf(mandant_id, 'logen'), titel: 'Logen', externe_url: null },
    );
  }
  return world;
}

/** The event is under way: most of the preparation is done, some of it is late, a few things are wrong. */
function workOn(world: World, veranstaltung_id: string, fromNow: (minutes: number) => string) {
  for (const aufgabe of world.aufgaben.filter((a) => a.veranstaltung_id === veranstaltung_id)) {
    const luck = chance(aufgabe.aufgabe_id);
    if (aufgabe.phase_id !== 'VORBEREITUNG' || luck >= 85) {
      continue;
    }
    const bereich = world.funktionsbereiche.find((b) => b.funktionsbereich_id === aufgabe.funktionsbereich_id);
    const team = world.personal.filter((p) => p.bereich === bereich?.titel);
    aufgabe.status = luck < 2 ? 'NICHT_OK' : luck < 5 ? 'FREIGEGEBEN' : 'OK';
    aufgabe.bearbeitet = { benutzer_id: team[luck % team.length].benutzer_id, zeitpunkt_utc: fromNow(-30 - luck) };
    if (aufgabe.status === 'NICHT_OK') {
      const { aufgabe_id } = aufgabe;
      aufgabe.fehler = {
        beschreibung: faelle[aufgabe.reihenfolge % faelle.length],
        bilder_ids: [bildId('fehler', aufgabe_id, 1), bildId('fehler', aufgabe_id, 2)],
      };
    } else if (aufgabe.status === 'FREIGEGEBEN') {
      aufgabe.freigabe_text = 'Ist heute nicht nötig, mit der Leitung abgesprochen.';
    } else if (luck < 10) {
      aufgabe.bemerkung = 'Erledigt, musste aber zweimal hin.';
      aufgabe.bilder_ids = [bildId('bemerkung', aufgabe.aufgabe_id)];
    }
  }
}

export const istErledigt = ({ status }: Aufgabe) => status === 'OK' || status === 'FREIGEGEBEN';

/** The status of a whole (checklist, function area, event) from its tasks in one phase. */
export function statusOf(world: World, id: string, phase_id: string, aufgaben: Aufgabe[]): Status {
  const done = aufgaben.filter(istErledigt).length;
  if (world.freigaben.has(id + phase_id)) {
    return 'FREIGEGEBEN';
  } else if (aufgaben.some((a) => a.status === 'NICHT_OK')) {
    return 'NICHT_OK';
  } else if (aufgaben.length && done === aufgaben.length) {
    return 'OK';
  }
  return done || aufgaben.some((a) => a.status === 'IN_BEARBEITUNG') ? 'IN_BEARBEITUNG' : 'OFFEN';
}
