/*
 * Builds the duty roster of an event, grouped by function area. Each area lists its staff as user
 * entries and ends with one standby contact, so even an area without staff has somebody to call.
 * Everything is derived from the world on each call and nothing is stored.
 */
import { type Operation, veranstaltungOf } from '../operation.ts';
import { idOf } from '../world.ts';

export const getVeranstaltungDienstplan2: Operation = (call) => {
  const { world } = call;
  const { veranstaltung_id } = veranstaltungOf(call);
  // Staff are joined to an area by its title, so renaming an area empties its list. The index
  // counts after the filter: the third area of the event has index 2, and its two numbers end in
  // 202 and 302.
  return world.funktionsbereiche
    .filter((bereich) => bereich.veranstaltung_id === veranstaltung_id)
    .map(({ funktionsbereich_id, titel }, index) => ({
      funktionsbereich_id,
      funktionsbereich_titel: titel,
      elemente: [
        ...world.personal
          .filter((person) => person.bereich === titel)
          .map(({ benutzer_id, vorname, nachname, funktion, nummer, mail }) => ({
            eintrag_id: benutzer_id,
            typ: 'BENUTZER',
            display_text: `${vorname} ${nachname}`,
            display_vorname_nachname: `${vorname} ${nachname}`,
            titel: funktion,
            mail,
            telefonbuch_eintrag_liste: [{ nummer, bezeichnung: 'Mobil' }],
          })),
        {
          eintrag_id: idOf(funktionsbereich_id, 'bereitschaft'),
          typ: 'KONTAKT',
          display_text: `Bereitschaft ${titel}`,
          display_vorname_nachname: `Bereitschaft ${titel}`,
          titel: 'Rund um die Uhr',
          telefonbuch_eintrag_liste: [
            { nummer: `030 23125 20${index}`, bezeichnung: 'Zentrale' },
            { nummer: `030 23125 30${index}`, bezeichnung: '' },
          ],
        },
      ],
    }));
};
