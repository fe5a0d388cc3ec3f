// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest = Record<string, unknown>;
