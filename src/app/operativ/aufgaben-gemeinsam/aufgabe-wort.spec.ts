/*
 * Checks which command naechsterSchritt picks for a user's word, and whether that command would
 * replace something they have not seen. Each row of the table pairs two states of one task: the
 * one the user looked at, which gesehenes turns into the list of known things, and the one the
 * server shows now. The answer is cut down to the name of the command and the kind of unseen
 * thing, so that a row stays readable. Nothing is sent, and no row depends on another.
 */
import type * as op from '@lumra-app/clients/veranstaltungen';
import { gesehenes, type Meldung, naechsterSchritt, type Stand } from './aufgabe-wort';

/**
 * A null fehler means that there is no fault to load; undefined would mean that it is still being
 * loaded. The fixed time gives two calls with the same status and person the same report.
 */
const stand = (status: op.Aufgabe['status'], von = 'Kollege', mehr: Partial<op.Aufgabe> = {}): Stand => ({
  aufgabe: {
    status,
    bearbeitet_benutzer: { benutzer_id: von },
    bearbeitet_zeitpunkt_utc: '2027-01-03T13:00:00.12',
    ...mehr,
  } as op.Aufgabe,
  fehler: null,
});
const fehler = (beschreibung: string, ...fehler_bilder_ids: string[]): Stand => ({
  ...stand('NICHT_OK'),
  fehler: { aufgabe_id: 'A', beschreibung, fehler_bilder_ids },
});
const offen = stand('OFFEN', '');
const ok = stand('OK');

describe('a word on a task', () => {
  const schritt = (status: Meldung, text: string | undefined, gesehen: Stand, dort: Stand, ...bekannt: string[]) => {
    const wort = { status, texte: { [status]: text }, bekannt: [...gesehenes(gesehen), ...bekannt] };
    const naechster = naechsterSchritt(wort, dort);
    // Null passes through as it is. The g flag lets both ends go: PostAufgabeOkErfassenAction
    // becomes AufgabeOkErfassen.
    return naechster && [naechster.Befehl.name.replace(/^Post|Action$/g, ''), naechster.ungesehen ?? ''];
  };

  // Reports are compared as whole strings, not by which is later: in the row that expects
  // 'erledigt' the server's report bears 12:59:00 and the one seen 13:00:00.12, and it still
  // counts as unseen because the two differ.
  it.each<[string, string[] | null, Parameters<typeof schritt>]>([
    ['reports an open task', ['AufgabeOkErfassen', ''], ['OK', undefined, offen, offen]],
    ['is there', null, ['OK', undefined, offen, ok]],
    ['does more than a release', ['AufgabeOkErfassen', ''], ['OK', undefined, offen, stand('FREIGEGEBEN')]],
    ['releases nothing that is done', null, ['FREIGEGEBEN', 'Regen', offen, ok]],
    ['ends a fault that the user has seen', ['AufgabeOkErfassen', ''], ['OK', undefined, fehler('X'), fehler('X')]],
    [
      'ends a fault whose words were still being loaded',
      ['AufgabeOkErfassen', ''],
      ['OK', undefined, { aufgabe: fehler('').aufgabe }, fehler('X', 'a.jpeg')],
    ],
    ['ends no fault unseen', ['AufgabeOkErfassen', 'fehler'], ['OK', undefined, offen, fehler('')]],
    ['ends no words unseen', ['AufgabeOkErfassen', 'fehler'], ['OK', undefined, fehler('X'), fehler('X, und Y')]],
    ['ends no photo unseen', ['AufgabeFreigeben', 'fehler'], ['FREIGEGEBEN', '', fehler('X'), fehler('X', 'a.jpeg')]],
    ['ends the own fault', ['AufgabeOkErfassen', ''], ['OK', undefined, offen, stand('NICHT_OK', 'Ich'), 'Ich']],
    ['reports a task with a remark', ['AufgabeBemerkungErfassen', ''], ['OK', 'Läuft', offen, offen]],
    ['reports a task also without a word in the remark', ['AufgabeOkErfassen', ''], ['OK', '', offen, offen]],
    [
      'replaces no remark unseen',
      ['AufgabeBemerkungErfassen', 'text'],
      ['OK', 'Läuft', ok, stand('OK', 'Kollege', { bemerkung: 'Läuft, aber laut' })],
    ],
    ['reports a fault', ['AufgabeNichtOkErfassen', ''], ['NICHT_OK', 'X', ok, ok]],
    [
      'reports no fault where somebody has reported the task done since',
      ['AufgabeNichtOkErfassen', 'erledigt'],
      ['NICHT_OK', 'X', ok, stand('OK', 'Kollege', { bearbeitet_zeitpunkt_utc: '2027-01-03T12:59:00' })],
    ],
    ['describes a fault', ['FehlerbeschreibungHinzufuegen', ''], ['NICHT_OK', 'X', offen, fehler('')]],
    ['goes on from the own words', ['FehlerbeschreibungHinzufuegen', ''], ['NICHT_OK', 'XY', offen, fehler('X'), 'X']],
    ['replaces no words unseen', ['FehlerbeschreibungHinzufuegen', 'text'], ['NICHT_OK', 'X', offen, fehler('Y')]],
    ['is there with its words', null, ['NICHT_OK', 'X ', offen, fehler('X')]],
  ])('%s', (_, erwartet, fall) => {
    expect(schritt(...fall)).toEqual(erwartet);
  });
});
