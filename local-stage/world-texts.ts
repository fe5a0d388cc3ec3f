/**
 * The words from which the world is made. A checklist is one line: its jobs are separated by "|", a ">" begins the next
 * phase of the event. Every job is done at each place of the function area, which makes one task per place.
 */
export const phasen = [
  { phase_id: 'VORBEREITUNG', titel: 'Vor dem Einlass' },
  { phase_id: 'VERANSTALTUNG', titel: 'Während der Veranstaltung' },
  { phase_id: 'NACHBEREITUNG', titel: 'Nach der Veranstaltung' },
];

/**
 * Order and titles both carry meaning. An event takes the first so many areas, so one with 3 gets
 * Sicherheit, Einlass and Haustechnik, and createWorld spreads the staff over the first eight
 * entries, so there must be at least eight. Staff and user rights refer to areas by title, so a
 * renamed area has to be renamed there too, and its ids change with it. A text may hold at most
 * two ">" signs, one fewer than there are phases. Räumung, with four jobs after the second sign
 * and three places, makes 12 tasks, all in the last phase.
 */
export const funktionsbereiche: { titel: string; orte: string[]; checklisten: Record<string, string> }[] = [
  {
    titel: 'Sicherheit',
    orte: ['Tribüne Nord', 'Tribüne Süd', 'Haupttribüne'],
    checklisten: {
      Rettungswege:
        'Fluchttüren lassen sich öffnen | Rettungsweg ist frei | Wegweiser leuchten | Feuerwehrzufahrt ist frei',
      Ordnungsdienst:
        'Kräfte sind vollzählig | Funkgeräte sind geladen | Westen sind ausgegeben > Ablösung ist erfolgt',
      Blocktrennung: 'Zäune sind verriegelt | Pufferblock ist leer | Kameras liefern ein Bild > Trennung ist gehalten',
      Brandschutz:
        'Feuerlöscher sind geprüft | Hydranten sind zugänglich | Brandmelder sind scharf | Brandwache ist da',
      Räumung: '> > Block ist geräumt | Fundsachen sind abgegeben | Tore sind verschlossen | Schäden sind notiert',
    },
  },
  {
    titel: 'Einlass',
    orte: ['Eingang West', 'Eingang Ost', 'Eingang Marathontor'],
    checklisten: {
      Drehkreuze: 'Drehkreuze laufen frei | Ticketleser zeigt Grün | Notöffnung löst aus | Gitter stehen in der Reihe',
      Personenkontrolle: 'Kontrollspuren sind besetzt | Handsonden sind geladen | Abgabetisch steht | Aushang hängt',
      Ticketklärung: 'Klärungsstelle ist besetzt | Ersatzkarten liegen bereit | Netz ist da > Warteschlange ist kurz',
      Barrierefreiheit: 'Rampe ist frei | Aufzug fährt | Rollstuhlplätze sind markiert | Begleitdienst ist da',
      'Öffnung der Tore': 'Freigabe der Leitung liegt vor | Tore sind offen > Nachzügler sind drin | Tore sind zu',
    },
  },
  {
    titel: 'Haustechnik',
    orte: ['Technikraum 1', 'Technikraum 2', 'Leitwarte'],
    checklisten: {
      Strom: 'Hauptverteilung ist ohne Meldung | Notstromaggregat läuft an | Tank ist voll | USV hält die Last',
      Flutlicht: 'Alle Masten leuchten | Notlicht schaltet um | Dämmerung ist eingestellt > Licht ist stabil',
      Wasser: 'Druck stimmt | Keine Lecks sichtbar | Warmwasser ist da | Frostschutz ist an | Pumpen laufen',
      Lüftung: 'Anlage läuft | Filter sind sauber | Temperatur stimmt > Klappen sind offen',
      Aufzüge: 'Aufzug fährt alle Ebenen an | Notruf antwortet | Kabine ist sauber > > Aufzug ist gesperrt',
    },
  },
  {
    titel: 'Medientechnik',
    orte: ['Regie', 'Stadioninnenraum', 'Pressebereich'],
    checklisten: {
      Beschallung: 'Sprechprobe ist verständlich | Notfalldurchsage kommt an | Funkmikrofone haben Akku | Pegel passt',
      Anzeigetafeln: 'Tafel zeigt das Testbild | Uhr läuft richtig | Aufstellung ist geladen > Spielstand stimmt',
      Netzwerk: 'WLAN ist erreichbar | Leitung hat volle Bandbreite | Ersatzleitung ist bereit | Zugänge sind verteilt',
      Kameras: 'Kamera ist ausgerichtet | Aufzeichnung läuft | Kabel sind abgedeckt > Bild ist sauber',
      Abbau: '> > Geräte sind aus | Kabel sind aufgerollt | Koffer sind vollzählig | Raum ist verschlossen',
    },
  },
  {
    titel: 'Sanitätsdienst',
    orte: ['Sanitätsraum West', 'Sanitätsraum Ost', 'Spielfeldrand'],
    checklisten: {
      Ausstattung:
        'Defibrillator meldet bereit | Notfallrucksack ist versiegelt | Trage steht bereit | Sauerstoff ist voll',
      Besetzung: 'Team ist vollzählig | Arzt ist erreichbar | Funkkanal ist abgestimmt > Schichtwechsel ist gemeldet',
      Rettungswagen: 'Wagen steht an seinem Platz | Ausfahrt ist frei | Klinik ist informiert | Besatzung ist da',
      Räume: 'Raum ist gereinigt | Wasser läuft | Wegweiser hängen | Liegen sind bezogen',
      Einsätze: '> Einsätze sind erfasst | Material ist aufgefüllt > Bericht ist abgegeben | Raum ist verschlossen',
    },
  },
  {
    titel: 'Gastronomie',
    orte: ['Kiosk 1 bis 8', 'Kiosk 9 bis 16', 'Logen'],
    checklisten: {
      Kioske: 'Kassen sind angemeldet | Preise hängen aus | Kühlung hält 7 Grad | Allergene liegen aus',
      Hygiene: 'Handwaschplatz ist bestückt | Temperaturen sind notiert | Flächen sind desinfiziert | Müll ist leer',
      Warenlager: 'Lieferung ist vollständig | Becher reichen aus | Fässer sind angeschlossen > Nachschub läuft',
      Personal: 'Schicht ist vollzählig | Belehrung ist unterschrieben | Kleidung ist ausgegeben > Pausen laufen',
      Kassenschluss: '> Ausschank ist beendet > Kassen sind gezählt | Geld ist abgeholt | Geräte sind aus',
    },
  },
  {
    titel: 'Reinigung',
    orte: ['Ebene 1', 'Ebene 2', 'Außengelände'],
    checklisten: {
      Sanitäranlagen:
        'Toiletten sind sauber | Papier und Seife sind da | Abläufe sind frei | Licht geht > Zwischenreinigung ist fertig',
      Tribünen: 'Sitze sind trocken | Gänge sind gefegt | Geländer sind fest | Stufen sind rutschfest',
      Abfall: 'Tonnen stehen | Säcke sind gewechselt | Presse läuft > Tonnen sind geleert > Container ist abgeholt',
      Winterdienst: 'Wege sind gestreut | Treppen sind eisfrei | Dachlawinen sind ausgeschlossen | Streugut reicht',
      Endreinigung:
        '> > Tribüne ist gereinigt | Toiletten sind gereinigt | Pfandbecher sind sortiert | Abnahme ist erfolgt',
    },
  },
  {
    titel: 'Verkehr und Parken',
    orte: ['Parkplatz P1', 'Parkplatz P2', 'Shuttle-Haltestelle'],
    checklisten: {
      Parkplätze:
        'Einweiser sind da | Schranke öffnet | Beleuchtung geht | Behindertenplätze sind frei > Belegung ist gemeldet',
      Beschilderung: 'Wegweiser stehen | Sperrung ist aufgebaut | Umleitung ist lesbar | Haltverbot steht',
      Shuttle:
        'Busse sind da | Haltestelle ist gesichert | Fahrplan hängt aus > Takt ist gehalten > Letzter Bus ist weg',
      Mannschaftsbusse: 'Stellplatz ist frei | Begleitung ist da | Zufahrt ist gesichert | Tor ist besetzt',
      Abreise: '> > Ausfahrten sind offen | Ampeln sind umgestellt | Fußwege sind frei | Sperrung ist abgebaut',
    },
  },
];

