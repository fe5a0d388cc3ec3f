/*
 * Answers the reading side of events: the cover sheet, documents, checklists with their state per
 * phase, single tasks with faults and pictures, and inspection reports. It also passes on the
 * operations of three sibling modules, so that an importer gets them from one place. Operations on
 * an event or a task go through veranstaltungOf, which finds the event for the call. States are
 * not stored with checklists, areas or events but worked out by statusOf from the tasks of one
 * phase. The views reshape the shared records of the world into new objects and leave the records
 * themselves unchanged.
 */
import { logo, pdf, picture } from '../files.ts';
import { benutzerInfo, type Call, type Operation, Refused, veranstaltungOf } from '../operation.ts';
import { phasen } from '../world-texts.ts';
import { type Aufgabe, type Person, idOf, istErledigt, rollen, statusOf } from '../world.ts';

export * from './veranstaltungen-commands.ts';
export * from './veranstaltungen-funkprotokoll.ts';
export * from './veranstaltungen-mitteilungen.ts';

/**
 * Works for staff and for users alike, as the cover sheet passes both. The single number becomes a
 * list because the answer has room for several.
 */
const benutzer = (person: Person) => ({
  ...benutzerInfo(person),
  anzeige_name: `${person.vorname} ${person.nachname}`,
  telefone: [{ nummer: person.nummer }],
});

/**
 * Finds a task for reading by its id alone, without asking for the right to edit. That right only
 * shows up as a flag in aufgabeView.
 */
function aufgabeOf(call: Call) {
  const aufgabe = call.world.aufgaben.find((each) => each.aufgabe_id === call.params.aufgabeId);
  if (!aufgabe) {
    throw new Refused('Diese Aufgabe gibt es nicht.');
  }
  // The result is not needed. The call is there to refuse a task whose event the caller may not
  // use, and the event id is known only once the task is found.
  veranstaltungOf(call, aufgabe.veranstaltung_id);
  return aufgabe;
}

export const getVeranstaltungBenutzerZugriff: Operation = ({ user }) => ({
  ist_funkprotokoll_benutzer: user.zugriff.includes('funkprotokoll'),
});

/**
 * Lists the events of the current mandant, without a filter on time.
 */
export const getVeranstaltungenAktuelle: Operation = ({ world, mandant }) =>
  world.veranstaltungen
    .filter((each) => each.mandant_id === mandant.mandant_id)
    .map(({ veranstaltung_id, titel, typ_bezeichnung, beginn_utc }) => ({
      veranstaltung_id,
      titel,
      typ_bezeichnung,
      beginn_utc,
    }));

export const getVeranstaltungBerechtigung: Operation = (call) => ({
  veranstaltung_id: veranstaltungOf(call).veranstaltung_id,
  benutzer_ist_veranstaltungsleiter: !!call.user.veranstaltungsleiter,
});

/**
 * Mixes facts of the event with fixed texts. Placeholders in double braces leave here unfilled;
 * KANAL and ZUSCHAUER match keys of the kopfdaten, so renaming a key there means changing the
 * texts too. Every role is listed, even when nobody holds it, while actions exist only for a
 * Heimspiel and are otherwise an empty list.
 */
