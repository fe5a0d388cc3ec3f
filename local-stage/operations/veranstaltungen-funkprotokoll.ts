/*
 * Keeps the radio log of an event: cases, the entries that belong to them, and their export as a
 * table or a PDF. Cases and entries lie in two separate lists of the world and are joined by
 * fall_id only when they are read. Reads and commands pass through protokollOf first, which finds
 * the event and checks the access right. Commands then edit the lists and report the change with
 * the ids from the body.
 */
import { pdf } from '../files.ts';
import { type Call, FileAnswer, type Operation, Refused, veranstaltungOf } from '../operation.ts';
import type { FunkprotokollFall, World } from '../world.ts';

/**
 * Commands pass the event id from their body, while reads leave it out and let veranstaltungOf
 * find the event from the call.
 */
function protokollOf(call: Call, veranstaltung_id?: string) {
  const veranstaltung = veranstaltungOf(call, veranstaltung_id);
  if (!call.user.zugriff.includes('funkprotokoll')) {
    throw new Refused('Du darfst das Funkprotokoll nicht führen.', 403);
  }
  return veranstaltung;
}

/**
 * The case must also belong to the event, so an id from another event is treated like a case that
 * has been deleted.
 */
function fallOf(call: Call, veranstaltung_id: string, fall_id: string): FunkprotokollFall {
  const fall = call.world.funkprotokollFaelle.find(
    (each) => each.fall_id === fall_id && each.veranstaltung_id === veranstaltung_id,
  );
  if (!fall) {
    throw new Refused('Diesen Fall gibt es im Funkprotokoll nicht mehr.');
  }
  return fall;
}

/** A case with its entries, the newest first. */
function fallView(world: World, fall: FunkprotokollFall) {
  // filter() makes a new array, so reverse() does not turn the stored list around. Newest means
  // last recorded, not latest melde_zeitpunkt_utc. An entry that is corrected keeps its place,
  // because put replaces it where it stands.
  const eintraege = world.funkprotokollEintraege.filter((each) => each.fall_id === fall.fall_id).reverse();
  return { ...fall, veranstaltung_id: undefined, eintraege, letzter_eintrag_id: eintraege[0]?.eintrag_id ?? null };
}

const faelleOf = ({ world }: Call, veranstaltung_id: string) =>
  world.funkprotokollFaelle
    .filter((each) => each.veranstaltung_id === veranstaltung_id)
    .map((each) => fallView(world, each));

export const getFunkprotokoll: Operation = (call) => ({
  faelle: faelleOf(call, protokollOf(call).veranstaltung_id),
});

export const getFunkprotokollFall: Operation = (call) =>
  fallView(call.world, fallOf(call, protokollOf(call).veranstaltung_id, call.params.fallId));

/**
 * The time zone is fixed, so the text does not depend on where the server runs: 18:05 UTC in July
 * reads 20:05.
 */
const uhrzeit = (utc: string) =>
  new Date(utc).toLocaleTimeString('de', { timeZone: 'Europe/Berlin', hour: '2-digit', minute: '2-digit' });

/**
 * Delivers an HTML table under the Excel media type instead of a real workbook. Cases without
 * entries give no row here, whereas the PDF still prints their title.
 */