/**
 * Descriptions for things found wrong. workOn picks one by the task's position modulo the length,
 * so position 1 gets the second text and position 3 the first, and texts can be added without
 * touching it. pruefe, however, reads the third one by its fixed index, so there must be at least
 * three, and moving them changes what the fault at the kiosk says.
 */
export const faelle = [
  'Das Gerät reagiert nicht. Ein Neustart hat nichts gebracht, die Technik ist verständigt.',
  'Die Stelle ist beschädigt und scharfkantig. Ich habe sie mit Band abgesperrt.',
  'Es fehlt Material. Nachschub ist bestellt, kommt aber erst kurz vor dem Einlass.',
];

/**
 * The number of first names sets the size of the team: createWorld makes one person for each and
 * takes the last name at the same index. With fewer than eight, some function areas would have
 * nobody, and workOn would throw as soon as it needed someone there. A double space in the text
 * would produce an empty name.
 */
export const vornamen = 'Anna Bülent Carla David Elif Finn Greta Hannes Ines Jan Katrin Lars Mira Nils Olga Paul'.split(
  ' ',
);

/**
 * Must have at least as many entries as the first names, here 16 each; a missing one would put
 * "undefined" into a mail address. The split is at spaces only, so "Müller-Westerkamp" stays one
 * name. Changing a name changes that person's id and with it the phone number, the mail address
 * and which records refer to them.
 */
export const nachnamen =
  'Albers Böttcher Demir Engelhardt Fuchs Großmann Haverkamp Ivanova Jürgens Krämer Lüders Müller-Westerkamp Nowak Özdemir Petersen Reinhardt'.split(
    ' ',
  );

/**
 * Line breaks and blank lines are part of the text, so indenting these lines to match the code
 * would put the spaces into what is shown. The numbers before the headings are plain characters
 * and have to be kept in order by hand. The field of the same name on a user holds only whether
 * and when the terms were accepted, not which wording.
 */
export const nutzungsbedingungen = `1. Wofür die App da ist
Du nutzt die App für deine Arbeit bei Veranstaltungen. Was du hier siehst, gibst du nicht an Dritte weiter.

2. Fotos
Fotografiere nur, was für die Meldung nötig ist. Personen sind auf den Bildern möglichst nicht zu erkennen.

3. Deine Daten
Deine Meldungen werden mit deinem Namen und der Uhrzeit gespeichert. Nach Ablauf der Saison werden sie gelöscht.

4. Dein Gerät
Sperre dein Telefon mit einem Code und melde einen Verlust sofort der Leitstelle.`;
