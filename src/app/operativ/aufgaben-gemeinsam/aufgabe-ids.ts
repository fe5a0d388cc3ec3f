import { ActivatedRouteSnapshot } from '@angular/router';
import type { Aufgabe, AufgabeRequest } from '@lumra-app/clients/veranstaltungen';
import type { AufgabeFormular } from './aufgabe-wort';
import { RETURN_CHECKLISTE_ID_KEY } from './storage-keys';

/** Where a task stands: what the addresses of its screens carry and each of its commands names. */
export type AufgabeIds = Pick<Aufgabe, 'veranstaltung_id' | 'funktionsbereich_id' | 'checkliste_id' | 'aufgabe_id'>;

/** The task of a screen's address; null when the address names none. */
export function aufgabeOf({ params }: ActivatedRouteSnapshot): AufgabeIds | null {
  const { veranstaltungId, funktionsbereichId, checklisteId, aufgabeId } = params;
  return aufgabeId
    ? {
        veranstaltung_id: veranstaltungId,
        funktionsbereich_id: funktionsbereichId,
        checkliste_id: checklisteId,
        aufgabe_id: aufgabeId,
      }
    : null;
}

/** The way back to the checklists: the address under which their slider stands in the page stack, else the task's own. */
export function checklisteUrl(aufgabe: AufgabeIds): string {
  return sliderUrl(aufgabe, localStorage.getItem(RETURN_CHECKLISTE_ID_KEY) || aufgabe.checkliste_id);
}

export function aufgabeUrl(aufgabe: AufgabeIds): string {
  return `${sliderUrl(aufgabe, aufgabe.checkliste_id)}/aufgabe/${encodeURIComponent(aufgabe.aufgabe_id)}`;
}

/** The form for the words and photos of a task: of a fault, or of what is done. */
export const formularUrl = (aufgabe: AufgabeIds, formular: AufgabeFormular) =>
  `${aufgabeUrl(aufgabe)}/${formular === 'OK' ? 'bemerkung' : 'fehler'}`;

function sliderUrl({ veranstaltung_id, funktionsbereich_id }: AufgabeIds, checkliste_id: string): string {
  const [veranstaltung, bereich, checkliste] = [veranstaltung_id, funktionsbereich_id, checkliste_id].map((id) =>
    encodeURIComponent(id),
  );
  return `/veranstaltung/${veranstaltung}/funktionsbereiche-checklisten/funktionsbereich/${bereich}/checkliste/${checkliste}`;
}

/** What every command about a task begins with. */
export function meldung(
  { funktionsbereich_id, checkliste_id, aufgabe_id, veranstaltung_id }: AufgabeIds,
  um = Date.now(),
): AufgabeRequest {
  return {
    funktionsbereich_id,
    checkliste_id,
    aufgabe_id,
    veranstaltung_id,
    zeitpunkt_utc: new Date(um).toISOString(),
  };
}
