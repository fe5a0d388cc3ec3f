// Generated from api/qschecks.yaml by "npm run generate".

import type { FunktionsbereichPruefplanRolle } from './funktionsbereichPruefplanRolle';

export interface VeranstaltungPruefplanRollenListe {
  pruefplan_rollen?: FunktionsbereichPruefplanRolle[] | null;
}