export const getFunkprotokollExcel: Operation = (call) => {
  // Both signs are replaced in one pass, so the ampersand that a replacement brings in is not
  // escaped again. A "<" becomes the numeric reference with code 60.
  const cell = (text: string) => `<td>${text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`)}</td>`;
  const rows = faelleOf(call, protokollOf(call).veranstaltung_id).flatMap(({ titel, eintraege }) =>
    eintraege.map(({ melde_zeitpunkt_utc, melder, text }) => [titel, uhrzeit(melde_zeitpunkt_utc), melder, text]),
  );
  const table = [['Fall', 'Uhrzeit', 'Melder', 'Meldung'], ...rows].map((row) => `<tr>${row.map(cell).join('')}</tr>`);
  const sheet = `<meta charset="utf-8"><table>${table.join('\n')}</table>`;
  return new FileAnswer('application/vnd.ms-excel', Buffer.from(sheet));
};

export const getFunkprotokollReportPdf: Operation = (call) => {
  const { veranstaltung_id, titel } = protokollOf(call);
  const { fall_id } = call.params;
  // With a fallId in the call the report covers that one case, and without it all cases of the
  // event.
  const faelle = fall_id
    ? [fallView(call.world, fallOf(call, veranstaltung_id, fall_id))]
    : faelleOf(call, veranstaltung_id);
  return pdf('Funkprotokoll', [
    titel,
    ...faelle.flatMap((fall) => [
      '',
      fall.titel,
      ...fall.eintraege.map(
        (each) => `   ${uhrzeit(each.melde_zeitpunkt_utc)}   ${each.melder}: ${each.text.replace(/\s+/g, ' ')}`,
      ),
    ]),
  ]);
};

/** Replaces the record with this id, or adds it at the end. */
function put<T extends object>(records: T[], id: keyof T, record: T) {
  const index = records.findIndex((each) => each[id] === record[id]);
  // For an unknown id the index is -1. With three records this becomes splice(3, 1, record), which
  // finds nothing to remove and appends. A known record is replaced as a whole and not merged, so
  // the caller has to bring every field.
  records.splice(index < 0 ? records.length : index, 1, record);
}

/**
 * Inside, the name means the function from the call. The ids come straight from the body, so
 * commands on entries should carry fall_id too.
 */
const changed = ({ body, changed }: Call) => {
  const { veranstaltung_id, fall_id } = body;
  changed('VER.FUNKPROT', '', { veranstaltung_id, fall_id });
};

export const postFunkprotokollFallErfassen: Operation = (call) => {
  const { world, body } = call;
  const { veranstaltung_id } = protokollOf(call, body.veranstaltung_id);
  const { fall_id, titel, erinnerung_in_minuten, erinnerung_zeitpunkt_utc } = body;
  // The command does not say whether the case is closed. As put replaces the whole record, the
  // flag is carried over here, or renaming a closed case would open it again. A new case starts
  // open.
  const ist_abgeschlossen = !!world.funkprotokollFaelle.find((each) => each.fall_id === fall_id)?.ist_abgeschlossen;
  const fall = { fall_id, veranstaltung_id, titel, erinnerung_in_minuten, erinnerung_zeitpunkt_utc, ist_abgeschlossen };
  put(world.funkprotokollFaelle, 'fall_id', fall);
  changed(call);
};

/** The app sends a new case and its first entry side by side: the entry may be here before its case. */
export const postFunkprotokollEintragErfassen: Operation = (call) => {
  const { world, body } = call;
  protokollOf(call, body.veranstaltung_id);
  const { eintrag_id, fall_id, melder, text, melde_zeitpunkt_utc } = body;
  // Only a missing case id can be refused. Looking the case up with fallOf would reject an entry
  // that arrives before its case; until then the entry is stored and appears in no view.
  if (!fall_id) {
    throw new Refused('Die Meldung gehört zu keinem Fall.');
  }
  put(world.funkprotokollEintraege, 'eintrag_id', { eintrag_id, fall_id, melder, text, melde_zeitpunkt_utc });
  changed(call);
};

export const postFunkprotokollEintragEntfernen: Operation = (call) => {
  const { world, body } = call;
  protokollOf(call, body.veranstaltung_id);
  // An unknown entry is not an error: the list stays the same and the change is reported anyway.
  world.funkprotokollEintraege = world.funkprotokollEintraege.filter((each) => each.eintrag_id !== body.eintrag_id);
  changed(call);
};

/**
 * Builds commands that overwrite only the fields chosen by felder on the stored case and leave the
 * others alone.
 */
const aendern =
  (felder: (body: Call['body']) => Partial<FunkprotokollFall>): Operation =>
  (call) => {
    const { body } = call;
    const { veranstaltung_id } = protokollOf(call, body.veranstaltung_id);
    Object.assign(fallOf(call, veranstaltung_id, body.fall_id), felder(body));
    changed(call);
  };

export const postFunkprotokollFallAbschliessen = aendern(() => ({ ist_abgeschlossen: true }));
export const postFunkprotokollFallReaktivieren = aendern(() => ({ ist_abgeschlossen: false }));
/**
 * Fields that the body lacks are written as undefined, so a command without them clears the
 * reminder.
 */
export const postFunkprotokollFallErinnerungSetzen = aendern(({ erinnerung_in_minuten, erinnerung_zeitpunkt_utc }) => ({
  erinnerung_in_minuten,
  erinnerung_zeitpunkt_utc,
}));

export const postFunkprotokollFallEntfernen: Operation = (call) => {
  const { world, body } = call;
  const fall = fallOf(call, protokollOf(call, body.veranstaltung_id).veranstaltung_id, body.fall_id);
  world.funkprotokollFaelle = world.funkprotokollFaelle.filter((each) => each !== fall);
  // The entries go with their case. Left behind, they would show up again if a case with the same
  // id were recorded later.
  world.funkprotokollEintraege = world.funkprotokollEintraege.filter((each) => each.fall_id !== fall.fall_id);
  changed(call);
};
