// Generated from api/incidents.yaml by "npm run generate".

export interface Abteilung {
  funktionsbereich_id?: string | null;
  bezeichnung: string;
  mandant_id?: string | null;
  rufnummer: string;
  zentrale_darf_delegieren: boolean;
}
