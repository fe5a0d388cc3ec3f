import type { Action } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { istErledigt } from './ist-erledigt';

/** How somebody can report a task. */
export type Meldung = 'OK' | 'NICHT_OK' | 'FREIGEGEBEN';

/** What a user says of a task: their last word alone counts. */
export interface Wort {
  status: Meldung;
  /** What they have written for each status: whoever changes their mind finds it again. */
  texte: Partial<Record<Meldung, string>>;
  /** What they have seen of the task, or said themselves: reports, texts, and the ids of photos and people. */
  bekannt: readonly string[];
}

/** A task as the server shows it, or as a screen did, perhaps before its fault was loaded. */
export interface Stand {
  aufgabe: op.Aufgabe;
  fehler?: op.Fehler | null;
}

/** A command, what it says beside the ids of its task, and what it would replace unseen. */
export interface Schritt {
  Befehl: new (request: never, betreff: object) => Action;
  inhalt?: object;
  ungesehen?: 'fehler' | 'erledigt' | 'text';
}

/** The forms of a task: one for the words and photos of a fault, one for those of what is done. */
export type AufgabeFormular = 'NICHT_OK' | 'OK';

/** A report is known by who made it, and when: nobody compares the clocks of two phones. */
const berichtOf = ({ status, bearbeitet_benutzer, bearbeitet_zeitpunkt_utc }: op.Aufgabe) =>
  [status, bearbeitet_benutzer?.benutzer_id, bearbeitet_zeitpunkt_utc].join();
/** Whoever sees that there is a fault knows of it, also while its words are still being loaded, … */
const fehlerOhneInhalt = (aufgabe: op.Aufgabe) => `${berichtOf(aufgabe)},*`;
/** … but only then: by their next word somebody may have added to it. */
export const bleibtBekannt = (was: string) => !was.endsWith(',*');
const inhaltOf = (fehler: Stand['fehler']) => [fehler?.beschreibung ?? '', ...(fehler?.fehler_bilder_ids ?? [])];

/** What somebody knows who has looked at this. */
export const gesehenes = ({ aufgabe, fehler }: Stand): string[] => [
  berichtOf(aufgabe),
  aufgabe.bemerkung ?? '',
  ...(fehler === undefined ? [fehlerOhneInhalt(aufgabe)] : inhaltOf(fehler)),
];

/** Somebody has seen the task so reported, or reported it themselves. */
export const kenntBericht = (bekannt: readonly string[], aufgabe: op.Aufgabe): boolean =>
  [berichtOf(aufgabe), `${aufgabe.bearbeitet_benutzer?.benutzer_id}`].some((was) => bekannt.includes(was));

/** What comes next to bring a word to the server, by what that shows; null once all of it is there. */
export function naechsterSchritt({ status, texte, bekannt }: Wort, { aufgabe, fehler }: Stand): Schritt | null {
  const text = texte[status];
  const steht = (dort?: string | null) => text === undefined || text.trim() === (dort ?? '').trim();
  const kennt = (was?: string | null) => !was || bekannt.includes(was);
  const kenntStatus = kenntBericht(bekannt, aufgabe);
  const kenntFehler = kenntStatus && (kennt(fehlerOhneInhalt(aufgabe)) || inhaltOf(fehler).every(kennt));
  const fremderFehler = aufgabe.status === 'NICHT_OK' && !kenntFehler ? 'fehler' : undefined;

  switch (status) {
    case 'NICHT_OK':
      if (aufgabe.status !== 'NICHT_OK') {
        const ungesehen = istErledigt(aufgabe.status) && !kenntStatus ? 'erledigt' : undefined;
        return { Befehl: op.PostAufgabeNichtOkErfassenAction, ungesehen };
      }
      return steht(fehler?.beschreibung)
        ? null
        : {
            Befehl: op.PostFehlerbeschreibungHinzufuegenAction,
            inhalt: { fehlerbeschreibung: text },
            ungesehen: kennt(fehler?.beschreibung) ? undefined : 'text',
          };
    case 'FREIGEGEBEN':
      return istErledigt(aufgabe.status)
        ? null
        : { Befehl: op.PostAufgabeFreigebenAction, inhalt: { freigabe_text: text }, ungesehen: fremderFehler };
    case 'OK':
      if (!steht(aufgabe.bemerkung)) {
        // The remark itself reports the task.
        const ungesehen = fremderFehler ?? (kennt(aufgabe.bemerkung) ? undefined : 'text');
        return { Befehl: op.PostAufgabeBemerkungErfassenAction, inhalt: { bemerkung: text }, ungesehen };
      }
      return aufgabe.status === 'OK' ? null : { Befehl: op.PostAufgabeOkErfassenAction, ungesehen: fremderFehler };
  }
}

/** The same for a photo that has been uploaded. One of a fault that has ended would begin another. */
export function schrittFuerFoto(
  formular: AufgabeFormular,
  bild_id: string,
  { aufgabe, fehler }: Stand,
): Schritt | null {
  const [Befehl, dort] =
    formular === 'OK'
      ? [op.PostAufgabeBildHinzufuegenAction, aufgabe.bilder_ids]
      : [op.PostFehlerbildHinzufuegenAction, fehler?.fehler_bilder_ids];
  const ungesehen = formular === 'NICHT_OK' && aufgabe.status !== 'NICHT_OK' ? 'erledigt' : undefined;
  return dort?.includes(bild_id) ? null : { Befehl, inhalt: { bild_id }, ungesehen };
}
