import type { IncidentKopf } from '@lumra-app/clients/incidents';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { wann } from 'vrek/wann';

/** When an incident was reported, by whom and, where that is asked for, at which event: the line to read last. */
export function herkunft(
  { angelegt_benutzer, angelegt_zeitpunkt_utc }: Pick<IncidentKopf, 'angelegt_benutzer' | 'angelegt_zeitpunkt_utc'>,
  veranstaltung?: string | null,
): string {
  const melder = DisplayBenutzerPipe.getDisplayBenutzerText(angelegt_benutzer?.benutzer_id, angelegt_benutzer);
  return [wann(angelegt_zeitpunkt_utc), melder, veranstaltung].filter(Boolean).join(' · ');
}
