// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { BenutzerTelefon } from './benutzerTelefon';

export interface Benutzer {
  benutzer_id: string;
  display_vorname_nachname: string;
  display_nachname_vorname: string;
  anzeige_name?: string | null;
  telefone?: BenutzerTelefon[] | null;
}
