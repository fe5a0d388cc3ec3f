/*
 * Covers taking back messages and sending and listing trouble tickets. The commands check
 * everything before they touch `world`, so a refusal changes nothing, and they report the change
 * last. A sent ticket is stored with the name of its recipient, which the list then shows
 * directly.
 */
import { type Operation, Refused } from '../operation.ts';
import { ticketOptionen } from '../world-nachrichten.ts';

/** Whoever wrote a message takes it back from everybody. */
export const postMitteilungLoeschen: Operation = ({ world, user, body, changed }) => {
  const { mitteilung_id } = body;
  const mitteilung = world.mitteilungen.find((each) => each.mitteilung_id === mitteilung_id);
  if (!mitteilung) {
    throw new Refused('Diese Mitteilung gibt es nicht mehr.');
  } else if (mitteilung.absender_id !== user.benutzer_id) {
    throw new Refused('Du kannst nur deine eigenen Mitteilungen löschen.');
  }
  // Replaces the list instead of editing it; an array fetched earlier still holds the message.
  world.mitteilungen = world.mitteilungen.filter((each) => each !== mitteilung);
  changed('KOM.MTLG', '', { mitteilung_id, korrelation_id: mitteilung.veranstaltung_id });
};

export const postTroubleTicketSenden: Operation = ({ world, user, mandant, body, changed }) => {
  const { troubleticket_id, text, zeitpunkt_utc, image_upload_ids, empfaenger } = body;
  if (!user.zugriff.includes('troubletickets')) {
    // The order of the checks decides the message: right, photos, recipient. A ticket without
    // photos passes the second one.
    throw new Refused('Du darfst keine Trouble Tickets senden.');
  } else if (!image_upload_ids.every((id: string) => world.uploads.has(id))) {
    throw new Refused('Ein Foto ist nicht angekommen. Bitte nimm es noch einmal auf.');
  }
  // Both sides are compared as text, so 12 and "12" are the same recipient.
  const stelle = ticketOptionen(mandant).recipients.find((each) => `${each.empfaenger}` === `${empfaenger}`);
  if (!stelle) {
    throw new Refused('Diesen Empfänger gibt es nicht mehr.');
  }
  world.tickets.push({
    troubleticket_id,
    mandant_id: mandant.mandant_id,
    absender_id: user.benutzer_id,
    empfaenger_text: stelle.name,
    text,
    zeitpunkt_utc,
    image_upload_ids,
  });
  changed('KOM.TT', '', {});
};

/**
 * Shows only what this user sent within this tenant, newest first. Sorting works on the filtered
 * copy.
 */
export const getTroubleTicketsGesendete: Operation = ({ world, user, mandant }) =>
  world.tickets
    .filter((each) => each.mandant_id === mandant.mandant_id && each.absender_id === user.benutzer_id)
    .sort((a, b) => b.zeitpunkt_utc.localeCompare(a.zeitpunkt_utc))
    .map(({ troubleticket_id, text, empfaenger_text, zeitpunkt_utc }) => ({
      troubleticket_id,
      text,
      empfaenger_text,
      zeitpunkt_utc,
    }));