export const getVeranstaltungDeckblatt: Operation = (call) => {
  const { veranstaltung_id, titel, saison, typ_bezeichnung, einlass_utc, beginn_utc, zuschauer } =
    veranstaltungOf(call);
  // The value travels as text and daten_typ says how to read it, so 500 is sent as "500" with INT.
  const zahl = (key: string, bezeichnung: string, wert: number) => ({
    key,
    bezeichnung,
    wert: String(wert),
    daten_typ: 'INT',
  });
  return {
    veranstaltung_id,
    titel,
    saison,
    typ_bezeichnung,
    einlass_utc,
    beginn_utc,
    logo_blob_id: idOf(veranstaltung_id, 'logo'),
    kopfdaten: [
      {
        key: 'ZUSCHAUER',
        bezeichnung: 'Erwartete Zuschauer',
        feld_typ: 'GRUPPE',
        children: [zahl('HEIM', 'Heim', zuschauer.heim), zahl('GAST', 'Gäste', zuschauer.gast)],
      },
      { key: 'WETTER', bezeichnung: 'Wetter', wert: '14 Grad, ab 20 Uhr Regen' },
      { key: 'KANAL', bezeichnung: 'Funkkanal der Leitung', wert: '7' },
    ],
    info_kategorien: [
      {
        kategorie_id: idOf(veranstaltung_id, 'ablauf'),
        titel: 'Ablauf',
        beschreibung:
          '**{{TITEL}}**\n\n- Einlass um {{EINLASS:t}} Uhr\n- Beginn um {{BEGINN:t}} Uhr\n- Es kommen etwa {{ZUSCHAUER}} Menschen.',
      },
      {
        kategorie_id: idOf(veranstaltung_id, 'notfall'),
        titel: 'Im Notfall',
        beschreibung:
          '1. Ruhe bewahren\n2. Leitstelle rufen: **Funkkanal {{KANAL}}**\n3. Am Ort bleiben, bis Hilfe da ist',
      },
    ],
    home_rollen_benutzer: rollen.map((rolle) => ({
      rolle,
      benutzer: call.world.personal.filter((each) => each.funktion === rolle.titel).map(benutzer),
    })),
    aktionen:
      typ_bezeichnung === 'Heimspiel'
        ? ['Choreografie in der Nordkurve', 'Spendenlauf in der Halbzeit'].map((aktion) => ({
            aktion_id: idOf(veranstaltung_id, aktion),
            titel: aktion,
            beschreibung: `Die Leitung hat zugestimmt.\n\n**Achte darauf**, dass alle Wege frei bleiben.`,
          }))
        : [],
    veranstaltungsleiter: call.world.users.filter((each) => each.veranstaltungsleiter).map(benutzer),
  };
};

/**
 * Depends on the mandant and the wanted size only, so all events of a mandant share one logo.
 */
export const getVeranstaltungLogoScaled: Operation = ({ mandant, params }) =>
  logo(mandant, params.width, params.height);

export const getVeranstaltungDokumente: Operation = (call) => {
  const { veranstaltung_id } = veranstaltungOf(call);
  return call.world.dokumente.filter((each) => each.veranstaltung_id === veranstaltung_id);
};

export const getVeranstaltungDokument: Operation = (call) => {
  const { titel } = veranstaltungOf(call);
  const dokument = call.world.dokumente.find((each) => each.dokument_id === call.params.dokumentId);
  if (!dokument) {
    throw new Refused('Dieses Dokument gibt es nicht.');
  }
  // Only the title of the document and that of the event vary; the remaining text is the same for
  // every document.
  return pdf(dokument.titel, [titel, '', 'Stand: heute. Änderungen gibt die Leitung über Funk durch.']);
};

/**
 * Turns a stored task into what the app shows. The spread comes first so that the undefined fields
 * below can blank out internal ones. The fault is left out because fehlerView delivers it
 * separately, and the stored user id is replaced by the person behind it.
 */
const aufgabeView = ({ world, user }: Call, aufgabe: Aufgabe) => {
  const { funktionsbereich_id, bearbeitet } = aufgabe;
  const bereich = world.funktionsbereiche.find((each) => each.funktionsbereich_id === funktionsbereich_id);
  // A task that nobody has handled has no id to look for, so the person stays undefined and so
  // does the time.
  const person = world.personal.find((each) => each.benutzer_id === bearbeitet?.benutzer_id);
  return {
    ...aufgabe,
    phase_id: undefined,
    fehler: undefined,
    bearbeitet: undefined,
    bearbeitet_benutzer: person && benutzer(person),
    bearbeitet_zeitpunkt_utc: bearbeitet?.zeitpunkt_utc,
    benutzer_darf_bearbeiten: user.bearbeitet.includes(bereich?.titel ?? ''),
  };
};

/**
 * Counts the tasks as given, so the caller has to pass those of one checklist in one phase. Five
 * tasks with three done give 5 and 3.
 */
