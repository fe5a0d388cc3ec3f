// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunktionsbereichTitel {
  funktionsbereich_id: string;
  titel: string;
}
