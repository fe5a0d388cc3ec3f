/** The records of the small world that the stage serves, and what follows from them. */
import { createHash } from 'node:crypto';
import type { Mitteilung, Ticket } from './world-nachrichten.ts';
import type { Prueflauf, Pruefplan } from './world-qschecks.ts';
import type { Incident } from './world-incidents.ts';

export type Status = 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN';

export interface Mandant {
  mandant_id: string;
  beschreibung: string;
  /** Colour of the tenant's theme, logo and pictures. */
  farbe: string;
  stamm: Record<string, string>;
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
  scanner?: { device_id: string; zeitpunkt_utc: string };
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
  /** Set where the area stands for a page outside instead of triggers. */
  externe_url?: string;
  trigger: { trigger_id: string; titel: string }[];
}

export interface FunkprotokollFall {
  fall_id: string;
  veranstaltung_id: string;
  titel: string;
  ist_abgeschlossen: boolean;
  erinnerung_in_minuten: number;
  erinnerung_zeitpunkt_utc: string;
}

export interface FunkprotokollEintrag {
  eintrag_id: string;
  fall_id: string;
  melder: string;
  text: string;
  melde_zeitpunkt_utc: string;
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
  mitteilungen: Mitteilung[];
  tickets: Ticket[];
  incidents: Incident[];
  funkprotokollFaelle: FunkprotokollFall[];
  funkprotokollEintraege: FunkprotokollEintrag[];
  pruefplaene: Pruefplan[];
  prueflaeufe: Prueflauf[];
  /** Ids of checklists, function areas and events that were released as a whole, each followed by the phase's id. */
  freigaben: Set<string>;
  uploads: Map<string, Uint8Array>;
}

/** The same name gives the same id in every run, so a stored choice survives a restart of the stage. */
export function idOf(...names: (string | number)[]): string {
  const hash = createHash('sha256').update(names.join('/')).digest('hex');
  return `${hash.slice(0, 8)}-${hash.slice(8, 12)}-4${hash.slice(13, 16)}-a${hash.slice(17, 20)}-${hash.slice(20, 32)}`;
}

/** Whoever has a role's title as function holds the role. */
export const rollen = ['Schichtleitung', 'Leitstelle'].map((titel) => ({ rolle_id: idOf('rolle', titel), titel }));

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
