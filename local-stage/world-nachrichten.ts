/** Messages and trouble tickets: what has been written before the app starts, and to whom one can write. */
import { type Mandant, type User, type World, idOf } from './world.ts';

export interface Mitteilung {
  mitteilung_id: string;
  veranstaltung_id: string;
  absender_id: string;
  /**
   * Only these ids decide who receives the message. The recipient text below is a label written by
   * hand and is not derived from them, so the two have to be kept in step.
   */
  empfaenger_ids: string[];
  /** How the sender sees them. */
  empfaenger_text: string;
  text: string;
  zeitpunkt_utc: string;
}

export interface Ticket {
  troubleticket_id: string;
  mandant_id: string;
  absender_id: string;
  empfaenger_text: string;
  text: string;
  zeitpunkt_utc: string;
  image_upload_ids: string[];
}

/** Without roles a template goes to everyone on the duty roster. */
export const vorlagen: { titel: string; beschreibung: string | null; rollen: string[] }[] = [
  {
    titel: 'Einlass später',
    beschreibung:
      '{{TITEL}}: Die Tore öffnen 15 Minuten später, also nicht um {{EINLASS:t}} Uhr. Wartet auf die Freigabe auf Funkkanal {{KANAL}}.',
    rollen: ['Schichtleitung', 'Leitstelle'],
  },
  {
    titel: 'Willkommen im Team',
    beschreibung:
      'Willkommen zu {{TITEL}} am {{BEGINN:d}}!\n\nEinlass ist um {{EINLASS:t}} Uhr, Beginn um {{BEGINN:t}} Uhr. Wetter: {{WETTER}}.',
    rollen: [],
  },
  {
    titel: 'Unwetterwarnung',
    beschreibung: 'Unwetter zieht auf. Sichert lose Teile und schickt Gäste unter die Dächer.',
    rollen: ['Schichtleitung'],
  },
];

/**
 * Each recipient's mail address begins with the lowercased name, so "IT-Bereitschaft" gives
 * "it-bereitschaft". Nothing else is replaced: a new name with a space or an umlaut would carry it
 * into the address.
 */
export const ticketOptionen = ({ beschreibung }: Mandant) => ({
  betreff: `Störung ${beschreibung}`,
  recipients: ['Haustechnik', 'IT-Bereitschaft', 'Veranstaltungstechnik', 'Reinigung'].map((name) => ({
    name,
    empfaenger: [`${name.toLowerCase()}@stoerung.example`],
  })),
});

const vor = (minuten: number) => new Date(Date.now() - minuten * 60_000).toISOString();

/**
 * Senders are taken by their position in world.users, with the third one skipped, so reordering
 * the list in createUsers changes who writes. world.personal has to be filled before the call,
 * because the recipient ids are read from it here.
 */
export function addMitteilungen(world: World, veranstaltung_id: string) {
  const [lindner, brandt, , osterloh] = world.users;
  const alle = world.personal.map((each) => each.benutzer_id);
  // The id is hashed from event and text alone, so two messages with the same text in one event
  // would share an id. Without the last argument a message goes to all staff.
  const schreibe = (absender: User, minuten: number, empfaenger_text: string, text: string, an = alle) =>
    world.mitteilungen.push({
      mitteilung_id: idOf(veranstaltung_id, 'mitteilung', text),
      veranstaltung_id,
      absender_id: absender.benutzer_id,
      empfaenger_ids: an,
      empfaenger_text,
      text,
      zeitpunkt_utc: vor(minuten),
    });
  schreibe(lindner, 2910, 'Alle im Dienstplan', 'Die Dienstkleidung könnt ihr ab Mittag am Eingang West abholen.');
  schreibe(
    lindner,
    1480,
    'Alle im Dienstplan',
    'Der Ablauf hat sich geändert:\n\n- Teambesprechung schon um 15 Uhr\n- Parkplatz P2 bleibt gesperrt\n\nDer neue Minutenplan liegt bei den Dokumenten.',
  );
  const einlass = world.personal.filter((each) => each.bereich === 'Einlass').map((each) => each.benutzer_id);
  schreibe(brandt, 95, 'Mitglieder: Einlass', 'Am Marathontor fehlt noch jemand für die zweite Spur.', einlass);
  schreibe(osterloh, 20, 'Freigeber aller Bereiche', 'Aufzug 3 steht. Die Haustechnik ist unterwegs.', [
    lindner.benutzer_id,
    brandt.benutzer_id,
  ]);
}

/**
 * Users belong to no tenant, so each one with access to trouble tickets gets a set for every
 * tenant this is called with; the tenant's id in the hash keeps the sets apart. There are three
 * texts, so a higher count adds no more tickets.
 */
export function addTickets(world: World, { mandant_id }: Mandant, anzahl: number) {
  const texte: [string, string][] = [
    ['Haustechnik', 'Im Technikraum 2 tropft es von der Decke, direkt neben der Verteilung.'],
    ['IT-Bereitschaft', 'Der Ticketleser am Eingang Ost verliert alle paar Minuten die Verbindung.'],
    ['Reinigung', 'Scherben vor Kiosk 4.'],
  ];
  for (const { benutzer_id } of world.users.filter((each) => each.zugriff.includes('troubletickets'))) {
    for (const [i, [empfaenger_text, text]] of texte.slice(0, anzahl).entries()) {
      // Counting down from the requested number puts the newest ticket last: with 3 they are 2100,
      // 1400 and 700 minutes old, with 1 the only ticket is 700 minutes old.
      world.tickets.push({
        troubleticket_id: idOf(mandant_id, benutzer_id, 'ticket', i),
        mandant_id,
        absender_id: benutzer_id,
        empfaenger_text,
        text,
        zeitpunkt_utc: vor((anzahl - i) * 700),
        image_upload_ids: [],
      });
    }
  }
}
