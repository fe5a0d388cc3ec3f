import type { IncidentKopf } from '@lumra-app/clients/incidents';

/** A control room or role with the incidents that it is to see to. */
export interface IncidentGruppe {
  id: string | null | undefined;
  titel: string;
  rufnummer?: string;
  items: IncidentKopf[];
}

/** The incidents that the user looks for, in the server's order. */
export function gefiltert(
  incidents: readonly IncidentKopf[],
  suchText: string,
  abgeschlosseneAnzeigen: boolean,
): IncidentKopf[] {
  const suche = suchText.toLowerCase();
  return incidents.filter(
    ({ ist_abgeschlossen, titel, beschreibung, angelegt_benutzer }) =>
      (abgeschlosseneAnzeigen || !ist_abgeschlossen) &&
      (!suche ||
        [titel, beschreibung, angelegt_benutzer?.display_vorname_nachname].some((text) =>
          text?.toLowerCase().includes(suche),
        )),
  );
}