function checklisteStatus({ world }: Call, checkliste_id: string, phase_id: string, aufgaben: Aufgabe[]) {
  return {
    status: statusOf(world, checkliste_id, phase_id, aufgaben),
    anzahl_aufgaben: aufgaben.length,
    anzahl_aufgaben_erledigt: aufgaben.filter(istErledigt).length,
  };
}

/**
 * Narrows the tasks step by step, from event to phase to area to checklist, and works out a status
 * at each level from the tasks left there. Every phase appears, even one without tasks.
 */
export const getVeranstaltungFunktionsbereicheChecklisten: Operation = (call) => {
  const { veranstaltung_id, beendetePhasen } = veranstaltungOf(call);
  const { world } = call;
  const aufgaben = world.aufgaben.filter((each) => each.veranstaltung_id === veranstaltung_id);
  return phasen.map((phase) => {
    const { phase_id } = phase;
    const inPhase = aufgaben.filter((each) => each.phase_id === phase_id);
    return {
      phase,
      veranstaltung_status: {
        veranstaltung_id,
        status: statusOf(world, veranstaltung_id, phase_id, inPhase),
        ist_beendet: beendetePhasen.has(phase_id),
      },
      funktionsbereiche: world.funktionsbereiche
        .map((funktionsbereich) => {
          const { funktionsbereich_id } = funktionsbereich;
          // The areas come from the whole world, not just from this event. Those of other events
          // find no tasks here, end up without checklists and are dropped by the last filter. An
          // area of this event with nothing to do in the phase vanishes in the same way.
          const inBereich = inPhase.filter((each) => each.funktionsbereich_id === funktionsbereich_id);
          return {
            funktionsbereich,
            funktionsbereich_status: {
              funktionsbereich_id,
              phase_id,
              status: statusOf(world, funktionsbereich_id, phase_id, inBereich),
            },
            checklisten: world.checklisten
              .map((checkliste) => ({
                checkliste,
                aufgaben: inBereich.filter((each) => each.checkliste_id === checkliste.checkliste_id),
              }))
              .filter((each) => each.aufgaben.length)
              .map(({ checkliste, aufgaben }) => ({
                checkliste,
                checkliste_status: checklisteStatus(call, checkliste.checkliste_id, phase_id, aufgaben),
              })),
          };
        })
        .filter(({ checklisten }) => checklisten.length),
    };
  });
};

/**
 * The same data seen the other way round: checklists first and their phases inside, this time with
 * the full tasks. A checklist without tasks stays in the answer with an empty list of phases,
 * while a phase without tasks is left out.
 */
export const getFunktionsbereichChecklistenAufgaben: Operation = (call) => {
  const { world, params } = call;
  const bereich = world.funktionsbereiche.find((each) => each.funktionsbereich_id === params.funktionsbereichId);
  if (!bereich) {
    throw new Refused('Diesen Funktionsbereich gibt es nicht.');
  }
  // The call names only the area, so the event can be checked only after the area is found.
  veranstaltungOf(call, bereich.veranstaltung_id);
  return world.checklisten
    .filter((each) => each.funktionsbereich_id === params.funktionsbereichId)
    .map((checkliste) => {
      const { checkliste_id } = checkliste;
      return {
        checkliste,
        phasen: phasen
          .map((phase) => ({
            phase,
            aufgaben: world.aufgaben.filter(
              (each) => each.checkliste_id === checkliste_id && each.phase_id === phase.phase_id,
            ),
          }))
          .filter(({ aufgaben }) => aufgaben.length)
          .map(({ phase, aufgaben }) => ({
            checkliste,
            phase,
            checkliste_status: checklisteStatus(call, checkliste_id, phase.phase_id, aufgaben),
            aufgaben: aufgaben.map((each) => aufgabeView(call, each)),
          })),
      };
    });
};

export const getVeranstaltungFunktionsbereiche: Operation = (call) => {
  const { veranstaltung_id } = veranstaltungOf(call);
  return call.world.funktionsbereiche.filter((each) => each.veranstaltung_id === veranstaltung_id);
};

