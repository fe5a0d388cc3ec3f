// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeBildIds {
  aufgabe_id: string;
  bild_ids?: string[] | null;
}
