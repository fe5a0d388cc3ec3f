/** The quality checks: who checks what by which questions, and what they found. */
import { faelle } from './world-texts.ts';
import { type World, idOf } from './world.ts';

export interface Pruefaufgabe {
  pruefaufgabe_id: string;
  titel: string;
  /**
   * Undefined when the item's source text has no explanation after a colon and a space.
   */
  beschreibung?: string;
  /**
   * The items of a plan share one array, so changing it through one item changes it for the whole
   * plan.
   */
  antworten: { antwort_id: string; titel: string }[];
}

export interface Pruefplan {
  pruefplan_id: string;
  veranstaltung_id: string;
  titel: string;
  rollen: { rolle_id: string; titel: string }[];
  pruefobjekte: { pruefobjekt_id: string; titel: string }[];
  checklisten: { pruefcheckliste_id: string; titel: string; aufgaben: Pruefaufgabe[] }[];
}

export interface Bemerkung {
  bemerkung: string;
  bild_ids: string[];
}

/**
 * A run under way simply holds fewer answers than the plan has items; no field marks it as
 * finished.
 */
export interface Prueflauf {
  prueflauf_id: string;
  veranstaltung_id: string;
  pruefplan_id: string;
  pruefobjekt_id: string;
  rolle_id: string;
  benutzer_id: string;
  angelegt_zeitpunkt_utc: string;
  /** The answer that each check item got, by the item's id. */
  antworten: Map<string, string>;
  bemerkung?: Bemerkung;
  /** By the check item's id. */
  aufgabenBemerkungen: Map<string, Bemerkung>;
}

/** Check items are separated by "|"; what follows a ":" explains the item. */
const kiosk = {
  'Erster Eindruck':
    'Theke und Boden sind sauber | Preise hängen gut lesbar aus | Allergene sind ausgewiesen: Der Aushang gilt nur mit dem Stand dieser Saison. | Beleuchtung ist vollständig',
  Hygiene:
    'Handwaschplatz ist bestückt: Seife, Papier und warmes Wasser. | Arbeitsflächen sind desinfiziert | Haare sind bedeckt | Müll ist geleert | Belehrungen liegen vor',
  'Kühlung und Ware':
    'Kühlung hält höchstens 7 Grad: Miss selbst nach, die Anzeige am Gerät genügt nicht. | Ware ist abgedeckt und beschriftet | Haltbarkeit ist geprüft | Becher reichen bis zum Abpfiff',
  Sicherheit:
    'Feuerlöscher ist griffbereit | Löschdecke hängt an der Fritteuse | Fluchtweg ist frei | Kabel sind abgedeckt',
  Kasse: 'Kasse ist angemeldet | Kartenzahlung geht | Pfandrückgabe ist ausgeschildert',
};

const toiletten = {
  Sauberkeit: 'Becken und Armaturen sind sauber | Boden ist trocken | Müll ist geleert | Es riecht frisch',
  Ausstattung: 'Papier und Seife sind da | Alle Türen schließen | Licht ist vollständig | Wickeltisch ist sauber',
};

const nummern = (name: string, anzahl: number) => Array.from({ length: anzahl }, (_, i) => `${name} ${i + 1}`);

/**
 * The kiosk plan has to be added first, because pruefe takes the first plan it finds for the event
 * and fills that one with runs.
 */
export function addPruefplaene(world: World, veranstaltung_id: string): void {
  addPruefplan(world, veranstaltung_id, 'Kioske vor dem Einlass', kiosk, nummern('Kiosk', 16), [
    'Qualitätsprüfung Gastronomie',
    'Schichtleitung',
  ]);
  addPruefplan(
    world,
    veranstaltung_id,
    'Sanitäranlagen',
    toiletten,
    ['Ebene 1 Nord', 'Ebene 1 Süd', 'Ebene 2 Nord', 'Barrierefreie Toilette Haupttribüne'],
    ['Objektleitung Reinigung'],
  );
  // One long run, for whoever takes ten kiosks in one go.
  const alleFragen = Object.values(kiosk).join('|');
  // Here each kiosk is a checklist with all 20 questions, which makes 200 items. Their ids stay
  // distinct because each question is hashed together with its checklist's id.
  const kioske = Object.fromEntries(nummern('Kiosk', 10).map((name) => [name, alleFragen]));
  addPruefplan(world, veranstaltung_id, 'Rundgang', kioske, ['Ebene 1', 'Ebene 2'], ['Objektleitung']);
}