/**
 * Gives a task without a fault the same shape as one with a fault: null as description and no
 * pictures.
 */
const fehlerView = ({ aufgabe_id, fehler }: Aufgabe) => ({
  aufgabe_id,
  beschreibung: fehler?.beschreibung ?? null,
  fehler_bilder_ids: fehler?.bilder_ids ?? [],
});

export const getAufgabeDetail: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  // Here a missing fault is null as a whole. getAufgabeFehler answers with an object that holds a
  // null description, and getAufgabeFehlerBeschreibung with an empty text, so the three cannot be
  // swapped for one another.
  return { aufgabe: aufgabeView(call, aufgabe), fehler: aufgabe.fehler ? fehlerView(aufgabe) : null };
};

export const getAufgabeBemerkung: Operation = (call) => ({ bemerkung: aufgabeOf(call).bemerkung ?? '' });

export const getAufgabeBildIds: Operation = (call) => {
  const { aufgabe_id, bilder_ids } = aufgabeOf(call);
  // The stored bilder_ids go out as bild_ids; the answer for the pictures of a fault uses the same
  // name.
  return { aufgabe_id, bild_ids: bilder_ids };
};

export const getAufgabeFehler: Operation = (call) => fehlerView(aufgabeOf(call));

export const getAufgabeFehlerBeschreibung: Operation = (call) => ({
  beschreibung: aufgabeOf(call).fehler?.beschreibung ?? '',
});

export const getAufgabeFehlerBildIds: Operation = (call) => {
  const { aufgabe_id, fehler } = aufgabeOf(call);
  return { aufgabe_id, bild_ids: fehler?.bilder_ids ?? [] };
};

export const getAufgabeBildScaled: Operation = ({ world, params }) =>
  picture(world, params.bildId, params.width, params.height);

/**
 * Pictures of tasks and of faults come from the same uploads and are found by id alone, so one
 * operation serves both.
 */
export const getAufgabeFehlerBildScaled = getAufgabeBildScaled;

/**
 * Prints a line with the count and then each checklist with the status and title of its tasks, for
 * example "7 von 12 Aufgaben sind erledigt." The tasks are not split by phase: select decides
 * alone what belongs in, and both reports below take all phases together.
 */
const pruefbericht = (call: Call, heading: string, select: (aufgabe: Aufgabe) => boolean) => {
  const { world } = call;
  const aufgaben = world.aufgaben.filter(select);
  return pdf(`Prüfbericht ${heading}`, [
    veranstaltungOf(call).titel,
    `${aufgaben.filter(istErledigt).length} von ${aufgaben.length} Aufgaben sind erledigt.`,
    ...world.checklisten.flatMap(({ checkliste_id, titel }) => {
      const ofList = aufgaben.filter((each) => each.checkliste_id === checkliste_id);
      // Checklists without a selected task add no lines at all, so a report on one checklist shows
      // just that heading.
      return ofList.length ? ['', titel, ...ofList.map((each) => `   ${each.status}   ${each.titel}`)] : [];
    }),
  ]);
};

export const getVeranstaltungFunktionsbereichPruefberichtPdf: Operation = (call) => {
  const { funktionsbereichId } = call.params;
  const bereich = call.world.funktionsbereiche.find((each) => each.funktionsbereich_id === funktionsbereichId);
  // An unknown area is not refused. It gives a report with an empty name that counts 0 of 0 tasks.
  return pruefbericht(call, bereich?.titel ?? '', (each) => each.funktionsbereich_id === funktionsbereichId);
};

/**
 * Selects by checklist instead of area and otherwise works like the report above, including the
 * empty name for an unknown id.
 */
export const getVeranstaltungFunktionsbereichChecklistePruefberichtPdf: Operation = (call) => {
  const { checklisteId } = call.params;
  const checkliste = call.world.checklisten.find((each) => each.checkliste_id === checklisteId);
  return pruefbericht(call, checkliste?.titel ?? '', (each) => each.checkliste_id === checklisteId);
};
