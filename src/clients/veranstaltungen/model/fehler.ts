// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Fehler {
  aufgabe_id: string;
  fehler_bilder_ids: string[];
  beschreibung?: string | null;
}