function addPruefplan(
  world: World,
  veranstaltung_id: string,
  titel: string,
  checklisten: Record<string, string>,
  objekte: string[],
  rollen: string[],
) {
  // Ids build on each other: event and title give the plan, plan and name the checklist, checklist
  // and question the item. Using a title twice in one event would give two plans the same id.
  const pruefplan_id = idOf(veranstaltung_id, 'pruefplan', titel);
  // The order counts: pruefe picks the first answer for an item that passed and the second for a
  // fault, by position.
  const antworten = ['In Ordnung', 'Mangel', 'Entfällt'].map((antwort) => ({
    antwort_id: idOf(pruefplan_id, antwort),
    titel: antwort,
  }));
  // Role ids are hashed without plan or event, so "Schichtleitung" gets the same id here as in the
  // rollen list of world.ts.
  world.pruefplaene.push({
    pruefplan_id,
    veranstaltung_id,
    titel,
    rollen: rollen.map((rolle) => ({ rolle_id: idOf('rolle', rolle), titel: rolle })),
    pruefobjekte: objekte.map((objekt) => ({ pruefobjekt_id: idOf(pruefplan_id, objekt), titel: objekt })),
    checklisten: Object.entries(checklisten).map(([name, aufgaben]) => {
      const pruefcheckliste_id = idOf(pruefplan_id, 'checkliste', name);
      // Both "|" and ">" end an item, and blank pieces are dropped. A text in the phase notation
      // of the function areas would therefore split too, but its phases would be lost.
      return {
        pruefcheckliste_id,
        titel: name,
        aufgaben: aufgaben
          .split(/[|>]/)
          .map((aufgabe) => aufgabe.trim())
          .filter(Boolean)
          .map((aufgabe) => {
            // "Handwaschplatz ist bestückt: Seife, Papier und warmes Wasser." becomes the question
            // before the colon and the explanation after it. A second colon with a space would cut
            // off the rest. Only the question enters the id, so an explanation can be reworded
            // freely.
            const [frage, beschreibung] = aufgabe.split(': ');
            return { pruefaufgabe_id: idOf(pruefcheckliste_id, frage), titel: frage, beschreibung, antworten };
          }),
      };
    }),
  });
}

/** The checkers have begun: a few kiosks are done, two are under way, one of them with a fault. */
export function pruefe(world: World, veranstaltung_id: string): void {
  // Without a plan for the event the lists below fall back to empty ones and no run is made, so
  // addVeranstaltung has to come first.
  const plan = world.pruefplaene.find((each) => each.veranstaltung_id === veranstaltung_id);
  // At least one person must work in this area: with none, the remainder by zero below finds
  // nobody and reading the id throws.
  const pruefer = world.personal.filter((each) => each.bereich === 'Gastronomie');
  const aufgaben = plan?.checklisten.flatMap((each) => each.aufgaben) ?? [];
  for (const [i, { pruefobjekt_id }] of (plan?.pruefobjekte.slice(0, 5) ?? []).entries()) {
    const prueflauf_id = idOf(pruefobjekt_id, 'prueflauf');
    // The first three kiosks get all 20 answers, the fourth 8 (4 * 2) and the fifth 12 (4 * 3).
    // The answered items are a prefix of the full list, so an index means the same item in both.
    const beantwortet = i < 3 ? aufgaben : aufgaben.slice(0, 4 * (i - 1));
    // Index 2 lies within the fourth kiosk's 8 answers, so the fault shows up both as an answer
    // and as a remark.
    const maengel = i === 3 ? [2] : [];
    // Runs start 12 minutes apart, from 60 minutes ago for the first kiosk to 12 minutes ago for
    // the fifth.
    world.prueflaeufe.push({
      prueflauf_id,
      veranstaltung_id,
      pruefplan_id: plan!.pruefplan_id,
      pruefobjekt_id,
      rolle_id: plan!.rollen[0].rolle_id,
      benutzer_id: pruefer[i % pruefer.length].benutzer_id,
      angelegt_zeitpunkt_utc: new Date(Date.now() - (60 - i * 12) * 60_000).toISOString(),
      antworten: new Map(
        beantwortet.map(({ pruefaufgabe_id, antworten }, n) => [
          pruefaufgabe_id,
          antworten[maengel.includes(n) ? 1 : 0].antwort_id,
        ]),
      ),
      aufgabenBemerkungen: new Map(
        maengel.map((n) => [
          aufgaben[n].pruefaufgabe_id,
          { bemerkung: faelle[2], bild_ids: [`${idOf('bild', prueflauf_id, n)}.jpeg`] },
        ]),
      ),
    });
  }
}
