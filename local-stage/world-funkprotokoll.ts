/** What the log keeper has written down so far. */
import { type World, idOf } from './world.ts';

/** Title, minutes until the reminder, and its entries, the oldest first: minutes ago, who called, what was said. */
const offen: [string, number, ...[number, string, string][]][] = [
  [
    'Drehkreuz 4 am Eingang West klemmt',
    -3,
    [34, 'Eingang West', 'Drehkreuz 4 dreht nicht frei. Gäste werden auf 3 und 5 verteilt.'],
    [31, 'Haustechnik', 'Ist unterwegs, etwa 10 Minuten.'],
    [12, 'Eingang West', 'Techniker ist da, Kreuz bleibt vorerst gesperrt.'],
  ],
  [
    'Kind ohne Begleitung am Sanitätsraum Ost',
    2,
    [9, 'Sanitätsraum Ost', 'Junge, etwa 7 Jahre, rote Jacke, heißt Emil. Wartet bei uns.'],
    [6, 'Medientechnik', 'Durchsage ist raus.'],
  ],
  [
    'Rauchgeruch im Treppenhaus zwischen Haupttribüne und Pressebereich',
    7,
    [
      15,
      'Ordnungsdienst Haupttribüne',
      'Leichter Rauchgeruch auf Ebene 2, kein Feuer zu sehen. Bitte Brandwache schicken, Treppenhaus wird solange freigehalten.',
    ],
    [11, 'Brandwache', 'Sind vor Ort, vermutlich ein Kiosk. Wir prüfen weiter.'],
  ],
  ['Parkplatz P2 ist fast voll', 18, [22, 'Verkehr P2', 'Noch etwa 60 Plätze, danach auf P1 umleiten.']],
];

/**
 * Entries have the same shape as the open ones. A title may occur only once across both lists,
 * because the id of a case and its closed flag are both worked out from the title.
 */
const abgeschlossen: typeof offen = [
  [
    'Stromausfall Kiosk 11',
    -20,
    [58, 'Gastronomie', 'Kiosk 11 ohne Strom, Kasse ist aus.'],
    [52, 'Haustechnik', 'Sicherung war gefallen. Läuft wieder.'],
  ],
  ['Gästebus steht am falschen Tor', -40, [71, 'Verkehr P1', 'Bus 3 steht am Marathontor, wird umgeleitet.']],
];

/**
 * Positive minutes lie ahead and negative ones lie back: a reminder of -3 was due three minutes
 * ago, one of 18 is still to come.
 */
const fromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

export function addFunkprotokoll(world: World, veranstaltung_id: string): void {
  for (const [titel, erinnerung, ...eintraege] of [...offen, ...abgeschlossen]) {
    // The event is part of the id, so the same cases can be added to several events and stay
    // apart.
    const fall_id = idOf(veranstaltung_id, 'funkprotokoll', titel);
    // The due time comes from the list alone and is not calculated from the fixed ten minutes.
    world.funkprotokollFaelle.push({
      fall_id,
      veranstaltung_id,
      titel,
      ist_abgeschlossen: abgeschlossen.some((each) => each[0] === titel),
      erinnerung_in_minuten: 10,
      erinnerung_zeitpunkt_utc: fromNow(erinnerung),
    });
    for (const [ago, melder, text] of eintraege) {
      // The minutes tell the entries of a case apart, so no two of them may share a number. The
      // list counts backwards, hence the minus sign: 34 gives a time 34 minutes ago.
      const eintrag_id = idOf(fall_id, ago);
      world.funkprotokollEintraege.push({ eintrag_id, fall_id, melder, text, melde_zeitpunkt_utc: fromNow(-ago) });
    }
  }
}
